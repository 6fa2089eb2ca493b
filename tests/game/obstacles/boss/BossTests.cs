namespace Zintaro.Tests;

public class BossTests
{
    /// <summary>The red jewel in 5,6 goes down into a row of reds.</summary>
    const string Board = """
        b p y g b r y
        y g b p r y r
        b p y g b p y
        y g b p y g b
        b p y g b p y
        y g b p y g b
        b p y g b p y
        """;

    [Fact]
    public void Each_of_its_nine_cells_reaches_it_and_no_other()
    {
        using var play = Start();
        Assert.Equal(
            ".......\n.......\n.......\n.###...\n.###...\n.###...\n.......",
            BoardText.Draw(7, 7, (c, r) => BossHandle.Instance.GetBossAtLocation(c, r).Count > 0 ? '#' : '.').Replace(" ", ""));
    }

    [Fact]
    public void Hits_within_the_window_count_once_and_a_jewel_counts_beside_them()
    {
        using var play = Start();
        foreach (var powerUp in new[] { powerUpType.LINE, powerUpType.BOMB, powerUpType.WIND_MILL })
        {
            play.Loop.OnHit(new CellHit(1, 1) { powerup = powerUp });
            play.World.Run(0.05f);
        }

        Boss.OnHit(jewelColor.red);
        Assert.Equal(59, Boss.curLife);
        play.World.Run(0.15f);
        Assert.Equal(56, Boss.curLife);
        play.Loop.OnHit(new CellHit(3, 3) { powerup = powerUpType.MISSILE });
        play.World.Run(0.3f);
        play.Loop.OnHit(new CellHit(3, 3) { powerup = powerUpType.NONE });
        play.World.Run(0.3f);
        Assert.Equal(53, Boss.curLife);
        Assert.Equal("53/60", Header.current!.lifeBar!.Get<BossLifeBarCtrl>()!.num.Text);
    }

    [Theory]
    [InlineData(3, 3, 1, 1, "1,1")]
    [InlineData(4, 4, 1, 1, "1,1")]
    [InlineData(4, 4, 2, 2, "1,1")]
    [InlineData(6, 3, 1, 1, "2,1 3,1")]
    [InlineData(5, 5, 1, 2, "1,1 2,1 2,2")]
    public void It_draws_another_place_off_the_last_column_and_row_or_stays(int width, int height, int c, int r, string places)
    {
        using var play = Start(anchors: [(c, r)]);
        var drawn = Enumerable.Range(0, 60).Select(_ => Boss.GetDestination(width, height)).Select(place => $"{place.x},{place.y}");
        Assert.Equal(places, string.Join(' ', drawn.Distinct().Order()));
    }

    [Fact]
    public void It_walks_once_for_a_move_and_not_after_a_hammer()
    {
        using var play = Start();
        play.Use(BoosterNames.Hammer, 6, 6);
        Settle(play);
        Assert.Equal((2, 2), (Boss.col, Boss.row));
        var places = new List<(int, int)>();
        EventSystem.Instance.RegisterEventHandle([EventNames.EVENT_AUDIO_PLAY_BY_KEY], (_, key) =>
        {
            if (key is "BossMoveSound")
                places.Add((Boss.col, Boss.row));
        });
        Assert.True(play.MakeAnyMove());
        Assert.Single(places);
        Assert.NotEqual((2, 2), (Boss.col, Boss.row));
        new StillBoard(play).Check();
    }

    [Fact]
    public void The_last_move_kills_it_and_wins()
    {
        using var play = Start(moves: 1);
        Boss.curLife = 2;
        Assert.True(play.Swap(5, 6, Actions.Down));
        Assert.Equal((0, levelResult.suc), (Boss.curLife, play.Result));
    }

    [Theory]
    [InlineData("red 999")]
    [InlineData("Boss 1, red 999")]
    [InlineData("Boss 2")]
    public void One_that_walks_over_another_or_dies_leaves_that_one_its_cells(string targets)
    {
        using var play = Start(targets, anchors: [(1, 1), (4, 2)]);
        var (still, other) = (new StillBoard(play), BossHandle.Instance.bossList[1]);
        Boss.Move(new QvVector2Int(3, 2));
        Settle(play);
        still.Check();

        Boss.Move(new QvVector2Int(4, 3));
        Boss.BeDamage(999);
        play.World.Run(0.9f);
        Assert.True(play.Level.IsBeCover(4, 4));
        Settle(play);
        Assert.False(Boss.Alive()?.Object.Active ?? false);
        still.Check();

        other.BeDamage(999);
        Settle(play);
        play.World.Run(0.5f);
        Assert.False(other.Alive()?.Object.Active ?? false);
        Assert.Equal(targets == "Boss 2", play.Result == levelResult.suc);
    }

    [Fact]
    public void A_quit_while_it_dies_leaves_the_next_level_clean()
    {
        using var play = Start();
        Boss.BeDamage(999);
        play.World.Run(0.95f);
        play.OpenAgain();
        new StillBoard(play).Check();
        Assert.Equal(60, Assert.Single(BossHandle.Instance.bossList).curLife);
    }

    [Fact]
    public void The_level_check_refuses_it_on_several_screens()
    {
        using var test = new TestWorld();
        ItemConfigsLoader.Install();
        var level = BoardText.Read($"{Board}\n{Board}\n\nscreens: 0-6 7-13");
        new Stamp("310").Put(level, 2, 2);
        Assert.Contains("out of sight", Assert.Single(LevelCheck.ElementFaults(level)));
    }

    static EleBoss Boss => BossHandle.Instance.bossList[0];

    static Play Start(string targets = "Boss 1", int moves = 30, (int C, int R)[]? anchors = null) => new($"{Board}\n\ntargets: {targets}", moves, change: level =>
    {
        foreach (var (c, r) in anchors ?? [(2, 2)])
            new Stamp("310").Put(level, c, r);
    });

    static void Settle(Play play)
    {
        Assert.True(play.World.RunUntil(static () => !Turn.IsHeld, 20));
        play.World.Step();
        play.Settle();
    }
}
