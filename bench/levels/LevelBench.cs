using BenchmarkDotNet.Attributes;

namespace Zintaro.Bench;

/// <summary>A level of 20 moves, played to its end: at least 14 a second on a board of 9 x 9, and how that changes with the size.</summary>
public class LevelBench
{
    int _seed;

    public static IEnumerable<object[]> Sizes => [[5, 5], [7, 7], [9, 9], [9, 12], [9, 20]];

    [Benchmark]
    [ArgumentsSource(nameof(Sizes))]
    public long PlayLevel(int columns, int rows)
    {
        using var game = new Game(columns, rows, _seed++);
        while (!game.IsOver)
            game.Move();
        return game.World.Clock.Steps;
    }

    [Benchmark]
    public long WinLevel() => WinAndReport(profile: null);

    /// <summary>The last five of the twenty moves are left for the bonus phase.</summary>
    internal long WinAndReport(Profile? profile)
    {
        const int left = 5;
        using var game = new Game(9, 9, _seed++, profile);
        while (!game.IsOver && QvMapData.Instance.moveCount > left)
            game.Move();
        game.Win();
        TripleGameData.Instance.SendUserEndDataToWeb(GameManager.current!.UserLevelEnd);
        game.World.Step();
        return game.World.Clock.Steps;
    }
}
