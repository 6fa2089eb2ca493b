/// <summary>What a finished floor of the tower gives.</summary>
public sealed record TowerAwardConf(List<GameItemConf> awardInfo);
