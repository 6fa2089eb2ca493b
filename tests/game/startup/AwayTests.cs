namespace Zintaro.Tests;

/// <summary>The window loses the focus and gets it back.</summary>
public class AwayTests
{
    static int FreeSeconds => TripleGameData.Instance.GetProp(propsType.glove)!.lastTimeSec;

    [Theory]
    [InlineData(130, 130)]
    [InlineData(3600, 0)]
    [InlineData(3903, 303)]
    [InlineData(-20, 20)]
    public void A_break_in_a_level_counts_without_its_hours(int away, int counted)
    {
        using var game = new Launch();
        game.Arrive();
        var loop = GameManager.current!;
        game.World.Scenes.Pause(false);
        Assert.Equal(0, loop.btime);

        game.World.Scenes.Pause(true);
        Assert.Equal("Out", loop.UserPause.type);
        game.Now = game.Now.AddSeconds(away);
        game.World.Scenes.Pause(false);
        Assert.Equal(("In", counted, $"{counted}"), (loop.UserPause.type, loop.btime, loop.UserLevelEnd.dtime));
    }

    [Fact]
    public void Free_time_runs_in_play_and_rests_during_a_break_that_stores_it()
    {
        using var game = new Launch(3);
        game.Arrive();
        TripleGameData.Instance.SetPropsTime(propsType.glove, 200);
        game.World.Run(60);
        Assert.Equal(140, FreeSeconds);

        game.World.Scenes.Pause(true);
        Assert.Equal(140, PrefsWrap.GetInt(TripleGameData.Instance.GetProp(propsType.glove)!.GetLastTimeSaveKey()));
        game.Now = game.Now.AddSeconds(100);
        game.World.Scenes.Pause(false);
        game.World.Run(1);
        Assert.Equal(139, FreeSeconds);
    }

    [Fact]
    public void The_life_bar_begins_anew_from_the_store_also_with_a_damaged_stamp()
    {
        using var game = new Launch(3);
        game.Arrive();
        var (bar, lives) = (Life.Bar!, Configure.instance);
        bar.runTimer = bar.runTimerInfinite = true;
        lives.life = 2;
        lives.timer = 90;
        lives.timerInfinite = 30;
        game.World.Scenes.Pause(true);
        lives.life = 0;
        lives.timer = 0;
        lives.timerInfinite = 0;
        PrefsWrap.SetString(Configure.exit_date_time, "yesterday");
        game.World.Scenes.Pause(false);

        Assert.Equal((2, 90f, 30f, false, false), (lives.life, lives.timer, lives.timerInfinite, bar.runTimer, bar.runTimerInfinite));
        Assert.Equal(("1900/04/30 00:00:00", "2026/05/01 12:00:00"), (lives.exitDateTime, lives.exitDateTimeInfinite));
    }

    [Fact]
    public void What_a_level_books_when_the_program_closes_is_saved()
    {
        using var game = new Launch();
        game.Arrive();
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_GAMEMAN_ONAPPLICATIONQUIT, (_, _) => Configure.instance.OneLevelFailCur = 9);
        game.Restart();
        game.World.Step();
        Assert.Equal(9, Configure.instance.OneLevelFailCur);
    }
}
