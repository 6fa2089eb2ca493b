namespace Zintaro.Tests;

/// <summary>A board of random jewels with one thrower in its lower left corner.</summary>
sealed class ThrowField : IDisposable
{
    public const int Jar = 245, Pufferfish = 246, Shark = 247, Nest = 290;

    const int Side = 7;

    public ThrowField(int id, string settings = "", string targets = "red 9999, lilipad 99", int moves = 30)
    {
        var board = BoardText.Draw(Side, Side, static (c, r) => (c, r) == (0, 0) ? 'T' : '.');
        Play = new Play($"{board}\n\nlegend:\nT {id} {settings}\n\ntargets: {targets}", moves);
        Thrower = (EleCrate)Level.GetMiddleBlockAtLocation(0, 0)!;
    }

    public Play Play { get; }

    public EleCrate Thrower { get; }

    public Level Level => Play.Level;

    public static bool IsThrowing => Turn.Holders.Any(static who => who.StartsWith("thrown") || who is "magic jar" or "pufferfish" or "shark" or "nest");

    public static int InTheAir => Turn.Holders.Count(static who => who.StartsWith("thrown"));

    public List<Qv_Jewel> Pieces =>
        [.. Enumerable.Range(0, Level.Columns * Level.Rows).Select(i => Level.GetJewel(i % Level.Columns, i / Level.Columns, skipIceCover: false)).OfType<Qv_Jewel>()];

    /// <summary>Keeps pieces from falling and matching, so that what lands stays where it is.</summary>
    public static TurnHold Freeze() => Turn.Hold(nameof(Freeze), Holding.Pieces);

    public void Wait(float seconds) => Play.World.RunUntil(static () => false, seconds);

    /// <summary>Hits the thrower as a match beside it does, and lets some time pass.</summary>
    public void Hit(float wait = 0)
    {
        Thrower.OnHit(new HitArgs { neighborHit = true, jewel = Level.GetJewel(2, 0) });
        if (wait > 0)
            Wait(wait);
    }

    /// <summary>Gives the thrower the last hit that it needs.</summary>
    public void Trigger()
    {
        Thrower.HitLives = 1;
        Thrower.OnHit(new HitArgs { mortalStrikeIndex = 1 });
    }

    /// <summary>Waits for the end of all throws, which leave no mark.</summary>
    public void Land()
    {
        Assert.True(Play.World.RunUntil(static () => !IsThrowing, 4), Play.Loop.WhyNotStill());
        Assert.False(LevelEventProcess.IsEjecting());
    }

    public void Dispose() => Play.Dispose();
}
