namespace Zintaro.Tests;

public class UtilityTests
{
    const string Past = "2026/04/01 00:00:00";
    const string Future = "2026/05/01 12:01:30";

    [Theory]
    [InlineData("0", Past, true)]
    [InlineData(Past, "", true)]
    [InlineData(Past, Future, true)]
    [InlineData(Past, Past, false)]
    [InlineData(Future, Future, false)]
    public void Activities_run_between_two_dates(string start, string end, bool isOn)
    {
        using var player = new Player();
        Assert.Equal(isOn, Player.Data.IsInTime(start, end));
    }

    [Fact]
    public void The_rest_of_an_activity_is_told_in_whole_seconds()
    {
        using var player = new Player();
        player.Pass(-0.5);
        Assert.Equal((90, 90500L), (Player.Data.ActHaveTimeInt(Future), Player.Data.ActHaveTime(Future)));
        Assert.Equal((0, 0), (Player.Data.ActHaveTimeInt(Past), Player.Data.ActHaveTimeInt("0")));
        var now = new DateTime(2026, 5, 1, 12, 0, 0);
        Assert.Equal(now, TripleEngineData.StampToDateTime($"{TripleEngineData.DateTimeToStamp(now)}"));
    }

    [Fact]
    public void Some_activities_count_from_the_players_first_level()
    {
        using var player = new Player();
        Assert.Equal((false, 0), (Player.Data.IsInTimeByRegister("0", "100"), Player.Data.ActHaveTimeIntByRegister("100")));

        Player.Data.SaveFirstLoading(1);
        player.Pass(60);
        Assert.Equal((true, 40), (Player.Data.IsInTimeByRegister("0", "100"), Player.Data.ActHaveTimeIntByRegister("100")));
        Assert.True(Player.Data.IsInTimeByRegister(Past, "100"));
        Assert.False(Player.Data.IsInTimeByRegister(Future, "100"));
        Assert.False(Player.Data.IsInTimeByRegister("0", "50"));
    }

    [Theory]
    [InlineData("3:5:8", 5, false)]
    [InlineData("3:8", 5, true)]
    [InlineData("3::8", -1, false)]
    public void Gifts_of_activities_are_taken_once(string taken, int id, bool canGet)
    {
        using var player = new Player();
        Player.Data.SaveActivityIds(taken);
        Assert.Equal(canGet, Player.Data.ActivityCanGet(id));
    }

    [Fact]
    public void Daily_tasks_count_while_they_are_open()
    {
        using var player = new Player();
        Player.Data.AddTasksNumList(DailyTaskKind.WinLevels, 1);
        GameDelegate.DailyTaskCanOpen = () => true;
        Player.Data.AddTasksNumList(DailyTaskKind.WinLevels, 1);
        Player.Data.AddTasksNumList(DailyTaskKind.WinLevels, 1);
        Assert.Equal(2, Player.Data.TasksAddNumList[DailyTaskKind.WinLevels]);
    }

    [Theory]
    [InlineData(9, 10, 20, 30, 40, false)]
    [InlineData(10, 10, 20, 30, 40, true)]
    [InlineData(25, 10, 20, 30, 40, false)]
    [InlineData(25, 10, 0, 30, 40, true)]
    [InlineData(41, 10, 20, 30, 40, false)]
    [InlineData(41, 10, 20, 30, 0, true)]
    public void Icons_show_in_two_ranges_of_levels(int level, int start1, int end1, int start2, int end2, bool isShown)
    {
        using var player = new Player();
        QvMapData.Instance.SetMaxLevel(500);
        Assert.Equal(isShown, Player.Data.IsShowDropIconByLevel(level, start1, end1, start2, end2));
    }
}
