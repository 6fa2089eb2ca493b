namespace Zintaro.Tests;

public class StoredValueTests
{
    [Theory]
    [InlineData(999_999, 999_999)]
    [InlineData(1_000_000, 1_000_000)]
    [InlineData(1_000_001, 999_999)]
    [InlineData(-20, -20)]
    public void Coins_end_at_a_million(int coins, int stored)
    {
        using var player = new Player();
        Player.Data.SavePlayerCoin(coins, true);
        Assert.Equal(stored, Player.Data.playerCoin);
        Assert.Equal(stored, PrefsWrap.GetInt("player_coin"));
    }

    [Fact]
    public void The_last_change_survives_a_crash()
    {
        using var player = new Player();
        var changes = new (Action Change, Func<object> Value)[]
        {
            (() => Player.Data.SaveFirstPay(), () => Player.Data.firstPay),
            (() => Player.Data.SaveRemoveAd(), () => Player.Data.removeAd),
            (() => Player.Data.SaveFirstLoading(1), () => Player.Data.firstLoading),
            (() => Player.Data.SavePlayerCoin(250, false), () => Player.Data.playerCoin),
            (() => Player.Data.SaveOpendedLevel(12), () => Player.Data.openedLevel),
            (() => Player.Data.SaveHammer(2), () => Player.Data.GetHammer()),
            (() => Player.Data.SaveCrossBreaker(3), () => Player.Data.GetCrossBreaker()),
            (() => Player.Data.SaveReset(4), () => Player.Data.GetReset()),
            (() => Player.Data.SaveOvenBreaker(5), () => Player.Data.GetOvenBreaker()),
            (() => Player.Data.SaveBeginOne(6), () => Player.Data.GetBeginChooseOne()),
            (() => Player.Data.SaveBeginTwo(7), () => Player.Data.GetBeginChooseTwo()),
            (() => Player.Data.SaveBeginThree(8), () => Player.Data.GetBeginChooseThree()),
            (() => Player.Data.SaveStartAwardId(9), () => Player.Data.startAwardId),
            (() => Player.Data.SaveActivityIds("3:5:8"), () => Player.Data.activityIds),
            (() => Player.Data.AdForItemGloveCount++, () => Player.Data.AdForItemGloveCount),
            (() => Player.Data.SaveLevelStatistics(5, 4200, 2, true), () => Player.Data.GetLevelStar(5)),
            (() => Player.Data.SaveLevelAwardStatistics(7), () => Player.Data.GetLevelAwardStatistics(7)),
            (() => Player.Boosters.SetPropsCount(GameEnum.propsType.hitOne, 4), () => Player.Boosters.GetProp(GameEnum.propsType.hitOne)!.count),
            (() => ActivityData.Instance.winningStreakData.AddWinningStreak(), () => PrefsWrap.GetInt("winning_streak")),
        };
        foreach (var (change, value) in changes)
        {
            var before = value();
            change();
            var after = value();
            Assert.NotEqual(before, after);
            player.CrashFor(60);
            Assert.Equal(after, value());
        }
    }

    [Fact]
    public void Impossible_values_of_a_damaged_save_stop_nothing()
    {
        using var player = new Player(static store =>
        {
            store.Set(WinningStreakData.WINNING_STREAK_KEY, int.MaxValue);
            store.Set(Configure.stringTimerInfinite, float.NaN);
            store.Set(Configure.goldlife_key, -1);
        });
        var (streak, lives) = (ActivityData.Instance.winningStreakData, Configure.instance);
        streak.AddWinningStreak();
        Assert.Equal(4, streak.GetAwardItems().Count);
        Player.Data.ItemsUpdate(GameEnum.propsType.timeLife, GameEnum.OutputType.ad, 0, time: 30);
        Assert.Equal((1800, 0), (lives.timerInfinite, lives.goldLife));
    }

    [Fact]
    public void A_new_player_may_play_the_first_level()
    {
        using var player = new Player(isNew: true);
        Assert.Equal((1, 0, 0), (Player.Data.openedLevel, Player.Data.completedLevel, Player.Data.playerCoin));
        Assert.Equal(0, Player.Data.GetLevelStar(1));
        Player.Data.SaveOpendedLevel(2);
        PrefsWrap.SetInt(Configure.is_first_login, 1);
        player.LeaveFor(60);
        Assert.Equal(2, Player.Data.openedLevel);
    }

    [Theory]
    [InlineData(12, 10, 9)]
    [InlineData(5, 10, 5)]
    [InlineData(500, 500, 500)]
    [InlineData(500, 499, 498)]
    public void The_completed_level_lies_below_the_opened_one_except_at_the_end(int completed, int opened, int expected)
    {
        using var player = new Player(store => store.Set("completed_level", completed));
        QvMapData.Instance.SetMaxLevel(500);
        Player.Data.SaveOpendedLevel(opened);
        Assert.Equal(expected, Player.Data.completedLevel);
        Assert.Equal(expected, PrefsWrap.GetInt("completed_level"));
    }

    [Fact]
    public void A_new_game_begins_in_memory_and_keeps_the_completed_level()
    {
        using var player = new Player(store =>
        {
            store.Set("opened_level", 30);
            store.Set("completed_level", 29);
            store.Set("props_key_count_glove", 3);
        });
        Player.Data.AdForItemResetCount = 2;
        Player.Data.PrepareGameDataInit();
        Assert.Equal((1, 29, 0), (Player.Data.openedLevel, Player.Data.completedLevel, Player.Data.AdForItemResetCount));
        Assert.Equal(0, Player.Boosters.GetProp(GameEnum.propsType.glove)!.count);
        Assert.Equal((30, 3, 0), (PrefsWrap.GetInt("opened_level"), PrefsWrap.GetInt("props_key_count_glove"), PrefsWrap.GetInt("adforitem_flag_reset")));
    }

    [Fact]
    public void Live_events_store_their_values_by_the_bus()
    {
        using var player = new Player();
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SET_DATA_INT, "tower_floor", 3);
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SET_DATA_STRING, "tower_name", "west");
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SET_DATA_STRING, "only_a_key");
        Errors.Expect(EventNames.EVENT_SET_DATA_STRING);
        player.CrashFor(0);
        Assert.Equal((3, "west"), (PrefsWrap.GetInt("tower_floor"), PrefsWrap.GetString("tower_name")));
    }

    [Fact]
    public void Boosters_are_read_even_when_the_store_was_asked_for_first()
    {
        using var test = new TestWorld();
        test.World.Preferences.Set(Configure.is_first_login, 1);
        test.World.Preferences.Set("props_key_count_reset", 3);
        _ = TripleEngineData.instance;
        TripleGameDataEventReceiver.Instance.Create();
        TripleGameData.Instance.Create();
        Assert.Equal(3, TripleGameData.Instance.GetProp(GameEnum.propsType.reset)!.count);
    }
}
