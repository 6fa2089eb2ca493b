namespace Zintaro.Tests;

public class StartTrialTests
{
    [Theory]
    [InlineData(0, "")]
    [InlineData(12, "")]
    [InlineData(12, "social=local")]
    public void Saving_begins_soon_after_the_first_scene_stands(int level, string settings)
    {
        using var game = new Launch(level, static _ => StartTrial.Begin(), settings);
        var save = Path.Combine(game.World.Files.DataFolder, "preferences.1");

        game.Arrive();
        Assert.False(File.Exists(save));
        game.World.Run(0.5);
        Assert.True(File.Exists(save));
    }

    [Fact]
    public void A_program_that_is_closed_while_it_loads_keeps_what_it_has_stored()
    {
        using var game = new Launch(0, static _ => StartTrial.Begin());
        game.World.Step();
        var device = PlatformFunc.GetDeviceID();
        game.Restart();
        Assert.Equal(device, PlatformFunc.GetDeviceID());
    }
}
