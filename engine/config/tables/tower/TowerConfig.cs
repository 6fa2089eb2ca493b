namespace VoZurovaRevevo.Triple;

/// <summary>The tower for players from one level on.</summary>
public sealed class TowerConfig
{
    public int minGameLevel { get; init; }

    /// <summary>The tower's number, in the order of the table.</summary>
    public int index { get; init; }

    /// <summary>The levels of each floor by their numbers, all in the order in which they are climbed.</summary>
    public OrderedDictionary<int, OrderedDictionary<int, TowerLevelInfo>> dict { get; } = [];
}
