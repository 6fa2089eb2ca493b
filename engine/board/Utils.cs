namespace VoZurovaRevevo.Triple;

/// <summary>Names cells, their layers and their edges by single numbers.</summary>
public static class Utils
{
    public static int Coordinate2Int(int col, int row) => col * 100 + row;

    /// <summary>The key of one layer of a cell, given as layer, column and row.</summary>
    public static int MakeId(int c, int b, int a) => c * 10000 + b * 100 + a;

    /// <summary>The key of the rope above a cell (horizontal) or to the right of it.</summary>
    public static int RopeCoordinate2Int(int col, int row, bool horizontal) => Coordinate2Int(col, row) + (horizontal ? 10000 : 0);

    /// <summary>Column and row of a cell key.</summary>
    public static (int col, int row) Int2Coordinate(int v) => (v / 100, v % 100);

    /// <summary>The two cells <paramref name="idx"/> steps away, left and right or below and above. They may lie off the board.</summary>
    public static (int2 before, int2 behind) GetNeighbourCoordinate(int column, int row, int idx, bool horizontal) =>
        horizontal ? (new(column - idx, row), new(column + idx, row)) : (new(column, row - idx), new(column, row + idx));

    /// <summary>A place on a line, which may lie off the board.</summary>
    public readonly record struct int2(int x, int y)
    {
        public override int GetHashCode() => unchecked(x + y);

        public override string ToString() => $"({x}, {y})";
    }
}
