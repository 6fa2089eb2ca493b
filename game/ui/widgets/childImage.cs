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
        list.Place = Matrix3x2.CreateScale(Image.UnitsPerCell) * list.Place;
        var whole = Frame.Area / Image.UnitsPerCell;
        var bar = whole with { Right = whole.Left + whole.Width * Fill };
        var ends = MathF.Min(Sprite.Border.X + Sprite.Border.Z, whole.Width);
        if (bar.Width >= ends)
        {
            list.Picture(Sprite, bar, Color, Blend);
            return;
        }

        // Too short for both ends: each shows its outer part, so that the bar stays inside a round frame.
        list.Picture(Sprite, bar with { Right = bar.Left + ends }, Color, Blend, bar with { Right = bar.Center.X });
        list.Picture(Sprite, bar with { Left = bar.Right - ends }, Color, Blend, bar with { Left = bar.Center.X });
    }
}
