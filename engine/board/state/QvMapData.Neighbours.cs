using System.Collections.Immutable;

namespace VoZurovaRevevo.Triple;

/// <content>The cells around a cell.</content>
public sealed partial class QvMapData
{
    const int MostRings = 16;

    static readonly ImmutableArray<QvVector2Int> Sides = [new(-1, 0), new(1, 0), new(0, 1), new(0, -1)];
    static readonly ImmutableArray<QvVector2Int> Corners = [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)];

    static readonly ImmutableArray<QvVector2Int> boomOffsetSmall = [.. Sides, .. Corners, new(0, 2), new(0, -2), new(2, 0), new(-2, 0)];

    static readonly ImmutableArray<QvVector2Int> boomOffsetBig =
    [
        new(2, 1), new(2, -1), new(1, 2), new(1, -2), new(-1, 2), new(-1, -2),
        new(-2, 1), new(-2, -1), new(-3, 0), new(0, 3), new(0, -3), new(3, 0),
    ];

    /// <summary>Mixes the cells in place. Each of them moves, so two always change places.</summary>
    public static QvVector2Int[] ShuffleNeighbors(QvVector2Int[] neighbors)
    {
        for (var i = neighbors.Length - 1; i > 0; i--)
        {
            var j = World.Current.Random.Range(0, i);
            (neighbors[i], neighbors[j]) = (neighbors[j], neighbors[i]);
        }

        return neighbors;
    }

    /// <summary>The neighbours on the board, mixed; with <paramref name="cross"/> also those at the corners.</summary>
    public QvVector2Int[] GetNeighborCells(int c, int r, bool cross) => Around(c, r, Sides, cross ? Corners : []);

    /// <summary>The cells that a bomb reaches from here, mixed, without the cell itself.</summary>
    public QvVector2Int[] GetNeighborCellsBombDiamond(int pColumn, int pRow, bool big) => Around(pColumn, pRow, boomOffsetSmall, big ? boomOffsetBig : []);

    /// <summary>The pieces on the neighbouring cells.</summary>
    public Match getNeighbors(int c, int r, bool cross)
    {
        const int room = 10;
        var found = new Match { jewels = new Qv_Jewel?[room] };
        Add(0, -1);
        Add(0, 1);
        Add(-1, 0);
        Add(1, 0);
        if (cross)
        {
            Add(-1, -1);
            Add(1, 1);
            Add(-1, 1);
            Add(1, -1);
        }

        return found;

        void Add(int dx, int dy)
        {
            if (QvMapDataDelegate.Instance.PoolManager_GetJewelAtCoordination(c + dx, r + dy, true) is { } jewel)
                found.jewels[found.length++] = jewel;
        }
    }

    /// <summary>The cells of a square around a cell, as far as they lie on the board.</summary>
    public List<QvVector2Int> GetBombSquarePos(int c, int r, int lenghtOfSide)
    {
        var half = lenghtOfSide / 2;
        var cells = new List<QvVector2Int>();
        for (var x = Math.Max(c - half, 0); x <= Math.Min(c + half, col - 1); x++)
            for (var y = Math.Max(r - half, 0); y <= Math.Min(r + half, row - 1); y++)
                cells.Add(new QvVector2Int(x, y));
        return cells;
    }

    /// <summary>Numbers the rings around two cells; the answer is the number of the outermost.</summary>
    public static int CreateCenterToSides(int col, int row, int targetCol, int targetRow, out int[,] jewels) =>
        CreateCenterToSides([new(col, row), new(targetCol, targetRow)], out jewels);

    /// <summary>Numbers the rings around some cells, which are ring 1; cells that no ring reaches stay 0.</summary>
    public static int CreateCenterToSides(ReadOnlySpan<QvVector2Int> initArray, out int[,] jewels)
    {
        var grid = new int[SwipJewelUtil.WaveGrid, SwipJewelUtil.WaveGrid];
        foreach (var seed in initArray)
            if (IsInside(seed.x, seed.y))
                grid[seed.x, seed.y] = 1;

        var outermost = 1;
        for (var ring = 1; ring <= MostRings; ring++)
            for (var x = 0; x < SwipJewelUtil.WaveGrid; x++)
                for (var y = 0; y < SwipJewelUtil.WaveGrid; y++)
                    if (grid[x, y] == ring)
                        foreach (var side in Sides)
                            Reach(x + side.x, y + side.y, ring + 1);

        jewels = grid;
        return outermost;

        static bool IsInside(int x, int y) => (uint)x < SwipJewelUtil.WaveGrid && (uint)y < SwipJewelUtil.WaveGrid;

        void Reach(int x, int y, int ring)
        {
            if (!IsInside(x, y) || grid[x, y] != 0)
                return;
            grid[x, y] = ring;
            outermost = ring;
        }
    }

    QvVector2Int[] Around(int c, int r, ImmutableArray<QvVector2Int> near, ImmutableArray<QvVector2Int> far)
    {
        var cells = new List<QvVector2Int>(near.Length + far.Length);
        Add(near);
        Add(far);
        return ShuffleNeighbors([.. cells]);

        void Add(ImmutableArray<QvVector2Int> offsets)
        {
            foreach (var offset in offsets)
                if (IsOnBoard(c + offset.x, r + offset.y))
                    cells.Add(new QvVector2Int(c + offset.x, r + offset.y));
        }
    }
}
