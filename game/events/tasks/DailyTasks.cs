using System.Numerics;

/// <summary>The banner that slides over the map and shows how far a level has brought a daily task. Clicks go through it.</summary>
public sealed class DailyTasks : Component
{
    /// <summary>The key of a slot's banner, without the slot's number from 1.</summary>
    public const string Banner = "UI/LevelMap/AwardDaily/DailyTask";

    public const string ComeClip = "DailyTaskShow", GoClip = "DailyTaskShowEnd";

    Label _task = null!;
    ProgressBar _bar = null!;

    public void ShowAddTaskInfo(int slot)
    {
        const float fillTime = 0.9f;
        var tasks = TaskManager.Instance;
        var (reached, goal) = (tasks.TaskPro[slot], tasks.TaskProMax[slot]);
        _task.Text = string.Format(Localization.Get($"IDS_COMMON_TASKS_INFO_{tasks.TaskId[slot]}"), goal);
        _bar.Show(reached - tasks.TaskAddNum[slot], goal);
        _bar.Show(Math.Min(reached, goal), goal, fillTime);
    }

    [Template(Banner + "1"), Template(Banner + "2"), Template(Banner + "3")]
    static void Furnish(SceneObject made)
    {
        const float iconSize = 170, textWidth = 590;
        made.Add<Frame>();
        made.Add<ClipPlayer>();
        var card = Layout.PictureOn(made, "panel_dark");
        card.Frame.Hold(Anchor.Center, new Vector2(880, 236));
        card.Object.Name = "card";
        Layout.PictureOn(card.Object, "event_daily_tasks", Anchor.Left, iconSize, new Vector2(36, 0));

        var banner = made.Add<DailyTasks>();
        banner._task = Layout.TextOn(card.Object, "", 40, Letterings.OnDark);
        banner._task.Frame.Hold(Anchor.TopRight, new Vector2(textWidth, 84), new Vector2(-52, -30));
        banner._bar = new Layout(card.Object, textWidth).At(Anchor.Center, new Vector2(92, -40)).ProgressBar(width: textWidth);
        foreach (var picture in made.GetAllBelow<Image>(alsoSleeping: true))
            picture.KeepsClicks = false;
    }

    [Clips]
    static string Clips() => """
        DailyTaskShow
          place card: 0 -1300 0, 0.3 30 0, 0.42 0 0
        DailyTaskShowEnd
          place card: 0 0 0, 0.12 -30 0, 0.42 1300 0
        """;
}
