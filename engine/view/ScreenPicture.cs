namespace VoZurovaRevevo.Triple;

/// <summary>Fills the screen with a picture, whatever its shape. It belongs below the camera.</summary>
public sealed class ScreenPicture : View
{
    public Sprite? Sprite { get; set; }

    /// <summary>How much larger it is than it has to be.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>Draws what lies in a part of the screen, in cells from its middle.</summary>
    public void Draw(DrawList list, in Rect shown)
    {
        if (Sprite is not { } sprite)
            return;
        var screen = World.Drawing.Screen;
        var height = World.Drawing.Camera.Size * 2;
        var scale = Zoom * Math.Max(height * screen.X / screen.Y / sprite.Size.X, height / sprite.Size.Y);
        list.Picture(sprite, Rect.Around(Vector2.Zero, sprite.Size * scale), Color, Blend, shown);
    }

    protected override void Draw(DrawList list) => Draw(list, Rect.Endless);
}
