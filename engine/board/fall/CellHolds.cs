namespace VoZurovaRevevo.Triple;

/// <summary>What is in a cell, as falling pieces see it.</summary>
[Flags]
public enum CellHolds : byte
{
    Nothing = 0,
    Jewel = 1,
    MiddleBlock = 2,
    TopBlock = 4,
    Cover = 8,
    GhostWall = 16,

    /// <summary>The cell is kept free for a piece that was thrown.</summary>
    Lock = 32,

    /// <summary>A ghost sits on the piece.</summary>
    Ghost = 64,

    /// <summary>All that shields the piece of a cell.</summary>
    Shield = MiddleBlock | TopBlock | Cover | GhostWall | Ghost,
}
