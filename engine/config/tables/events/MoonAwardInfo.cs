/// <summary>A step of the moon award.</summary>
public sealed class MoonAwardInfo
{
    public int id { get; init; }
    public int moonCount { get; init; }
    public List<GameItemConf> awardItemList { get; init; } = [];
}
