/// <summary>The window that lists the tasks of the day. It pays nothing: the map does.</summary>
public sealed class DailyTasksPopupControl : Component
{
    /// <summary>A row for each slot.</summary>
    public DailyTasks[] DailyList { get; private init; } = [];

    protected override void OnStart()
    {
        TaskManager.instance.Init();
        foreach (var (slot, row) in DailyList.Index())
            row.SetInfo(slot);
    }

    [Template(Configure.DailyTasksPopup)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        window.Spacing(gap: 20, above: 146, below: 78);
        window.Title("IDS_EVENT_DAILY_TASKS");
        window.Head("header_daily_tasks");
        made.Add(new DailyTasksPopupControl { DailyList = [.. Enumerable.Range(0, TaskManager.Slots).Select(slot => DailyTasks.On(window, slot))] });
        window.Text("IDS_TASKS_HELP", 38);
        window.CloseButton();
    }
}
