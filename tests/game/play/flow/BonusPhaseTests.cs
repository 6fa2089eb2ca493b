namespace Zintaro.Tests;

/// <summary>What a won level still shows, and what it is worth.</summary>
public class BonusPhaseTests
{
    const string Board = """
        b g y g b g
        g b p y g y
        y g b p y p
        p b g y b g
        g y b g p b
        b g y b g y
        """;

    [Fact]
    public void Each_move_that_is_left_becomes_a_line_blaster_and_all_go_off()
    {
        using var play = new Play(Board, moves: 3);
        play.MeetTargets();
        Assert.True(play.World.RunUntil(static () => QvMapData.Instance.score >= 1500, 10));
        Assert.Equal((0, 3, 0), (QvMapData.Instance.moveCount, play.Level.MovesLeft, play.Loop.UseStepNum));
        var lines = Pieces(play, powerUpType.LINE);
        Assert.Equal(1500, QvMapData.Instance.score);
        Assert.Equal(2, lines.Select(line => line.Horizontal).Distinct().Count());
        Assert.False(PlayNewSceneObjs.instance!.quickEnd!.Active);

        play.Settle();
        Assert.Equal(levelResult.suc, play.Result);
        Assert.True(QvMapData.Instance.score > 1500);
        Assert.Empty(Turn.Holders);
    }

    [Theory]
    [InlineData(5.9f, 3)]
    [InlineData(0.9f, 0)]
    public void Two_seconds_that_are_left_become_a_bomb(float seconds, int bombs)
    {
        using var play = new Play(Board, moves: 1);
        play.MeetTargets();
        Assert.True(play.World.RunUntil(() => PlayNewSceneObjs.instance!.LevelClearedMessageObj!.Active, 5));
        HeaderMoves.current!.SetMoves(0);
        play.Level.TimeLimit = 60;
        PlayNewSceneObjs.instance!.HeaderTimerObj!.Active = true;
        play.World.Step();
        HeaderTimer.current!.SetTime(seconds);
        var beforeBlasts = 0;
        while (play.Loop.GameMode == GameModes.LevelCleared && play.Result is null)
        {
            beforeBlasts = QvMapData.Instance.score;
            play.World.Step();
        }

        Assert.Equal(bombs * 100, beforeBlasts);
    }

    [Fact]
    public void More_moves_than_jewels_are_all_given_away()
    {
        using var play = new Play("r r g r\ng y b p\ny b p g", moves: 30);
        play.Win();
        Assert.Equal(0, QvMapData.Instance.moveCount);
        Assert.InRange(QvMapData.Instance.score, 30 * 500, int.MaxValue);
    }

    /// <summary>As a match does that is still being played out when the others have gone off.</summary>
    [Fact]
    public void What_becomes_special_at_the_very_last_goes_off_too()
    {
        using var play = new Play(Board, moves: 1);
        play.MeetTargets();
        Assert.True(play.World.RunUntil(() => play.Loop.GameMode == GameModes.ShowTime, 10));
        using (Turn.Hold("match"))
        {
            Assert.True(play.World.RunUntil(() => play.Loop.GameMode == GameModes.LevelCleared, 10));
            play.Level.GetRandomNonePowerUpJewel()!.SetPowerUp(powerUpType.BOMB);
        }

        play.Settle();
        Assert.Empty(Pieces(play, powerUpType.BOMB));
    }

    [Fact]
    public void A_touch_anywhere_is_the_quick_end_and_pays_once()
    {
        using var play = new Play(Board, moves: 20, prepare: () => QvGameData.CurrentLevel = 6);
        play.MeetTargets();
        Assert.True(play.World.RunUntil(() => QvMapData.Instance.moveCount == 15, 10));
        play.World.Input.MovePointer(play.World.Drawing.Screen / 2);
        play.World.Input.PressPointer();
        play.World.Step();
        Assert.True(play.Loop.IsQuickEnd);

        var paid = QvMapData.Instance.score;
        play.Loop.QuickEndFun();
        Assert.Equal(paid, QvMapData.Instance.score);
        Assert.True(play.World.RunUntil(() => play.Result == levelResult.suc, 2));
        Assert.InRange(QvMapData.Instance.score, 20 * 500 + 100, 20 * 500 + 990);
    }

    [Fact]
    public void What_rises_for_a_mission_leaves_with_the_board()
    {
        using var play = new Play(Board);
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SHOW_COLLECTMISSION_EFFECT, 2, 3, 1);
        var (item, camera) = (play.World.Scenes.FindAny<CollectGetCtrl>()!, PlayNewSceneObjs.instance!.GameCamera!);
        var start = camera.Position.X;
        play.Loop.SlideOut();
        Assert.True(play.World.RunUntil(() => camera.Position.X > start + 4, 1));
        Assert.InRange(item.Position.X, 1, 3);
    }

    [Fact]
    public void A_level_with_a_target_score_is_not_won_below_it()
    {
        using var play = new Play(Board);
        play.Level.TargetScore = 100;
        play.MeetTargets();
        play.Settle();
        Assert.Equal(GameModes.Play, play.Loop.GameMode);
        HeaderScore.current!.AddScoreEnd(100);
        play.Win();
    }

    static List<Qv_Jewel> Pieces(Play play, powerUpType kind) => play.Loop.poolManager.GetJewels().FindAll(jewel => jewel.IsActive && jewel.PowerUp == kind);
}
