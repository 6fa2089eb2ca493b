namespace Zintaro.Tests;

/// <summary>A board whose lowest row is drawn by the test. Its one match, by <see cref="Match"/>, lies above the first three cells of that row.</summary>
sealed class Meadow(string row, string legend, string targets, int moves = 30, Action<N_LevelConfig>? change = null) : IDisposable
{
    const string Jewels = """
        b p y g b p y
        y g b p y g b
        b p y g b p y
        y g r p y g b
        r r y g b p y
        """;

    public Play Play { get; } = new($"{Jewels}\n{row}\n\nlegend:\n{legend.Replace(", ", "\n")}\n\ntargets: {targets}", moves, change: change);

    public World World => Play.World;

    public T At<T>(int column) where T : Block => (T)Play.Level.GetMiddleBlockAtLocation(column, 0)!;

    public int Missing(TargetType target) => Play.Level.targetInfoDict[target].GetLastNum();

    /// <summary>Makes the move, and does not wait.</summary>
    public void Match() => Assert.True(Play.Loop.Swipe(Play.Level.GetJewel(2, 2)!, Actions.Down));

    public void Hit(int column, float wait = 0.6f, powerUpType by = powerUpType.NONE)
    {
        Play.Loop.OnHit(new CellHit(column, 0) { powerup = by, isEffectHit = true });
        World.Run(wait);
    }

    /// <summary>Hits a piece until it is upright.</summary>
    public void Solve(int column)
    {
        for (var hits = At<ElePuzzle>(column).degree / -90; hits > 0; hits--)
            Hit(column);
    }

    public void Dispose() => Play.Dispose();
}
