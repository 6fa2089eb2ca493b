/// <summary>The player's way up the tower. It has no floors yet.</summary>
public sealed class TowerData
{
    /// <summary>The stored mark that the program ended in the middle of a tower level.</summary>
    public const string IS_QUIT_IN_TOWER_LEVEL = "TowerData_IsQuitInLevel";

    const int FirstLogId = 20000, LogIdsOfAFloor = 100;

    readonly Dictionary<int, int> _entered = [], _completed = [];

    public int curFloorIndex { get; set; } = 1;
    public int curLevelIndex { get; set; } = 1;
    public int curLevelMaxIndex { get; set; } = 1;
    public bool lastLevelFailed { get; set; }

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
}
