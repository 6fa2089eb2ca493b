namespace Zintaro.Tests;

/// <summary>A board on which nothing falls, so that what a flight has hit can be seen.</summary>
sealed class FlightField : IDisposable
{
    const string Board = """
        r g b r g b r
        g b r g b r g
        b r g b r g b
        r g b r g b r
        g b r g b r g
        b r g b r g b
        r g b r g b r
        """;

    public FlightField() => QvMapData.Instance.allowMove = false;

    public Play Play { get; } = new(Board);

    public World World => Play.World;

    public GameManagerSplit Controller => GameManagerSplit.current!;

    /// <summary>The cells whose jewel is gone as x, the others as dots.</summary>
    public string Holes => BoardText.Draw(7, 7, (c, r) => Play.Level.GetJewel(c, r) is { isdestroyed: false } ? '.' : 'x');

    public Qv_Jewel Jewel(int col, int row) => Play.Level.GetJewel(col, row)!;

    public MissileEffectMove Missile(float x = 0, float y = 0) => QvGameEffect.AddMissile("red", new Vector3(x, y, 0))!.Get<MissileEffectMove>()!;

    /// <summary>A missile on its way to an object.</summary>
    public MissileEffectMove Fire(Component target, Missileinfo? carried = null, float x = 0, float y = 0)
    {
        var missile = Missile(x, y);
        Controller.DisplayMissileFlyEffect(missile.Object, target.Object, carried, false);
        return missile;
    }

    /// <summary>Puts an obstacle in the place of a jewel.</summary>
    public T Put<T>(int col, int row) where T : Block, new()
    {
        Jewel(col, row).DestroySelf();
        var block = new SceneObject("obstacle") { Position = new Vector3(col, row, 0) }.Add<T>();
        block.SetLocation(col, row);
        Play.Level.SetBlockLocation(block, col, row);
        return block;
    }

    /// <summary>Where an effect is seen now.</summary>
    public List<SceneObject> Shown(string key) =>
        [.. World.Scenes.FindAll<ClipPlayer>().Select(player => player.Object).Where(effect => effect.IsActive && effect.Template == World.Templates.Find(key))];

    /// <summary>Runs until every flight has let go of the turn, and answers the seconds.</summary>
    public double Land()
    {
        var began = World.Clock.Now;
        Assert.True(World.RunUntil(() => !Turn.IsHeld, 7), Play.Loop.WhyNotStill());
        return World.Clock.Now - began;
    }

    public void Dispose() => Play.Dispose();
}
