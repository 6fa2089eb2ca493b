using System.Collections.Immutable;
using static VoZurovaRevevo.Core.EventNames;

namespace ZintaroTools;

/// <summary>Starts the search for levels that are alike, shows how far it is, and has the groups written.</summary>
public sealed class SimilarCheckWinCtrl : EditorDialog
{
    const float ButtonWidth = 150, FieldWidth = 60;

    static readonly ImmutableArray<string> _eventList = [EVENT_UPDATE_SIMILAR_CHECK_PERCENT, EVENT_UPDATE_SIMILAR_WIN_MSG];

    public string backGroundFilterPercentInput = "100", AllFilterPercentInput = "90";

    float _progress;

    /// <summary>The line that tells how things stand.</summary>
    public string workPercnet { get; private set; } = "";

    protected override string Title => "Similar levels";

    protected override float Width => 520;

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(_eventList.AsSpan(), EventProcess);

    protected override void OnStart()
    {
        // A running analysis has newer results than the cache.
        if (LevelSimilarToCheck._analysising)
            return;
        workPercnet = "正在加载已生成数据 · Reading the last analysis";
        LevelSimilarToCheck.LoadSimilarData((exists, faults) => workPercnet =
            !exists ? "未找到已生成数据 · No analysis has been made yet."
            : faults > 0 ? $"The file of the last analysis is damaged: {faults} pieces were left out. Analyse again."
            : "加载数据成功 · The last analysis has been read.");
    }

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(_eventList.AsSpan(), EventProcess);

    protected override void Draw(IDebugGui gui)
    {
        var isRunning = LevelSimilarToCheck._analysising;
        gui.Wrapped("Compares every level with every other, cell by cell and layer by layer. It goes on when this window is closed.");
        gui.Space();
        using (gui.Disabled(isRunning))
            if (gui.Button("Analyse", ButtonWidth, look: GuiLook.Main))
                Analyse();
        gui.Tip("Compare all levels as the editor has them now");
        if (isRunning)
            gui.Progress(_progress);
        gui.Wrapped(workPercnet, GuiTone.Accent);

        gui.Rule();
        gui.Heading("Groups of levels that are alike");
        Grouping(gui, "Shape of the board", ref backGroundFilterPercentInput, LevelSimilarToCheck.GetBackgroundSimilarInfo);
        Grouping(gui, "All layers", ref AllFilterPercentInput, LevelSimilarToCheck.GetAllSimilarInfo);
        CloseButton(gui);
    }

    static void Grouping(IDebugGui gui, string name, ref string threshold, Action<float> group)
    {
        using var scope = gui.Group(name);
        gui.TextField(name, ref threshold, FieldWidth);
        gui.Tip("How alike two levels must be to stand in one group");
        var percent = NumberText.Decimal(threshold);
        var isInRange = percent is >= 0 and <= 100;
        gui.Beside();
        gui.Label("% or more, 0 to 100", isInRange ? GuiTone.Quiet : GuiTone.Bad);
        gui.Beside();
        using var disabled = gui.Disabled(percent is null || LevelSimilarToCheck._analysising || LevelSimilarToCheck.simlarInfoDict.Count == 0);
        var isClicked = gui.Button("Show groups", IDebugGui.Rest);
        gui.Tip("Write the groups to a text file, and open it. It needs an analysis that is finished");
        if (isClicked && isInRange)
            group(percent!.Value / 100);
        else if (isClicked)
            DebugWrap.LogError("Input error, value must be 0 - 100!");
    }

    void Analyse()
    {
        workPercnet = "0%";
        _progress = 0;
        EventSystem.Instance.PushEvent(ANALYSIS_SIMILAR_LEVEL);
    }

    void EventProcess(string cmd, object? p)
    {
        if (p is float or int)
            _progress = Convert.ToSingle(p);
        workPercnet = p as string ?? $"分析进度 {_progress:P} · Compared {_progress:P}";
    }
}
