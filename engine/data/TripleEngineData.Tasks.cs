namespace VoZurovaRevevo.Triple;

/// <content>What levels have counted for the daily tasks. The map hands it over to them.</content>
public sealed partial class TripleEngineData
{
    /// <summary>How many numbers are counted. At least 20 are, and 0 is no kind.</summary>
    static readonly int TaskKinds = Math.Max(20, DailyTaskKind.Last + 1);

    static readonly string[] TaskKeys = [.. Enumerable.Range(0, TaskKinds).Select(static kind => $"task_add_{kind}")];

    /// <summary>What was done for each kind of daily task since the map last asked.</summary>
    public int[] TasksAddNumList { get; set; } = new int[TaskKinds];

    public bool IsTasksOpen() => GameDelegate.DailyTaskCanOpen?.Invoke() ?? false;

    /// <summary>Counts progress of a kind of daily task while the player has such tasks. The next save stores it: the program may be killed before a map opens.</summary>
    public void AddTasksNumList(int index, int num)
    {
        if (IsTasksOpen())
            PrefsWrap.SetInt(TaskKeys[index], TasksAddNumList[index] += num);
    }

    /// <summary>Begins anew. Whoever hands the counts over calls it in the same save.</summary>
    public void ClearTasksNumList()
    {
        Array.Clear(TasksAddNumList);
        Array.ForEach(TaskKeys, PrefsWrap.Delete);
    }

    void LoadTasksNumList() => TasksAddNumList = Array.ConvertAll(TaskKeys, static key => PrefsWrap.GetInt(key));
}
