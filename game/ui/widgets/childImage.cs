using System.Numerics;

/// <summary>A bar that fills up from the left and keeps both its round ends.</summary>
public sealed class childImage : Widget
{
    public Sprite? Sprite { get; set; }

    /// <summary>How much of the bar is there, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    protected override void Draw(DrawList list)
    {
        if (Sprite is null || Fill <= 0)
            return;
        var area = Frame.Area;
        list.Place = Matrix3x2.CreateScale(Image.UnitsPerCell) * list.Place;
        list.Picture(Sprite, (area with { Right = area.Left + area.Width * Fill }) / Image.UnitsPerCell, Color, Blend);
    }
}
