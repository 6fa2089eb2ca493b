namespace Zintaro.Tests;

public class ReportTests
{
    const string Board = """
        b g y g b g
        g b p y g y
        y g b p y p
        p b g y b g
        """;

    [Fact]
    public void A_level_that_is_left_reports_what_was_missing()
    {
        using var play = new Play(Board);
        var targets = play.Level.targetInfoDict;
        targets.Clear();
        targets.Add(TargetType.red, new LevelTargetInfo(TargetType.red, 12));
        targets.Add(TargetType.LeavesSpread, new LevelTargetInfo(TargetType.LeavesSpread, 30));
        QvMapData.Instance.score = 1_200_000;
        play.Loop.UseItemNum[3] = 2;
        var sent = 0;
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_SEND_USERENDDATA_TO_WEB, (_, _) => sent++);
        play.Loop.GameQuit();
        play.Loop.GameQuit();

        var report = play.Loop.UserLevelEnd;
        Assert.Equal(1, sent);
        Assert.Equal(("Level", "Quit", "0", "0", "0"), (report.message, report.type, report.score, report.star, report.step));
        Assert.Equal(("12", "30", "0"), (report.target1, report.target2, report.target3));
        Assert.Equal(("0", "2", "0"), (report.item3, report.item4, report.item9));
    }

    [Fact]
    public void Boosters_that_cost_nothing_are_not_reported()
    {
        using var play = new Play(Board);
        var player = TripleEngineData.instance;
        player.beginChooseOne = 1;
        player.beginChooseTwo = 1;
        player.beginChooseThree = 1;
        player.beginAdItem = 1;
        player.PreItem2Free = true;
        player.PreItem3Free = true;
        play.Loop.CreateLogEvent();
        Assert.Equal(["1", "0", "0", "1"], play.Loop.GetPreItemArray());
        Assert.Matches(@"^\d{4}\.\d\d\.\d\d\.\d\d\.\d\d\.\d\d$", play.Loop.UserLevelStart.key);
    }

    /// <summary>A level that is over has its own report.</summary>
    [Theory]
    [InlineData(GameModes.Play, "Exit")]
    [InlineData(GameModes.Paused, "Exit")]
    [InlineData(GameModes.LevelCleared, "")]
    public void To_leave_the_program_ends_a_level(GameModes mode, string reported)
    {
        using var play = new Play(Board);
        var told = false;
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_GAMEMAN_ONAPPLICATIONQUIT, (_, _) => told = true);
        play.Loop.GameMode = mode;
        play.World.Scenes.Quit();
        Assert.True(told);
        Assert.Equal(reported, play.Loop.UserLevelEnd.type);
    }
}
