namespace Zintaro.Tests;

/// <summary>Chooses the daily tasks for tests and the gallery.</summary>
public static class TestTasks
{
    /// <summary>Opens the daily tasks, and stores these kinds as today's, not begun.</summary>
    public static TaskManager Give(params int[] kinds)
    {
        LiveEvents.Follow(GameEnum.switchType.dailyTask);
        PrefsWrap.SetString(Configure.string_last_date_dailytask, Configure.instance.LastDailyTask = GameDay.Today);
        var tasks = TaskManager.instance;
        tasks.ResetData();
        foreach (var (slot, kind) in kinds.Index())
            PrefsWrap.SetInt(TaskManager.task_id_ + slot, tasks.TaskId[slot] = kind);
        return tasks;
    }
}
