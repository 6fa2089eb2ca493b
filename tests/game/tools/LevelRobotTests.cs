using ZintaroTools;
using static ZintaroTools.AutoTestRobot;
using Tester = ZintaroTools.AutoTestRobot;

namespace Zintaro.Tests;

/// <summary>The robots as they run in a window; the test delivers the frames that they ask for.</summary>
public sealed class LevelRobotTests : IDisposable
{
    readonly DesignersFolder _folder = new();
    readonly TestWorld _test = new();
    readonly List<string> _opened = [];

    public LevelRobotTests()
    {
        _folder.Plan.Prepare();
        Workbench.Instance.Starter = (_, argument) =>
        {
            _opened.Add(argument);
            return true;
        };
    }

    World World => _test.World;

    public void Dispose()
    {
        _folder.Dispose();
        _test.Dispose();
    }

    [Fact]
    public void Retries_run_slowly_and_leave_a_picture_and_the_next_level_is_fast_again_and_never_one_of_the_tower()
    {
        var plan = _folder.Plan with { Speed = 250 };
        var starts = new List<string>();
        World.Set(new TestRecord { Folder = plan.Results });
        var robot = Tester.Instance;
        QvMapDataDelegate.Instance.AutoTestRobot_StartTest += (moves, _) => starts.Add($"{moves}x{World.Clock.Speed}");
        TripleEngineData.instance.levelCateGory = GameEnum.levelCategory.tower;
        robot.Init(autoTestType.difficulty, [DesignersFolder.Hopeless, DesignersFolder.Won], plan.Speed, 1, false, false, 0);
        robot.StartRoutine(robot.Next(0));
        Show(() => World.IsOver);

        Assert.Equal(["10x100", "10x1", "10x1", "10x1", "10x1", "10x1", "100x100"], starts);
        Assert.True(File.Exists(plan.Results.FailurePath(DesignersFolder.Hopeless, "png")));
        Assert.Contains(plan.Results.Root, Assert.Single(_opened));
        Assert.Equal((1, true, false), (World.Clock.Speed, robot.IsDestroyed, testing));
    }

    [Fact]
    public void An_attempt_without_moves_runs_into_the_time_out_and_a_win_at_the_retry_is_counted()
    {
        Errors.Expect("Level 1 ran into the time-out");
        (_folder.Plan with { First = 1, Last = 1 }).StartTester();
        Tester.Instance.forceBreak = true;
        Assert.True(World.RunUntil(() => Tester.Instance.State == Tester.state.none, atMost: 5100));
        Tester.Instance.forceBreak = false;
        World.RunToEnd();

        Assert.Matches(@"^\[Success\]\t1\t.*\n.*failed count is:0, retry count is 1\nErrList:\n$", _folder.Results);
    }

    [Fact]
    public void Step_by_step_each_click_is_one_move_and_the_way_back_ends_the_run()
    {
        (_folder.Plan with { First = 3, Last = 3, Type = autoTestType.difficultyStep }).StartTester();
        World.Run(20);
        Assert.Equal(10, QvMapData.Instance.moveCount);
        Assert.Contains(GuiHand.Press("SwipJewel"), label => label.StartsWith("Cur leve use time:1"));
        World.Run(20);
        Assert.Equal(9, QvMapData.Instance.moveCount);

        GuiHand.Press("返回");
        Assert.Equal((true, false, Workbench.EditorSize), (World.IsOver, testing, Workbench.Instance.WantedSize));
    }

    [Fact]
    public void An_empty_list_ends_at_once_and_a_run_in_the_game_stays_there()
    {
        World.Set(new TestRecord { Folder = _folder.Plan.Results });
        ZintaroTools.AutoTestRobot.Instance.Init(autoTestType.pass, [], speed: 1, loopcount: 3, isRunTime: true, pCustomExchange: false, pExchangeTime: 0);
        World.Step();

        Assert.Equal("Check 0 levels,  use # s. failed count is:0, retry count is 0\nErrList:\n", _folder.Results);
        Assert.Equal((false, false), (testing, World.IsOver));
    }

    [Fact]
    public void Each_level_that_opens_gets_a_picture_named_after_its_targets()
    {
        Errors.Expect("Load lev 4 failed!");
        Errors.Allow("Can't find level");
        var pictures = Path.Combine(_folder.Root, "new", "pictures");
        ZintaroTools.ScreenShotRobot.Instance.Init(-1, -1, pictures, [2, DesignersFolder.Missing, 1]);
        Show(() => World.IsOver);

        Assert.Equal(["1#red#12.png", "2#red#36.png"], Directory.GetFiles(pictures).Select(Path.GetFileName).Order());
        Assert.Contains(_test.Lines, line => line is { Level: LogLevel.Warning, Text: "Level 4 can't be opened, and gets no picture." });
        Assert.Contains(pictures, Assert.Single(_opened));
    }

    [Fact]
    public void A_picture_that_cannot_be_written_ends_the_run()
    {
        Errors.Expect("can't be written");
        ZintaroTools.ScreenShotRobot.Instance.Init(1, 3, Path.Combine(_folder.Levels, "lev_1.json"), [1, 2, 3]);
        Show(() => World.IsOver);

        Assert.Equal(1, QvGameData.CurrentLevel);
    }

    void Show(Func<bool> isDone)
    {
        World.Drawing.HasWindow = true;
        Assert.True(World.RunUntil(
            () =>
            {
                if (World.Drawing.WantsSnapshot)
                    World.Drawing.DeliverSnapshot(new Texture("frame", 1, 1) { Pixels = new byte[4] });
                return isDone();
            },
            atMost: 1000));
    }
}
