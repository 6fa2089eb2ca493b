namespace Zintaro.Tests;

/// <summary>What each way to hit takes from each kind, and what its target counts. The numbers stand with the kinds, in <see cref="Specimen.Takes"/>.</summary>
public class HitTable
{
    /// <summary>The obstacle stands on the cell in the middle. M is of the colour that is tried, X is the piece that hits.</summary>
    const string Board = """
        b p y g b p y g b
        y g b p y g b p y
        b p y g b p y g b
        y g b M y g b p y
        b M M X b p y g b
        y g b p y g b p y
        b p y g b p y g b
        y g b p y g b p y
        b p y g b p y g b
        """;

    const int Middle = 4, Wanted = 99;
    const float LongestHit = 4;

    static readonly (int Match, int Piece, Action<Play> Hit)[] Hits =
    [
        (Match: 10, Piece: 11, Match),
        (Match: 15, Piece: 11, Match),
        (Match: 10, Piece: 31, SetOff),
        (Match: 10, Piece: 51, SetOff),
        (Match: 10, Piece: 11, Missile),
        (Match: 10, Piece: 11, play => play.Use(BoosterNames.Hammer, Middle, Middle)),
        (Match: 10, Piece: 11, play => play.Loop.OnHit(new CellHit(Middle, Middle) { powerup = powerUpType.CHANGE_COLOR, mortalStrikeIndex = 1 })),
    ];

    public static TheoryData<string> Kinds => [.. Family.Kinds.Where(kind => kind.Takes.Length > 0).Select(kind => kind.Name)];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Two_matches_line_bomb_missile_hammer_and_strike_take(string name)
    {
        var kind = Family.Kind(name);
        Assert.Equal(kind.Takes, string.Join(' ', Hits.Select(way => Try(kind, way.Match, way.Piece, way.Hit))));
    }

    /// <summary>A lesson lets the player swap, and use the hammer on the cell that it names. A switch is the one kind that rests until it has ended.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void In_a_lesson_they_take_the_same(string name)
    {
        var kind = Family.Kind(name);
        var takes = name == "torch switch" ? "0 0 0 0 0 0 0" : kind.Takes;
        Assert.Equal(takes, string.Join(' ', Hits.Select(way => Try(kind, way.Match, way.Piece, way.Hit, GameModes.Hint))));
    }

    static string Try(Specimen kind, int match, int piece, Action<Play> hit, GameModes mode = GameModes.Play)
    {
        var targets = kind.Target is var (type, _) ? $"\n\ntargets: {type} {Wanted}" : "";
        using var play = new Play($"{Board}\n\nlegend:\nM {match}\nX {piece}{targets}", change: level =>
        {
            new Stamp(kind.Variants[0]).Put(level, Middle - kind.Aim.x, Middle - kind.Aim.y);
            level.CheckTarget();
        });
        var target = play.Level.targetInfoDict.GetAt(0).Value;
        var (left, missing) = (kind.LeftAt(play.Level, Middle, Middle), target.GetLastNum());

        // Nothing falls and nothing acts after the move, so that only this one hit counts.
        Turn.Hold("the table", Holding.Pieces);
        play.Loop.GameMode = mode;
        QvMapDataDelegate.Instance.GetLightingHintCoordinateHander = () => [Middle, Middle];
        hit(play);
        play.World.Run(LongestHit);
        var (taken, counted) = (left - kind.LeftAt(play.Level, Middle, Middle), kind.Target is null ? 0 : missing - target.GetLastNum());
        return counted == 0 ? $"{taken}" : $"{taken}{counted:+0;-0}";
    }

    static void Match(Play play) => Assert.True(play.Loop.Swipe(play.Level.GetJewel(Middle - 1, Middle + 1)!, Actions.Down));

    static void SetOff(Play play) => play.Level.GetJewel(Middle - 1, Middle)!.OnHit(new JewelHit { isEffectHit = true });

    static void Missile(Play play)
    {
        var missile = QvGameEffect.AddMissile("green", Vector3.Zero);
        Component? boss = BossHandle.Instance.GetBoss();
        if ((boss ?? play.Level.GetBlockAtLocation(Middle, Middle) ?? (Component?)play.Level.GetJewel(Middle, Middle)) is { } target)
            GameManagerSplit.current!.DisplayMissileFlyEffect(missile, target.Object, null, false);
        else
            GameManagerSplit.current!.ShowShootingEffectToLocation(missile, new Vector3(Middle, Middle, 0), null, false);
    }
}
