/// <summary>The three tasks of the day. None is drawn yet, so a slot has a task only where a test or the gallery gives it one.</summary>
public sealed class TaskManager : Singleton<TaskManager>
{
    public const int Slots = 3;

    /// <summary>The stored values of a slot; its number follows.</summary>
    public const string task_id_ = "task_id_", task_pro_ = "task_pro_", task_get_ = "task_get_";

    bool _isLoaded;

    /// <summary>The kind of each task; 0 for none.</summary>
    public int[] TaskId { get; } = new int[Slots];

    public int[] TaskPro { get; } = new int[Slots];

    /// <summary>The goal of each task. That of an empty slot is never reached.</summary>
    public int[] TaskProMax { get; } = [int.MaxValue, int.MaxValue, int.MaxValue];

    /// <summary>1 once the award is taken.</summary>
    public int[] TaskGet { get; } = new int[Slots];

    public List<GameItemConf>[] TaskAward { get; } = [[], [], []];

    /// <summary>The progress that the map has not shown yet.</summary>
    public int[] TaskAddNum { get; } = new int[Slots];

    /// <summary>Whether the player has not looked at today's tasks yet.</summary>
    public bool IsResetData { get; set; }

    public void Init()
    {
        if (_isLoaded)
            return;
        _isLoaded = true;
        for (var slot = 0; slot < Slots; slot++)
            (TaskId[slot], TaskPro[slot], TaskGet[slot]) = (PrefsWrap.GetInt(task_id_ + slot), PrefsWrap.GetInt(task_pro_ + slot), PrefsWrap.GetInt(task_get_ + slot));
    }

    public void ResetData()
    {
        for (var slot = 0; slot < Slots; slot++)
        {
            PrefsWrap.SetInt(task_pro_ + slot, TaskPro[slot] = 0);
            PrefsWrap.SetInt(task_get_ + slot, TaskGet[slot] = 0);
        }

        Array.Clear(TaskAddNum);
        Array.Clear(TripleEngineData.instance.TasksAddNumList);
        IsResetData = true;
        MapScene.instance?.DailyTasksRed.Active = true;
    }

    /// <summary>Adds progress to each task of that kind.</summary>
    public void UpdateTask(int id, int add, bool flag)
    {
        for (var slot = 0; slot < Slots; slot++)
        {
            if (TaskId[slot] != id)
                continue;
            TaskAddNum[slot] += add;
            PrefsWrap.SetInt(task_pro_ + slot, TaskPro[slot] += add);
        }
    }
}
