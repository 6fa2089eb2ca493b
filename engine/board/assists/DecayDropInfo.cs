using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Lets a cell drop the same colour several times.</summary>
public sealed class DecayDropInfo(jewelColor color)
{
    const int maxDropCount = 5;

    int _curDropCount;

    public jewelColor color { get; } = color;

    /// <summary>Counts a jewel of that colour.</summary>
    public void Drop() => _curDropCount++;

    public bool IsComplete() => _curDropCount >= maxDropCount;
}
