using System.Numerics;
using BenchmarkDotNet.Attributes;
using Zintaro.Platform;

namespace Zintaro.Bench;

/// <summary>A step of 500 living objects, 200 of which move.</summary>
public class StepBenchmarks
{
    World _world = null!;

    [GlobalSetup]
    public void Setup()
    {
        _world = new World();
        for (var i = 0; i < 500; i++)
        {
            var thing = new SceneObject("thing") { LocalPosition = new Vector3(i % 25, i / 25, 0) };
            thing.Add<SpriteView>();
            if (i < 200)
                thing.Add<Mover>();
        }
    }

    [Benchmark]
    public void Step() => _world.Step();

    [GlobalCleanup]
    public void Cleanup() => _world.Dispose();

    sealed class Mover : Component
    {
        protected override void OnStep() => Position += new Vector3(0.001f, 0, 0);
    }
}
