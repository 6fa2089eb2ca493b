using BenchmarkDotNet.Attributes;

namespace Zintaro.Bench;

/// <summary>The cost of a step in a busy scene. Nothing may be allocated while nothing starts or ends.</summary>
public class StepBench
{
    const int Living = 500;
    const int Moving = 200;
    const float ForEver = 1e6f;

    World _world = null!;

    [GlobalSetup]
    public void Fill()
    {
        _world = new World();
        var board = new SceneObject("board");
        for (var i = 0; i < Living; i++)
        {
            var thing = new SceneObject("thing", board);
            thing.Add<SpriteView>();
            thing.Add<Dweller>();
            if (i < Moving)
                thing.MoveTo(new Vector2(1000, i), ForEver).Ease(Ease.InOutSine);
        }
    }

    [GlobalCleanup]
    public void Empty() => _world.Dispose();

    [Benchmark]
    public void Step() => _world.Step();

    /// <summary>Adds one object that is made, grows, waits in a routine and goes, in each step.</summary>
    [Benchmark]
    public void StepWithGuest()
    {
        var guest = new SceneObject("guest").Add<Dweller>();
        guest.After(0.05f, guest.Object.Destroy);
        guest.Object.ScaleTo(2, 0.05f);
        _world.Step();
    }

    sealed class Dweller : Component
    {
        public int Steps { get; private set; }

        protected override void OnStep() => Steps++;
    }
}
