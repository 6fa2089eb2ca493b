namespace Zintaro.Platform;

/// <summary>Lays its children out in rows of equal cells, each as large as the largest child.</summary>
public sealed class Grid : Arrangement
{
    /// <summary>The children in a row.</summary>
    public int Columns { get; set; } = 3;

    protected override Vector2 Measure(List<Frame> children)
    {
        var cell = Cell(children);
        var columns = Math.Min(Columns, children.Count);
        var rows = (children.Count + Columns - 1) / Columns;
        return new Vector2(columns * (cell.X + Gap) - Gap, rows * (cell.Y + Gap) - Gap);
    }

    protected override void Place(List<Frame> children, in Rect room)
    {
        var cell = Cell(children);
        for (var i = 0; i < children.Count; i++)
        {
            // The last row may be shorter than the others.
            var (row, column) = (i / Columns, i % Columns);
            var inRow = Math.Min(Columns, children.Count - row * Columns);
            var left = room.Left + (room.Width - inRow * (cell.X + Gap) + Gap) * Align.X;
            var corner = new Vector2(left + column * (cell.X + Gap), room.Top - row * (cell.Y + Gap) - cell.Y);
            Put(children[i], corner + (cell - children[i].Size) / 2);
        }
    }

    static Vector2 Cell(List<Frame> children)
    {
        var cell = Vector2.Zero;
        foreach (var child in children)
            cell = Vector2.Max(cell, child.Size);
        return cell;
    }
}
