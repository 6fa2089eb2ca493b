using Zintaro.Qa;

/// <content>The testers' page of levels: the jump, the instant win, and the robots. Each action reads all its fields first.</content>
public sealed partial class UISettingsPopup
{
    const int MovesOfThreeStars = 1_000_000, NoLevel = -1;

    bool customSwapTimeToggle, isTopLoopLevelToggle;

    public QaField LevelText { get; } = new(nameof(LevelText), "Level");
    public QaField LevelStartText { get; } = new(nameof(LevelStartText), "First level");
    public QaField LevelEndText { get; } = new(nameof(LevelEndText), "Last level");
    public QaField LoopText { get; } = new(nameof(LoopText), "Passes");
    public QaField FailText { get; } = new(nameof(FailText), "Failures");
    public QaField PassStartLevelText { get; } = new(nameof(PassStartLevelText), "From level");
    public QaField PassEndLevelText { get; } = new(nameof(PassEndLevelText), "To level");
    public QaField PassSpeed { get; } = new(nameof(PassSpeed), "Speed");
    public QaField LoopTimes { get; } = new(nameof(LoopTimes), "Plays of each");
    public QaField customSwapTimeInput { get; } = new(nameof(customSwapTimeInput), "Pause (s)");

    static bool CanWin => GameManager.current is { level: not null, IsQuickEnd: false };

    public void OnClick_Level()
    {
        if (LevelText.Whole() is not { } level)
            return;
        CloseForTester();
        Player.SaveOpendedLevel(level);
        var last = QvMapData.Instance.maxLevel;
        if (level <= last)
            Player.SaveLevelStatistics(level, score: 0, star: 0, firstPass: false);
        if (level < last)
            Player.SaveLevelStatistics(level + 1, score: 0, star: 0, firstPass: false);

        if (!Configure.instance.HasLife())
        {
            MapScene.instance?.LifeButtonClick(openMust: true);
            return;
        }

        QvGameData.CurrentLevel = level;
        Player.SaveCollect01(level);
        ObjectivesNewControl.Open(Canvases.Main);
    }

    public void OnLevelPass1Star() => WinAtOnce(movesLeft: 0);

    public void OnLevelPass3Stars() => WinAtOnce(MovesOfThreeStars);

    public void OnClick_AutoRunLevel()
    {
        var read = (LevelStartText.Whole(1), LevelEndText.Whole(10), LoopText.Whole(1, least: 0), FailText.Whole(1, least: 0));
        if (read is not ({ } first, { } last, { } passes, { } failures))
            return;
        LevelWindows.BeginTestRun(first, last, passes, failures);
        CloseForTester();
    }

    public void StartTestPass() => StartTester(testsDifficulty: false);

    public void StartTestDifficulty() => StartTester(testsDifficulty: true);

    public void OnClick_AI()
    {
        SceneObject.From(World.Templates.Find(Configure.AiUi), World.Scenes.Find(Canvases.Main))?.Active = true;
        CloseForTester();
    }

    static void WinAtOnce(int movesLeft)
    {
        if (!CanWin || GameManager.current is not { } loop)
            return;
        QvMapData.Instance.score = loop.level.TargetScore;
        foreach (var (_, target) in loop.level.targetInfoDict)
            target.currentNum = target.targetNum;
        // An unsolved puzzle would keep the level from its end.
        foreach (var piece in World.Current.Scenes.FindAll<ElePuzzle>())
            piece.FreeCells();
        loop.IsLevelCompleted();
        EventSystem.Instance.PushEvent(EventNames.EVENT_PAUSEDLG_CONTINUE);
        EventSystem.Instance.PushEvent(EventNames.EVENT_PROCESS_LEVELCOMPLETE);
        QvMapData.Instance.moveCount = movesLeft;
        loop.QuickEndFun();
    }

    void StartTester(bool testsDifficulty)
    {
        var read = (PassStartLevelText.Whole(NoLevel), PassEndLevelText.Whole(NoLevel), PassSpeed.Whole(Clock.FastestSpeed),
            LoopTimes.Whole(1), customSwapTimeInput.Real(1));
        if (read is not ({ } first, { } last, { } speed, { } plays, { } pause))
            return;
        var listed = ConfigManager.Instance.levelResMan.levelIdList;
        var levels = CommonFun.SetAutoTestIdList(first, last, listed, levelIdLimit: true, isTopLoopLevelToggle, plays);
        var tester = SceneObject.From(World.Templates.Find(ILevelTester.Key))?.Get<ILevelTester>();
        tester?.Start(testsDifficulty, levels, speed, customSwapTimeToggle ? pause : null);
    }

    void DrawLevels(IDebugGui gui)
    {
        FieldWithButton(gui, LevelText, "Jump", OnClick_Level);
        using (gui.Disabled(!CanWin))
            Buttons(gui, ("Win with one star", OnLevelPass1Star), ("Win with three stars", OnLevelPass3Stars));

        gui.Heading("Test run through the windows");
        TwoFields(gui, LevelStartText, LevelEndText);
        TwoFields(gui, LoopText, FailText);
        Buttons(gui, ("Start the run", OnClick_AutoRunLevel), ("AI settings", OnClick_AI));

        gui.Heading("Robot");
        gui.Beside(QaSecondColumn);
        gui.Toggle($"Pools of loop levels##{nameof(isTopLoopLevelToggle)}", ref isTopLoopLevelToggle);
        TwoFields(gui, PassStartLevelText, PassEndLevelText);
        TwoFields(gui, PassSpeed, LoopTimes);
        customSwapTimeInput.Draw(gui);
        gui.Beside(QaSecondColumn);
        gui.Toggle($"Use that pause##{nameof(customSwapTimeToggle)}", ref customSwapTimeToggle);
        Buttons(gui, ("Test passing", StartTestPass), ("Test difficulty", StartTestDifficulty));
    }
}
