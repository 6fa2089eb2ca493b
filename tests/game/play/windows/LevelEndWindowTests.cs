using static Zintaro.Tests.LevelScreen;

namespace Zintaro.Tests;

public class LevelEndWindowTests
{
    [Theory]
    [InlineData(1, GameScenes.Play)]
    [InlineData(2, GameScenes.FirstChapter)]
    public void A_win_shows_stars_score_and_badge_and_leads_on(int level, string scene)
    {
        using var play = Newest(level);
        var loop = play.Loop;
        var end = play.WinToWindow();
        Assert.DoesNotContain(end.Stars, star => star.IsActive);
        play.World.Run(5);
        Assert.Equal(Data.GetLevelStar(level), end.Stars.Count(star => star.IsActive));
        Assert.Equal($"{Data.GetLevelScore(level)}", end.LevelNumber.Text.Replace(" ", ""));
        Assert.Equal(($"Level {level}", true), (end.LevelNumberText2.Text, end.NewRecord.IsActive));

        play.Press("IDS_LEVELEND_CONTINUE");
        end.LevelEndWindowClickMap();
        Assert.Equal(scene, play.NextScene(loop));
        Assert.Single(play.Lines, line => line.Text.StartsWith($"report level {level}"));
        Assert.Equal(scene == GameScenes.Play ? level + 1 : null, GameManager.current.Alive()?.level.LevelNumber);
    }

    [Fact]
    public void A_loss_shows_and_reports_what_was_missing_and_the_back_key_leads_to_the_map()
    {
        using var play = Newest();
        var (loop, targets) = (play.Loop, play.Level.targetInfoDict.Values.ToList());
        targets[0].currentNum = 1;
        foreach (var other in targets.Skip(1))
            other.currentNum = other.targetNum;
        var end = play.Lose();
        var amount = targets[0].Amount;
        Assert.Equal($"{amount - 1}/{amount}", Assert.Single(end.fruitCounters, counter => counter.Object.IsActive).TargetNumber.Text);
        Assert.Equal(("Loser", "0", "1", "0"), (loop.UserLevelEnd.type, loop.UserLevelEnd.step, loop.UserLevelEnd.star, loop.UserLevelEnd.target2));
        Assert.Equal((1, 1, false), (QvGameData.GetLevelFaildCount(), SessionManager.current.LastLevelLoses, Data.dataAnalyze.inLevel));

        play.PressBack();
        Assert.StartsWith(GameScenes.Map, play.NextScene(loop));
    }

    [Fact]
    public void The_board_stays_away_when_the_window_changes_its_shape()
    {
        using var play = Newest();
        play.Lose();
        foreach (var shape in new Vector2[] { new(720, 960), new(1080, 2160) })
        {
            play.World.Drawing.Screen = shape;
            play.World.Step();
            Assert.True(PlayNewSceneObjs.instance!.GameCamera!.Seen.Left > play.Level.Columns - 0.5f);
        }
    }

    [Fact]
    public void A_high_board_leaves_a_wide_window_with_its_frame()
    {
        const int level = 312;
        const float frame = 0.25f;
        using var play = Newest(level);
        play.World.Drawing.Screen = new Vector2(1080, 1440);
        play.World.Step();
        play.Lose();
        Assert.True(PlayNewSceneObjs.instance!.GameCamera!.Seen.Left > play.Level.Columns - 0.5f + frame);
    }

    [Fact]
    public void Another_try_needs_a_life()
    {
        using (var play = Newest())
        {
            var end = play.Lose();
            play.Click(end.retryBtn);
            end.OpenObjectivesNew();
            play.World.Run(1);
            Assert.Single(play.World.Scenes.FindAll<ObjectivesNewControl>());
            Assert.True(end.IsDestroyed);
        }

        using (var play = Newest())
        {
            var (loop, end) = (play.Loop, play.Lose());
            Data.ItemsUpdate(propsType.pointLife, OutputType.none, -Configure.instance.life);
            play.Click(end.retryBtn);
            Assert.StartsWith(GameScenes.Map, play.NextScene(loop));
            play.Await<ShopLifeControl>();
        }
    }

    [Fact]
    public void After_the_win_of_the_newest_level_the_next_is_presented()
    {
        using var play = Newest();
        play.WinToWindow().OpenObjectivesNew();
        Assert.Equal($"Level {Late + 1}", play.Await<ObjectivesNewControl>()._LevelNumberText.Text);
    }

    [Fact]
    public void A_jump_costs_one_item_and_opens_the_next_level()
    {
        using var play = Newest(prepare: static () => TripleGameData.Instance.SetPropsCount(propsType.jumpLevel, 2));
        var (loop, end) = (play.Loop, play.Lose());
        Assert.False(end.retryBtn.Active);
        play.Click(end.jumpLevelBtn);
        Assert.Equal($"Skip level {Late}?", play.Await<ErrorShowControl>().msgText.Text);
        play.Press("IDS_MSGBOX_OK");
        end.JumpLevel();
        Assert.Equal((1, Late + 1, Late, 0), (Held(propsType.jumpLevel), Data.openedLevel, PrefsWrap.GetInt(Configure.completed_level), Data.GetLevelStar(Late)));
        Assert.StartsWith(GameScenes.Map, play.NextScene(loop));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_level_can_be_jumped_only_until_it_is_passed(bool isPassed)
    {
        const int last = 1520;
        using var play = Newest(last, prepare: static () => TripleGameData.Instance.SetPropsCount(propsType.jumpLevel, 1));
        Data.completedLevel = isPassed ? last : last - 1;
        var end = play.Lose();
        Assert.Equal((!isPassed, isPassed), (end.jumpLevelBtn.Active, end.retryBtn.Active));
        end.JumpLevel();
        Assert.Equal((isPassed ? 1 : 0, last, last), (Held(propsType.jumpLevel), Data.openedLevel, Data.completedLevel));
    }

    [Fact]
    public void No_jump_is_offered_over_a_newest_level_that_was_passed()
    {
        using var play = Newest(prepare: static () => TripleGameData.Instance.SetPropsCount(propsType.jumpLevel, 1));
        Data.completedLevel = Late;
        var end = play.Lose();
        Assert.Equal((false, true), (end.jumpLevelBtn.Active, end.retryBtn.Active));
    }

    [Fact]
    public void After_a_rewarded_interstitial_the_window_waits_for_its_end()
    {
        using var play = Newest();
        var (loop, end) = (play.Loop, play.Lose());
        end.interstitialsType = GameFunc.interstitialsType.video;
        end.LevelEndWindowClickMap();
        play.World.Run(3);
        Assert.Equal((false, false), (loop.IsDestroyed, end.FaildPic.Active));
        EventSystem.Instance.PushEvent(EventNames.EVENT_INTERSTITIAL_VIDEO_CLOSE);
        Assert.StartsWith(GameScenes.Map, play.NextScene(loop));
    }

    [Theory]
    [InlineData(503)]
    [InlineData(40)]
    public void Flying_coins_end_on_the_balance(int balance)
    {
        using var play = Newest(coins: 100);
        var end = play.Lose();
        Data.SavePlayerCoin(balance, updateUI: false);
        end.ShowGoldFlyEffect(default);
        play.World.Run(2.5);
        Assert.Equal("100", end.GoldText.Text);
        play.World.Run(1.5);
        Assert.Equal($"{balance}", end.GoldText.Text);
    }
}
