using Zintaro.UI;
using static Zintaro.Tests.LevelScreen;

namespace Zintaro.Tests;

public class PauseTests
{
    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void Who_gives_up_is_warned_of_a_lost_life_only_where_one_is_lost(int level, bool isWarned)
    {
        using var play = new Play(level, seed: 1);
        play.AskToQuit();
        Assert.Equal(isWarned, play.World.Scenes.FindAny<LifeNotice>() is not null);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Infinite_lives_spare_a_life_only_if_they_came_before_the_level(bool areBefore)
    {
        using var play = Newest(prepare: () => Grant(areBefore ? 30 : 0));
        Grant(30);
        var question = play.AskToQuit();
        Assert.Equal((areBefore, !areBefore), (question.InfiniteLifeObj.IsActive, question.loseLifeTip.IsActive));

        static void Grant(int minutes) => Rewards.Grant(propsType.timeLife, 0, OutputType.ad, minutes);
    }

    [Fact]
    public void The_back_key_closes_one_window_and_keep_playing_both()
    {
        using var play = Newest();
        play.AskToQuit();
        play.World.Run(0.5);
        var dim = play.Open<PauseControl>()!.Get<Popup>()!.m_background!.Get<Image>()!;
        Assert.Equal(0, dim.Alpha);
        play.PressBack();
        play.World.Run(0.5);
        Assert.Null(play.Open<LevelLost_1Control>());
        Assert.Equal(Palette.Dim.A, dim.Alpha);
        Assert.Equal(GameModes.Paused, play.Loop.GameMode);

        play.Press("IDS_PAUSE_GIVE_UP");
        play.Open<PauseControl>()!.GameQuit();
        play.World.Run(0.5);
        play.Press("IDS_COMMON_OUT_WIN_3");
        play.World.Run(0.5);
        Assert.True(PopupManager.Instance.NothingIsShowing());
        Assert.True(play.MakeAnyMove());
    }

    [Fact]
    public void The_testers_panel_takes_neither_clicks_nor_the_back_key()
    {
        using var play = Newest();
        play.World.Files.ReplaceContent("Data/GameConfig.txt", "version=1\nisQa=true"u8.ToArray());
        play.World.Set(new GameConfig());
        foreach (var goOn in (Action[])[() => play.Press("IDS_LEVELEND_CONTINUE"), play.PressBack])
        {
            Header.current!.ShowPauseMenu();
            Assert.True(play.Await<PauseControl>().systempopup!.Child("GM")!.IsActive);
            goOn();
            Assert.Equal(GameModes.Play, play.Loop.GameMode);
            play.World.Run(0.5);
        }
    }

    [Fact]
    public void Targets_that_are_met_during_the_pause_win_the_level_after_it()
    {
        using var play = Newest();
        Header.current!.ShowPauseMenu();
        play.MeetTargets();
        play.World.Run(1);
        Assert.Equal(GameModes.Paused, play.Loop.GameMode);
        play.Open<PauseControl>()!.GameContinue();
        Assert.Equal(GameModes.LevelCleared, play.Loop.GameMode);
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(3, true)]
    public void Giving_up_leads_to_the_map_and_is_logged_near_the_end(int movesLeft, bool isLogged)
    {
        using var play = Newest();
        var (loop, moves) = (play.Loop, play.Level.MaxMoves);
        HeaderMoves.current!.SetMoves(movesLeft);
        var question = play.AskToQuit();
        play.Press("IDS_PAUSE_GIVE_UP");
        question.GameQuit();
        question.Close();
        Assert.StartsWith(GameScenes.Map, play.NextScene(loop));
        Assert.Equal(
            isLogged ? $"关卡\t步数\t使用步数\t分数\t星级\t失败\t重置\t普消\t特效\t\n{Late}\t{moves}\t{moves - 3}\t0\t退出\t0\t0\t0\t0\t\n" : null,
            Files.ReadText(LevelLog.SelfRun.Path));
    }

    [Fact]
    public void A_level_that_is_begun_anew_does_not_go_on_beneath_the_windows()
    {
        using var play = Newest();
        play.AskToQuit();
        play.Press("IDS_LEVELEND_RETRY");
        play.Await<ObjectivesNewControl>();
        play.World.Run(1);
        Assert.Null(play.Open<PauseControl>());
        Assert.Equal(GameModes.Paused, play.Loop.GameMode);
    }

    [Fact]
    public void A_log_that_cannot_be_written_keeps_nobody_in_the_level()
    {
        using var play = Newest();
        Errors.Expect("levelLoopSelf.txt cannot be written");
        Directory.CreateDirectory(LevelLog.SelfRun.Path);
        var loop = play.Loop;
        HeaderMoves.current!.SetMoves(1);
        play.AskToQuit().GameQuit();
        Assert.StartsWith(GameScenes.Map, play.NextScene(loop));
    }
}
