/// <summary>Whether a step of a mission is done, under way or still ahead.</summary>
public enum CollectMissionLevelState { awardGot = 0, collecting = 1, beLock = 2 }
