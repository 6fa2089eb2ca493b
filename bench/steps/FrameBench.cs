using BenchmarkDotNet.Attributes;
using Zintaro.Gallery;

namespace Zintaro.Bench;

/// <summary>Putting a frame of a full board with effects in order, without the graphics card.</summary>
public class FrameBench : IDisposable
{
    readonly DrawList _list = new();
    World _world = null!;

    [GlobalSetup]
    public void Setup()
    {
        _world = new World(new WorldOptions { ContentFolder = Budget.Content });
        Board.Build(_world);
        _world.Run(1);
    }

    /// <summary>Gives the number of draw calls.</summary>
    [Benchmark]
    public int Draw()
    {
        _world.Drawing.Draw(_list);
        return _list.Batches.Length;
    }

    [GlobalCleanup]
    public void Dispose() => _world.Dispose();
}
