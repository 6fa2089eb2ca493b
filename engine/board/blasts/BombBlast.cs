namespace VoZurovaRevevo.Triple;

/// <summary>A bomb that goes off in a cell.</summary>
public sealed record BombBlast(int column, int row)
{
    /// <summary>The piece that explodes.</summary>
    public Qv_Jewel? jewel { get; init; }

    /// <summary>What goes off: a COMBIN_BOMB, which two bombs make together, reaches further.</summary>
    public powerUpType powerUp { get; init; } = powerUpType.BOMB;

    /// <summary>Whether the bomb's own cell is hit too.</summary>
    public bool isGameOnHit { get; init; } = true;

    /// <summary>Whether an effect set the bomb off, and not a match.</summary>
    public bool isEffectHit { get; init; }

    /// <summary>Whether the bomb carries lawn.</summary>
    public bool isLeavesSpread { get; init; }
}
