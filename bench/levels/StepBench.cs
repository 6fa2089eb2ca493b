using BenchmarkDotNet.Attributes;

namespace Zintaro.Bench;

/// <summary>One step of a board of 9 x 9: 20 microseconds while it is played, and no memory while it waits for the player.</summary>
public class StepBench
{
    const int StepsOfTurn = 100;

    Game _game = null!;

    [GlobalSetup]
    public void Setup()
    {
        _game = new Game(9, 9, seed: 1);
        // The hint that comes every five seconds makes a list of all moves.
        GameManager.current!.HintHandShowBoo = true;
    }

    [GlobalCleanup]
    public void Cleanup() => _game.Dispose();

    [Benchmark]
    public void Waiting() => _game.World.Step();

    /// <summary>The steps after a move, in which pieces break, fall and match again.</summary>
    [Benchmark(OperationsPerInvoke = StepsOfTurn)]
    public void Playing()
    {
        if (_game.IsOver)
        {
            _game.Dispose();
            Setup();
        }

        _game.Begin();
        for (var i = 0; i < StepsOfTurn; i++)
            _game.World.Step();
    }
}
