namespace Zintaro.Platform;

/// <summary>Lays its children out from left to right.</summary>
public sealed class Row : Arrangement
{
    protected override Vector2 Measure(List<Frame> children)
    {
        var size = new Vector2(Gap * Math.Max(0, children.Count - 1), 0);
        foreach (var child in children)
            size = new Vector2(size.X + child.Size.X, MathF.Max(size.Y, child.Size.Y));
        return size;
    }

    protected override void Place(List<Frame> children, in Rect room)
    {
        var x = room.Left;
        foreach (var child in children)
        {
            Put(child, new Vector2(x, room.Bottom + (room.Height - child.Size.Y) * Align.Y));
            x += child.Size.X + Gap;
        }
    }
}
