using System.Numerics;
using Zintaro.Platform;

namespace Zintaro.Tests;

/// <summary>Runs while no other test does, because it weighs the memory of the process.</summary>
[CollectionDefinition(nameof(LongRunTests), DisableParallelization = true)]
[Collection(nameof(LongRunTests))]
public class LongRunTests
{
    /// <summary>How many steps to run: a million is the full length.</summary>
    const string StepsVariable = "ZINTARO_STEPS";
    const int Steps = 20_000;

    sealed class Guest : Component
    {
        public IEnumerator<Wait> Stay()
        {
            yield return Wait.Seconds(0.05);
            Object.Destroy();
        }
    }

    [Fact]
    public void NothingPilesUp()
    {
        using var test = new TestWorld();
        var world = test.World;
        var steps = int.TryParse(Environment.GetEnvironmentVariable(StepsVariable), out var asked) ? asked : Steps;
        for (var i = 0; i < 100; i++)
            new SceneObject("resident").Add<Guest>();

        Live(1000);
        var before = (Objects(), world.Routines.Count, world.Motion.Count, Memory: GC.GetTotalMemory(forceFullCollection: true));
        Live(steps);
        var after = (Objects(), world.Routines.Count, world.Motion.Count, Memory: GC.GetTotalMemory(forceFullCollection: true));
        Assert.Equal(before with { Memory = 0 }, after with { Memory = 0 });
        Assert.InRange(after.Memory, 0, before.Memory * 1.01);

        int Objects() => world.Scenes.FindAll<Guest>(alsoSleeping: true).Count;

        void Live(int count)
        {
            for (var i = 0; i < count; i++)
            {
                var guest = new SceneObject("guest").Add<Guest>();
                guest.StartRoutine(guest.Stay());
                guest.Object.MoveTo(Vector2.One, i % 2 == 0 ? 0.03f : 1).Then(() => guest.Object.Tag = "there");
                world.Step();
            }
        }
    }
}
