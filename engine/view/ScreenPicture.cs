using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>Fills the screen with a picture, whatever its shape. It belongs below the camera.</summary>
public sealed class ScreenPicture : View
{
    public Sprite? Sprite { get; set; }

    /// <summary>Hides what lies behind only above and below this part of the screen, counted from its lower edge; the whole picture when it is not set.</summary>
    public Func<(float Bottom, float Top)>? Window { get; set; }

    protected override void Draw(DrawList list)
    {
        if (Sprite is not { } sprite)
            return;

        var screen = World.Drawing.Screen;
        var height = World.Drawing.Camera.Size * 2;
        var seen = new Vector2(height * screen.X / screen.Y, height);
        var scale = Math.Max(seen.X / sprite.Size.X, seen.Y / sprite.Size.Y);
        var area = Rect.Around(Vector2.Zero, sprite.Size * scale);
        if (Window is null)
        {
            list.Picture(sprite, area, Color, Blend);
            return;
        }

        var (bottom, top) = Window();
        if (top < 1)
            list.Picture(sprite, area, Color, Blend, area with { Bottom = (top - 0.5f) * height });
        if (bottom > 0)
            list.Picture(sprite, area, Color, Blend, area with { Top = (bottom - 0.5f) * height });
    }
}
