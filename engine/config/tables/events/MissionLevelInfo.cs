/// <summary>A step of a collection mission: what to collect, and what that earns.</summary>
public sealed class MissionLevelInfo
{
    public collectID id { get; init; }
    public int count { get; init; }
    public int level { get; init; }
    public List<GameItemConf> awardList { get; init; } = [];
}
