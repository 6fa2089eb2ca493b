/// <summary>The player's way up the tower. It has no floors yet.</summary>
public sealed class TowerData : IEventData
{
    /// <summary>The stored mark that the program ended in the middle of a tower level.</summary>
    public const string IS_QUIT_IN_TOWER_LEVEL = "TowerData_IsQuitInLevel";

    const int FirstLogId = 20000, LogIdsOfAFloor = 100;

    readonly Dictionary<int, int> _entered = [], _completed = [];

    public int curFloorIndex { get; set; } = 1;
    public int curLevelIndex { get; set; } = 1;
    public int curLevelMaxIndex { get; set; } = 1;
    public bool lastLevelFailed { get; set; }
    public bool gotAward { get; set; }
    public int playCount { get; set; }

    /// <summary>The levels of each floor. While it lacks the player's floor, the scheduler asks for a reset.</summary>
    public Dictionary<int, Dictionary<int, int>> floorIdDict { get; } = [];

    public bool IsTowerFinish() => false;

    public int GetCurFloorLevelCount() => 0;

    /// <summary>How much of the floor is done, from 0 to 1.</summary>
    public float GetAwardProgressCurFloor() => 0;

    public int GetLevelDifficult() => 0;

    /// <summary>The level in play as reports name it.</summary>
    public int GetTowerLevelIdForLog() => FirstLogId + curFloorIndex * LogIdsOfAFloor + curLevelIndex;

    public int GetLevelEnterCount(int logId) => _entered.GetValueOrDefault(logId);

    public int GetLevelCompleteCount(int logId) => _completed.GetValueOrDefault(logId);

    public void SetLevelEnterState(int logId) => _entered[logId] = GetLevelEnterCount(logId) + 1;

    public void SetLevelCompleteState(int logId) => _completed[logId] = GetLevelCompleteCount(logId) + 1;

    /// <summary>Goes on to the floor's next level.</summary>
    public void FinishLevel(int levelId) => curLevelIndex++;

    /// <summary>Goes back to the floor's first level.</summary>
    public void ResetCurFloor(int levelId) => curLevelIndex = 1;

    public void Init()
    {
    }

    public void InfoToDict(IDictionary<string, object> dict)
    {
    }

    public void DictToInfo(IDictionary<string, object> dict)
    {
    }

    public void Reset() => floorIdDict[curFloorIndex] = [];

    void IEventData.ResetForNewGame()
    {
        Reset();
        playCount = 0;
    }
}
