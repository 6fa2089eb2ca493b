namespace Zintaro.Tests;

public class BoosterTests
{
    static Props Glove => Player.Boosters.GetProp(propsType.glove)!;

    [Fact]
    public void Only_what_the_player_has_is_spent()
    {
        using var player = new Player();
        Player.Data.ItemsUpdate(propsType.linePre, OutputType.ad, 2);
        Player.Data.ItemsUpdate(propsType.linePre, OutputType.none, -3);
        Assert.Equal(2, Player.Boosters.GetProp(propsType.linePre)!.count);
        Player.Data.ItemsUpdate(propsType.linePre, OutputType.none, -2);
        Assert.Equal(0, Player.Boosters.GetProp(propsType.linePre)!.count);
    }

    [Fact]
    public void Free_boosters_are_not_spent()
    {
        using var player = new Player();
        Player.Boosters.SetPropsCount(propsType.glove, 1);
        QvMapData.Instance.Init(33, 9, 9);
        Player.Boosters.ChangePropsCount(propsType.glove, -1, 0);
        Assert.Equal((2, 1), (Player.Boosters.CheckPropsState(propsType.glove), Glove.count));

        QvMapData.Instance.Init(34, 9, 9);
        Player.Boosters.ChangePropsCount(propsType.glove, 0, 1);
        Player.Boosters.ChangePropsCount(propsType.glove, -1, 0);
        Assert.Equal((1, 1), (Player.Boosters.CheckPropsState(propsType.glove), Glove.count));

        Player.Boosters.UpdatePropsDataLastTime(61);
        Player.Boosters.ChangePropsCount(propsType.glove, -1, 0);
        Assert.Equal((0, 0), (Player.Boosters.CheckPropsState(propsType.glove), Glove.count));
        Assert.Equal(3, GameWatcher.usePropCountInLevel[propsType.glove]);
    }

    [Fact]
    public void Free_time_runs_on_while_the_game_is_closed()
    {
        using var player = new Player();
        Player.Boosters.SetPropsTime(propsType.glove, 4000);
        player.LeaveFor(3600);
        Assert.Equal(400, Glove.lastTimeSec);
        player.LeaveFor(3600);
        Assert.Equal(0, Glove.lastTimeSec);
    }

    [Fact]
    public void Bought_time_is_not_shortened_by_the_hours_before_it()
    {
        using var player = new Player();
        Player.Boosters.SetPropsTime(propsType.reset, 20000);
        player.LeaveFor(10000);
        player.Pass(5000);
        Player.Boosters.UpdatePropsDataLastTime(5000);
        Player.Boosters.ChangePropsCount(propsType.glove, 0, 60);
        player.CrashFor(600);
        Assert.Equal((3000, 4400), (Glove.lastTimeSec, Player.Boosters.GetProp(propsType.reset)!.lastTimeSec));
    }

    [Theory]
    [InlineData("2026/05/01 14:00:00", 7200)]
    [InlineData("2026/05/01 10:00:00", 0)]
    [InlineData("tomorrow", 0)]
    public void The_date_of_an_earlier_version_becomes_seconds(string date, int seconds)
    {
        using var player = new Player(store =>
        {
            store.Set("string_game_exit_datetime", "2026/05/01 11:00:00");
            store.Set("props_key_time_glove", date);
        });
        Assert.Equal((seconds, seconds), (Glove.lastTimeSec, PrefsWrap.GetInt("props_key_last_time_glove", -1)));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(89, 1)]
    [InlineData(90, 2)]
    public void Minutes_are_rounded(int seconds, int minutes)
    {
        using var player = new Player();
        Glove.lastTimeSec = seconds;
        Assert.Equal(minutes, Glove.GetLastTime());
    }
}
