/// <summary>A step of the crown ladder as a player sees it: where it begins and how many crowns it takes.</summary>
public readonly record struct LoopLevelAwardInfoEx(LoopLevelAwardInfo info, int startCrownCount, int needCrowCount, bool isLoopAward);
