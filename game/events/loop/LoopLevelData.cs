/// <summary>The levels that go on after the last one, and their crowns. None is drawn yet.</summary>
public sealed class LoopLevelData : IEventData
{
    public const int NoLevel = -1;

    public int curLevelID { get; set; } = NoLevel;
    public int curLevelIndex { get; set; }
    public int curLevelDifficulty { get; set; }
    public int curPoolIndex { get; set; }
    public int poolIndexEntered { get; set; }
    public int loopCount { get; set; }
    public int playCount { get; set; }
    public int crownCount { get; set; }

    /// <summary>The server's round that the crowns belong to.</summary>
    public int openIndex { get; set; } = -1;

    /// <summary>The crowns that have been spent on chests.</summary>
    public int usedCrownCount { get; private set; }

    /// <summary>The crowns of the last win that the map's icon is still counting.</summary>
    public int passLevelAddCrownNum { get; set; }

    public int GetCurMaxMoves() => 30;

    public float GetCurScoreMul() => 1;

    /// <summary>Books a win.</summary>
    public void CompletLevel(int levelStars) => curLevelIndex++;

    /// <summary>The chests that the crowns are enough for, in their order.</summary>
    public List<LoopLevelAwardInfoEx> GetAwards() => ConfigManager.Instance.loopLevelAwardConfMan.GetUnGetAwardCount(usedCrownCount, crownCount);

    /// <summary>Spends crowns.</summary>
    public void GetAward(int crowns) => usedCrownCount += crowns;

    public int GetNextLoopLevelId() => curLevelID;

    /// <summary>Begins a round of the server.</summary>
    public void OpenActivity(int index)
    {
        openIndex = index;
        Reset();
    }

    public void Init()
    {
    }

    public void Reset()
    {
    }
}
