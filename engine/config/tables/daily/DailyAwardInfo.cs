/// <summary>The awards of a day.</summary>
public sealed class DailyAwardInfo
{
    public int day { get; init; }
    public List<GameItemConf> awardItemList { get; init; } = [];
}
