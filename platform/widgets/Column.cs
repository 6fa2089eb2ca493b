namespace Zintaro.Platform;

/// <summary>Lays its children out from the top down.</summary>
public sealed class Column : Arrangement
{
    protected override Vector2 Measure(List<Frame> children)
    {
        var size = new Vector2(0, Gap * Math.Max(0, children.Count - 1));
        foreach (var child in children)
            size = new Vector2(MathF.Max(size.X, child.Size.X), size.Y + child.Size.Y);
        return size;
    }

    protected override void Place(List<Frame> children, in Rect room)
    {
        var y = room.Top;
        foreach (var child in children)
        {
            y -= child.Size.Y;
            Put(child, new Vector2(room.Left + (room.Width - child.Size.X) * Align.X, y));
            y -= Gap;
        }
    }
}
