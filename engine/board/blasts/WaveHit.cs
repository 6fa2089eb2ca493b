namespace VoZurovaRevevo.Triple;

/// <summary>How a wave hits the cells that it reaches.</summary>
public readonly record struct WaveHit()
{
    /// <summary>Whether the wave carries lawn.</summary>
    public bool IsLeavesSpread { get; init; }

    /// <summary>Whether ghosts and obstacles are spared.</summary>
    public bool onlyJewel { get; init; }

    /// <summary>Whether windmills are spared.</summary>
    public bool skipWindWell { get; init; }

    /// <summary>The number of the wave; an obstacle takes each number once.</summary>
    public int effHitIndex { get; init; } = HitArgs.None;

    /// <summary>The four values at the end of an event.</summary>
    public object?[] Values => [IsLeavesSpread, onlyJewel, skipWindWell, effHitIndex];

    /// <summary>Reads the four values at the end of an event; null when they are not those.</summary>
    public static WaveHit? Read(ReadOnlySpan<object?> values) => values is [bool lawn, bool jewels, bool noOrbs, int number]
        ? new WaveHit { IsLeavesSpread = lawn, onlyJewel = jewels, skipWindWell = noOrbs, effHitIndex = number }
        : null;
}
