namespace Zintaro.Tests;

/// <summary>What happens while the player does nothing.</summary>
public class HintTests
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
    public void Moves_are_shown_twice_each_until_the_player_moves()
    {
        using var play = new Play(Board);
        var shown = new List<Match>();
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_HINTHAND_SHOWHINT, (_, move) => shown.Add((Match)move!));
        play.World.Run(2.9);
        Assert.Empty(shown);
        Assert.True(play.World.RunUntil(() => shown.Count > 0, 0.2));

        var moves = play.Loop.TempHintList;
        Assert.True(play.World.RunUntil(() => shown.Count > moves.Count * 2, moves.Count * 6 + 1));
        Assert.True(moves.Count > 1);
        Assert.Equal([.. moves.SelectMany(move => new[] { move, move }), moves[0]], shown);
        Assert.Equal(moves.OrderByDescending(move => move.priority), moves);

        Assert.True(play.Swap(shown[0].jewels![0]!, shown[0].jewels![1]!));
        Assert.Empty(play.Loop.TempHintList);
    }

    [Fact]
    public void Moves_that_need_a_piece_behind_a_boss_are_shown_last()
    {
        using var play = new Play(Board);
        var (first, moves) = (play.Level.GetHintList()[0], play.Level.GetHintList().Count);
        var piece = first.Pieces[^1]!;
        play.Level.levData.beCover[piece.column, piece.row] = true;
        play.Loop.ShowHint();
        var hidden = play.Loop.TempHintList.ConvertAll(static move => move.Pieces.ToArray().Any(static piece => piece!.IsHidden));
        Assert.Equal((moves, false, true), (hidden.Count, hidden[0], hidden[^1]));
        Assert.Equal(hidden.Order(), hidden);
    }

    [Fact]
    public void The_hint_waits_5_seconds_after_the_first_level()
    {
        using var play = new Play(Board, prepare: static () => TripleEngineData.instance.SaveOpendedLevel(2));
        var isShown = false;
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_HINTHAND_SHOWHINT, (_, _) => isShown = true);
        play.World.Run(4.9);
        Assert.False(isShown);
        Assert.True(play.World.RunUntil(() => isShown, 0.2));
    }

    [Fact]
    public void A_board_that_falls_shows_its_hint_when_it_rests()
    {
        using var play = new Play(Board);
        var landed = new List<bool>();
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_HINTHAND_SHOWHINT, (_, _) => landed.Add(play.Loop.IsLanded));
        play.Loop.Swipe(play.Level.GetJewel(0, 4)!, Actions.Right);
        play.Loop.ShowHintIn();
        play.World.RunUntil(() => landed.Count > 0, 10);
        Assert.Equal([true], landed);
    }

    [Fact]
    public void The_loop_plays_a_level_by_itself_and_always_alike()
    {
        Assert.Equal(Finish(sparks: 1), Finish(sparks: 2));

        // What is only seen has random numbers of its own, and there is more of it with a window.
        static string Finish(int sparks)
        {
            using var play = new Play(Board, moves: 6);
            play.World.Sparkle.Reseed(sparks);
            play.Loop.testMode = true;
            play.Loop.SetTestModeHintDelay();
            Assert.True(play.World.RunUntil(() => play.Result is not null, 120), play.Loop.WhyNotStill());
            Assert.Equal((0, 6), (QvMapData.Instance.moveCount, play.Loop.UseStepNum));
            return play.Board;
        }
    }

    [Fact]
    public void The_tester_may_name_any_two_jewels()
    {
        using var play = new Play(Board);
        play.Loop.AutoOperationSwip(0, 4, 0, 4);
        Assert.Equal(30, QvMapData.Instance.moveCount);
        play.Loop.AutoOperationSwip(0, 4, 1, 4);
        play.World.Run(1);
        Assert.Equal(29, QvMapData.Instance.moveCount);
        play.Settle();

        var lines = new List<string>();
        play.World.Log.Written += line => lines.Add(line.Text);
        play.Level.GetJewel(3, 0)!.DestroySelf();
        var jewel = play.Level.GetJewel(2, 0);
        play.Loop.AutoOperationSwip(2, 0, 3, 0);
        Assert.Equal(jewel, play.Level.GetJewel(2, 0));
        Assert.Contains(lines, line => line.Contains("<color=red>Move failed:2,0 => 3,0</color>"));
    }
}
