namespace ZintaroTools;

/// <summary>A run of a robot on a fresh profile, as the command line asks for it.</summary>
public sealed record TestPlan
{
    public AutoTestRobot.autoTestType Type { get; init; }

    public int First { get; init; } = CommonFun.OpenEnd;

    public int Last { get; init; } = CommonFun.OpenEnd;

    /// <summary>Whether the range is one of pools of loop levels.</summary>
    public bool IsPools { get; init; }

    /// <summary>Whether the numbers of the range that the list of levels does not name are played too.</summary>
    public bool TriesUnlisted { get; init; }

    /// <summary>How often the range stands in the list.</summary>
    public int Repeat { get; init; } = 1;

    /// <summary>How often the list is played.</summary>
    public int Loops { get; init; } = 1;

    public int Speed { get; init; } = Clock.FastestSpeed;

    /// <summary>The seconds between two moves, if not the usual ones.</summary>
    public float? Pause { get; init; }

    public int Seed { get; init; } = 1;

    /// <summary>Holds the files of levels and their two lists; without it the shipped ones are played.</summary>
    public string? LevelFolder { get; init; }

    public required ResultFolder Results { get; init; }

    /// <summary>Makes a fresh world ready for it.</summary>
    public void Prepare()
    {
        var folder = LevelFolder ?? Path.Combine(World.Current.Files.ContentFolder, "Levels");
        QvMapDataDelegate.Instance.getLevelWorkDir = () => folder;
        QvMapData.Instance.isLevelTool = LevelFolder is not null;
        StartUp.Run();
    }

    /// <summary>Refuses a range without a level: a run that opens none finds no fault, and would pass for a good one.</summary>
    public List<int> ListLevels()
    {
        var levels = CommonFun.SetAutoTestIdList(First, Last, ConfigManager.Instance.levelResMan.levelIdList, !TriesUnlisted, IsPools, Repeat);
        if (levels.Count == 0)
            World.Current.Refuse(new Refusal(ExitCode.WrongArgument, "There is nothing to do: the list has no level in that range."));
        return levels;
    }

    /// <summary>Lets the tester play the whole run in this world.</summary>
    public void StartTester()
    {
        if (ListLevels() is [_, ..] levels)
            StartTester(levels, new TestRecord { Folder = Results });
    }

    public void StartScreenshots()
    {
        if (ListLevels().Count == 0)
            return;
        World.Current.Clock.Speed = Speed;
        LevelSeeds.Instance.BeginAt(Seed);
        ScreenShotRobot.Instance.Init(First, Last, Results.Root, ConfigManager.Instance.levelResMan.levelIdList);
    }

    internal void StartTester(List<int> levels, TestRecord record)
    {
        World.Current.Set(record);
        var robot = AutoTestRobot.Instance;
        robot.Seeds = new EntrySeeds(Seed);
        robot.Init(Type, levels, Speed, Loops, isRunTime: LevelFolder is null, Pause is not null, Pause ?? 0);
        robot.StartRoutine(robot.Next(0));
    }
}
