namespace Zintaro.Tests;

/// <summary>Components that work alone stand in the scenes of the real game too.</summary>
public class WiringTests
{
    [Fact]
    public void Midnight_resets_the_help_of_the_day_in_the_middle_of_a_level()
    {
        using var test = new TestWorld();
        var now = new DateTime(2026, 5, 1, 23, 59, 0);
        test.World.Clock.LocalSource = () => now;
        BeginLevel(test.World);
        Configure.instance.curMaxLevelDecCount = 3;
        now = now.AddMinutes(2);
        test.World.Run(2);
        Assert.Equal(0, Configure.instance.curMaxLevelDecCount);
    }

    [Fact]
    public void An_effect_on_a_piece_ends_when_its_time_is_up()
    {
        using var test = new TestWorld();
        BeginLevel(test.World);
        var piece = GameManager.current!.poolManager.GetJewels().First(jewel => jewel.IsActive);
        var effect = piece.AddEffect("synthesisMainJewelEnd", 0.25f, jewelParent: true)!;
        test.World.Run(0.2);
        Assert.False(effect.IsDestroyed);
        test.World.Run(0.3);
        Assert.True(effect.IsDestroyed);
    }

    static void BeginLevel(World world)
    {
        GameScenes.Begin(world);
        Assert.True(world.RunUntil(() => GameManager.current?.GameMode == GameEnum.GameModes.Hint));
    }
}
