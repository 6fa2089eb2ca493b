namespace ZintaroTools;

/// <content>Levels are tried out: by the designer, by the robots, and against each other.</content>
public sealed partial class LevelTool
{
    /// <summary>How far the editor's own player has come. Nobody's game is changed by it.</summary>
    const int OpenedLevel = 400;

    static (int Width, int Height) PlaySize => (506, 900);

    /// <summary>Logs how alike two levels are.</summary>
    public void CheckSimilar(int id1, int id2)
    {
        if (LevelSimilarToCheck.GetSimilar(InfoOf(id1), InfoOf(id2)) is { } info)
            DebugWrap.Log($"{id1}\t{id2}\t{info.value:P}");
    }

    /// <summary>Leaves nothing of a test behind, and makes ready for the next.</summary>
    static void EndTestPlay()
    {
        (LevelLoader.LevConfigEditing, DisplaySize.test, TestCtrl.testing) = (null, false, false);
        World.Current.Clock.Speed = 1;
        new SceneObject(nameof(TestCtrl)).Add<TestCtrl>();
    }

    static void StopRobots()
    {
        (AutoTestRobot.testing, ScreenShotRobot.cuting) = (false, false);
        World.Current.Scenes.FindAny<AutoTestRobot>()?.Object.Destroy();
        World.Current.Scenes.FindAny<ScreenShotRobot>()?.Object.Destroy();
    }

    static void StartAutoTest(AutoTestRobot.autoTestType type, RobotRun run)
    {
        var ids = CommonFun.SetAutoTestIdList(run.start, run.end, Names.levelIdList, run.onlyListed, run.isPools, looptimes: 1);
        AutoTestRobot.Instance.Init(type, ids, run.speed, run.loops, isRunTime: false, run.hasPause, run.pause);
    }

    N_LevelInfo InfoOf(int id) => new(id, GetLevelConfigById(id));

    void TestPlay()
    {
        if (!Save())
            return;
        World.Preferences.Set(Configure.opened_level, OpenedLevel);
        (TestCtrl.testing, TestCtrl.curId) = (true, curId);
        Play(curId);
    }

    /// <summary>Play changes the level that it is given, so it gets a copy.</summary>
    void Play(int id)
    {
        QvGameData.CurrentLevel = id;
        LevelLoader.LevConfigEditing = GetLevelConfigById(id) is { } level ? CommonFun.DeepClone(level, out _) : null;
        DisplaySize.test = true;
        Workbench.Instance.Resize(PlaySize);
        World.Scenes.Open(GameScenes.Play);
    }
}
