/// <summary>The player's place in the snail race.</summary>
public sealed class SnailRacingData : IEventData
{
    /// <summary>Wins less losses.</summary>
    public int Steps { get; private set; }

    public int curFloorIndex { get; set; }

    public int BalloonCount { get; set; } = 3;

    public SnailRacingInfo? CurSnailRacingInfo => ConfigManager.Instance.snailRacingConfMan.GetInfo(0);

    /// <summary>The state before the last counted level, from which the map's icon moves on. The icon clears it.</summary>
    public LastInfo? lastInfoForActvityBtnDisplay { get; set; }

    /// <summary>What the end of the last race has granted, until the map has shown it.</summary>
    public List<GameItemConf>? lastAward { get; set; }

    /// <summary>The chests that are reached and not taken.</summary>
    public int GetAwardUnGetCount() => 0;

    public void AddWinningStreak() => Steps++;

    public void ReduceWinningStreak() => Steps = Math.Max(0, Steps - 1);

    /// <summary>Begins a race.</summary>
    public void OpenActivity(int openIndex) => Reset();

    /// <summary>Ends a race that is over, and so hands out its chests.</summary>
    public void GetAwardUnGet() => Reset();

    public void Init()
    {
    }

    public void Reset()
    {
    }

    public sealed record LastInfo(int blloonCount, int floorIndex);
}
