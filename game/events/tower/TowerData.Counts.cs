/// <content>How often each level was entered and won, by its log id. Reports tell a first try by them.</content>
public sealed partial class TowerData
{
    public const string TOWERLEV_ENTER_STATE_KEY = "TowerData_LevelEnter";
    public const string TOWERLEV_COMPLETE_STATE_KEY = "TowerData_LevelComplete";

    OrderedDictionary<int, int> towerLevEnterState = [], towerLevCompleteState = [];

    public int GetLevelEnterCount(int logId) => towerLevEnterState.GetValueOrDefault(logId);

    public int GetLevelCompleteCount(int logId) => towerLevCompleteState.GetValueOrDefault(logId);

    public void SetLevelEnterState(int logId) => SetLevelState(logId, towerLevEnterState, TOWERLEV_ENTER_STATE_KEY);

    public void SetLevelCompleteState(int logId) => SetLevelState(logId, towerLevCompleteState, TOWERLEV_COMPLETE_STATE_KEY);

    public void ClearLevelState()
    {
        towerLevEnterState = [];
        towerLevCompleteState = [];
        PrefsWrap.Delete(TOWERLEV_ENTER_STATE_KEY);
        PrefsWrap.Delete(TOWERLEV_COMPLETE_STATE_KEY);
    }

    /// <summary>The counts are stored only when a level is counted for the first time.</summary>
    static void SetLevelState(int logId, OrderedDictionary<int, int> counts, string key)
    {
        if (counts.TryAdd(logId, 1))
            SaveLevelState(counts, key);
        else
            counts[logId]++;
    }

    static void SaveLevelState(OrderedDictionary<int, int> counts, string key) =>
        PrefsWrap.SetString(key, string.Concat(counts.Select(static count => $"{count.Key},{count.Value}:")));

    static OrderedDictionary<int, int> GetLevelState(string key)
    {
        OrderedDictionary<int, int> counts = [];
        foreach (var piece in PrefsWrap.GetString(key).Split(':'))
            if (piece.Split(',') is [var first, var second] && int.TryParse(first, out var logId) && int.TryParse(second, out var count))
                counts.TryAdd(logId, count);
        return counts;
    }
}
