/// <summary>A step of the crown ladder.</summary>
public readonly record struct LoopLevelAwardInfo(uint crownCount, GameItemConf[] awardItems);
