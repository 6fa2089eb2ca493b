namespace VoZurovaRevevo.Triple;

/// <summary>One hit on an obstacle.</summary>
public readonly record struct HitArgs()
{
    public const int None = -1;

    /// <summary>The jewel whose match or effect hits; boosters and movers have none.</summary>
    public Qv_Jewel? jewel { get; init; }

    /// <summary>Whether the match lies on a neighbouring cell.</summary>
    public bool neighborHit { get; init; }

    /// <summary>The special piece that hits, if one does.</summary>
    public powerUpType powerup { get; init; }

    /// <summary>Whether the hit counts whatever its colour and side.</summary>
    public bool DirectDestruction { get; init; }

    /// <summary>The cell that was hit.</summary>
    public int column { get; init; }

    /// <inheritdoc cref="column"/>
    public int row { get; init; }

    /// <summary>Whether an effect hits, and not a match.</summary>
    public bool effectHit { get; init; }

    /// <summary>The number of the rocket gun's shot that hits, or -1.</summary>
    public int mortalStrikeIndex { get; init; } = None;

    /// <summary>Whether the caller empties the cell, later.</summary>
    public bool delaySetBlcokNull { get; init; }

    /// <summary>The number of the effect that hits, or -1; an obstacle takes each number once.</summary>
    public int effHitIndex { get; init; } = None;

    /// <summary>Whether a rocket gun's shot hits.</summary>
    public bool IsStrike => mortalStrikeIndex != None;

    /// <summary>Whether the hit counts even on an obstacle that takes only matches of one colour.</summary>
    public bool NeedsNoColor => DirectDestruction || effectHit || IsStrike;

    public bool HasEffectNumber => effHitIndex != None;
}
