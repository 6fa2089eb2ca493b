using Zintaro.Platform;

namespace Zintaro.Tests;

public class RoutineTests
{
    sealed class Host : Component;

    [Theory]
    [InlineData(0, 1)]
    [InlineData(-1, 1)]
    [InlineData(0.1, 6)]
    [InlineData(0.2, 12)]
    [InlineData(1, 60)]
    public void WaitsForAsManyStepsAsTheTimeHolds(double seconds, int steps)
    {
        using var test = new TestWorld();
        for (var i = 0; i < 1000; i++)
            test.World.Step();
        var done = false;
        IEnumerator<Wait> Work()
        {
            yield return Wait.Seconds(seconds);
            done = true;
        }

        new SceneObject().Add<Host>().StartRoutine(Work());
        for (var i = 1; i < steps; i++)
            test.World.Step();
        Assert.False(done && steps > 1);
        test.World.Step();
        Assert.True(done);
    }
}
