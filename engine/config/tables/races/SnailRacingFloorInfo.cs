namespace VoZurovaRevevo.Triple;

/// <summary>A platform: the heights that belong to it, and what its top gives.</summary>
public sealed class SnailRacingFloorInfo
{
    public int platformIndex { get; init; }
    public int minCount { get; init; }
    public int maxCount { get; init; }
    public List<GameItemConf> awardList { get; init; } = [];
}
