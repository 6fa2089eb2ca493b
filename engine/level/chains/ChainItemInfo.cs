using System.Collections.Immutable;

namespace VoZurovaRevevo.Triple;

/// <summary>One cell of a way along which pieces move, and the steps that lead along such ways.</summary>
public abstract class ChainItemInfo(int col, int row, eleDir dir)
{
    /// <summary>For each direction, the step to the cell that a piece comes from.</summary>
    public static readonly ImmutableArray<QvVector2Int> PRE_OFFSET = [new(0, 1), new(0, -1), new(1, 0), new(-1, 0)];

    /// <summary>For each direction, the step to the cell that a piece goes to.</summary>
    public static readonly ImmutableArray<QvVector2Int> NEXT_OFFSET = [new(0, -1), new(0, 1), new(-1, 0), new(1, 0)];

    /// <summary>The two cells that a piece may slide into when its way down is blocked, and the same for the other directions.</summary>
    public static readonly ImmutableArray<QvVector2Int>
        DOWN_SIDE_OFFSET = [new(-1, -1), new(1, -1)],
        UP_SIDE_OFFSET = [new(1, 1), new(-1, 1)],
        LEFT_SIDE_OFFSET = [new(-1, 1), new(-1, -1)],
        RIGHT_SIDE_OFFSET = [new(1, -1), new(1, 1)];

    public int col { get; private protected set; } = col;
    public int row { get; private protected set; } = row;
    public eleDir dir { get; private protected set; } = dir;

    /// <summary>Whether the cell that would feed this one lies outside the board.</summary>
    public bool atEdge { get; set; }

    public static QvVector2Int GetPreOffet(eleDir dir) => (uint)dir < PRE_OFFSET.Length ? PRE_OFFSET[(int)dir] : default;

    public static QvVector2Int GetNextOffset(eleDir dir) => (uint)dir < NEXT_OFFSET.Length ? NEXT_OFFSET[(int)dir] : default;

    public static ImmutableArray<QvVector2Int> GetSideOffset(eleDir dir) => dir switch
    {
        eleDir.up => UP_SIDE_OFFSET,
        eleDir.left => LEFT_SIDE_OFFSET,
        eleDir.right => RIGHT_SIDE_OFFSET,
        _ => DOWN_SIDE_OFFSET,
    };

    /// <summary>The step between two neighbours; down for any others.</summary>
    public static moveDir GetMoveDir(int sx, int sy, int ex, int ey) => (ex - sx, ey - sy) switch
    {
        (-1, -1) => moveDir.leftDown,
        (-1, 0) => moveDir.left,
        (-1, 1) => moveDir.leftUp,
        (0, 1) => moveDir.up,
        (1, -1) => moveDir.rightDown,
        (1, 0) => moveDir.right,
        (1, 1) => moveDir.rightUp,
        _ => moveDir.down,
    };
}
