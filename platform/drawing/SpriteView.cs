namespace Zintaro.Platform;

/// <summary>Shows a picture: whole, stretched, partly filled, tinted or brightened.</summary>
public sealed class SpriteView : View
{
    public Sprite? Sprite { get; set; }

    /// <summary>The size in the object's units; the picture's own when none is given. What lies in the picture's border is not stretched.</summary>
    public Vector2? Size { get; set; }

    /// <summary>How much of the picture is there, from 0 to 1, as in a progress bar.</summary>
    public float Fill { get; set; } = 1;

    /// <summary>The side at which the filling begins.</summary>
    public Side FillFrom { get; set; }

    /// <summary>Light that is added to the picture: 0 is none, 1 makes it twice as bright.</summary>
    public float Brightness { get; set; }

    /// <summary>The room that the picture takes, in the object's units.</summary>
    public Rect Area
    {
        get
        {
            var size = Size ?? Sprite?.Size ?? Vector2.Zero;
            var corner = -(Sprite?.Pivot ?? Vector2.Zero) * size;
            return new Rect(corner.X, corner.Y, corner.X + size.X, corner.Y + size.Y);
        }
    }

    protected internal override void Draw(DrawList list)
    {
        if (Sprite is not { } sprite || Fill <= 0 || Alpha <= 0)
            return;

        var area = Area;
        var filled = Fill < 1 ? area.Part(FillFrom, Fill) : Rect.Endless;
        list.Picture(sprite, area, Color, Blend, filled);
        if (Brightness > 0)
            list.Picture(sprite, area, Color.WithAlpha(Color.A * Brightness), Blend.Additive, filled);
    }
}
