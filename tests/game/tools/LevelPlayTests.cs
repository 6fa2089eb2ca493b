using ZintaroTools;

namespace Zintaro.Tests;

public class LevelPlayTests
{
    static readonly WorldOptions Options = new() { Seed = 3, ContentFolder = TestWorld.PackedContent };

    [Theory]
    [InlineData(12)]
    [InlineData(27)]
    [InlineData(38)]
    public void A_level_is_played_to_its_end_and_choosing_leaves_its_chance_alone(int number)
    {
        using var play = new LevelPlay(Options, number);
        for (var left = play.Level.MaxMoves; play.CanMove && left > 0; left--)
        {
            var before = play.World.Random.State;
            var move = play.Choose()!;
            Assert.Equal(before, play.World.Random.State);
            play.Swap(move);
        }

        Assert.Null(play.Hang);
        Assert.NotEqual(play.IsWon, play.IsLost);
        Assert.Empty(play.Errors);
    }

    [Fact]
    public void A_level_without_a_file_is_an_error_and_no_hang()
    {
        using var play = new LevelPlay(Options, 987_654);

        Assert.Equal((false, null), (play.CanMove, play.Hang));
        Assert.NotEmpty(play.Errors);
    }
}
