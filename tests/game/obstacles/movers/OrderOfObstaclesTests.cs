namespace Zintaro.Tests;

/// <summary>All that acts after a move, on one board.</summary>
public class OrderOfObstaclesTests
{
    /// <summary>The move in the top row reaches nothing else. Snail and squirrel bounce off jars, so that no cascade follows, wherever the boss goes.</summary>
    const string Board = """
        r r g r y b p b b
        g y b p g y g p y
        y b p g y p b y g
        p g y b p g y b p
        b p g y b o p g o
        g o b p o y g o y
        o y o g y p o b p
        y b p o b g y p g
        p g y b p o b g o
        """;

    const string Obstacles = """
        230 line=1>> | 240 at=1,0 | 231 at=2,0 | 232 line=5>> at=0,1 | 240 at=1,1 | 233 at=2,1 | 249 MOLE_INP=100 MOLE_OUTP=100 at=4,0 | 286 at=5,0
        | 1504 at=6,0 | 1504 at=7,0 | 1504 at=8,0 | 240 at=6,0 | 295 at=6,2 | 310 at=2,4
        """;

    readonly List<(string Who, double When)> _acts = [];

    /// <summary>When the last jewel of the move came to rest.</summary>
    double _landed;

    [Fact]
    public void After_a_move_each_acts_once_in_its_order_and_the_board_is_back_within_two_seconds()
    {
        using var play = Begin();
        play.MoveFarAway();
        Watch(play);
        Assert.Equal("boss snail, squirrel, mole bag belt, tank", Order());
        Assert.InRange(play.World.Clock.Now - _landed, 1, 2);
    }

    [Fact]
    public void After_a_booster_only_snail_and_squirrel_act()
    {
        using var play = Begin();
        play.Use(BoosterNames.Hammer, 8, 8);
        Watch(play);
        Assert.Equal("snail, squirrel", Order());
    }

    [Fact]
    public void A_match_that_the_boss_has_walked_over_still_leaves_its_special()
    {
        using var play = Begin();
        var chosen = play.Level.GetJewel(2, 4, skipIceCover: false)!;
        play.Loop.OnHit(new CellHit(2, 4) { jewel = chosen, IsSetPowerUp = powerUpType.BOMB });
        Assert.Equal((true, powerUpType.BOMB), (play.Level.IsBeCover(2, 4), play.Level.GetJewel(2, 4, skipIceCover: false)?.PowerUp));
    }

    static Play Begin() => new(Board, change: level => new Stamp(Obstacles).Put(level, 0, 0));

    string Order() => string.Join(", ", _acts.GroupBy(act => act.When, (_, together) => string.Join(' ', together.Select(act => act.Who))));

    /// <summary>Gives snail and squirrel a step each, and notes who begins to act in which step.</summary>
    void Watch(Play play)
    {
        var (obstacles, snail, squirrel) = (EleManager.Instance, play.Mover(0, 0), play.Mover(0, 1));
        (string Who, Func<object> State)[] watched =
        [
            ("boss", () => Turn.Holders.Contains("boss walks")),
            ("snail", () => snail.busing),
            ("squirrel", () => squirrel.busing),
            ("mole", () => obstacles.moleList[0].inHole),
            ("bag", () => obstacles.catBackpack[0].canBeHit),
            ("belt", () => play.Loop.conveyoringCount > 0),
            ("tank", () => obstacles.fishTankList[0].curColor),
        ];
        string[] lasting = ["boss", "snail", "squirrel", "belt"];
        var states = Array.ConvertAll(watched, it => it.State());
        play.Earn(snail);
        play.Earn(squirrel);
        Assert.True(play.World.RunUntil(() =>
        {
            if (_acts.Count == 0 && !play.Loop.poolManager.AllJewelsLanded())
                _landed = play.World.Clock.Now;
            foreach (var (i, (who, state)) in watched.Index())
            {
                if (!state().Equals(states[i]) && !(lasting.Contains(who) && state() is false))
                    _acts.Add((who, play.World.Clock.Now));
                states[i] = state();
            }

            return play.IsWaiting;
        }, 10), play.Loop.WhyNotStill());
    }
}
