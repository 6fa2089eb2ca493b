namespace ZintaroTools.Campaign;

/// <summary>A cell, or a step from one to another. Row 0 is the lowest.</summary>
public readonly record struct Cell(int C, int R)
{
    public static readonly Cell Down = new(0, -1), Up = new(0, 1), Left = new(-1, 0), Right = new(1, 0);

    /// <summary>In the order of <see cref="eleDir"/>.</summary>
    public static readonly IReadOnlyList<Cell> Steps = [Down, Up, Left, Right];

    public const string Arrows = "v^<>";

    /// <summary>The direction of a step.</summary>
    public eleDir Direction => R < 0 ? eleDir.down : R > 0 ? eleDir.up : C < 0 ? eleDir.left : eleDir.right;

    public IEnumerable<Cell> Beside => [this + Down, this + Up, this + Left, this + Right];

    /// <summary>The cells beside it, and those at its corners.</summary>
    public IEnumerable<Cell> Around => [.. Beside, new(C - 1, R - 1), new(C + 1, R - 1), new(C - 1, R + 1), new(C + 1, R + 1)];

    public static Cell operator +(Cell a, Cell b) => new(a.C + b.C, a.R + b.R);

    public static Cell operator -(Cell a, Cell b) => new(a.C - b.C, a.R - b.R);

    /// <summary>The cells of a rectangle, column by column.</summary>
    public static IEnumerable<Cell> Grid(int columns, int rows, Cell corner = default) =>
        Enumerable.Range(0, columns * rows).Select(i => corner + new Cell(i / rows, i % rows));

    /// <summary>Puts cells that touch with their sides into one group.</summary>
    public static IEnumerable<List<Cell>> Groups(IReadOnlyCollection<Cell> cells)
    {
        var open = cells.ToHashSet();
        foreach (var first in cells.Where(open.Remove))
        {
            List<Cell> group = [first];
            for (var i = 0; i < group.Count; i++)
                group.AddRange(group[i].Beside.Where(open.Remove));
            yield return group;
        }
    }

    public override string ToString() => $"{C},{R}";
}
