/// <summary>The awards of a finished floor.</summary>
public sealed class TowerAwardConf
{
    public List<GameItemConf> awardInfo { get; init; } = [];
}
