namespace VoZurovaRevevo.Triple;

/// <summary>A line that sweeps from a cell along its row or column.</summary>
public sealed record LineBlast(int column, int row, bool horizontal)
{
    /// <summary>The piece that fires it.</summary>
    public Qv_Jewel? jewel { get; init; }

    public LineEffectControl? eff { get; init; }

    /// <summary>Whether the line carries lawn.</summary>
    public bool IsLeavesSpread { get; init; }

    /// <summary>Whether nothing stops the line.</summary>
    public bool hitAll { get; init; }

    public BeHitInfo? hitInfo { get; init; }
}
