using VoZurovaRevevo.Triple;

namespace Zintaro.Tests;

public class SameGameTests
{
    const int Moves = 8;

    const string Board = "gbypgb/bgpybg/rygbyp/yrbgpy/rrprbg/ybrgpy";

    [Fact]
    public void AGameGoesAsItDoesWithoutAWindow()
    {
        using var play = new Play(Board.Replace('/', '\n'), Moves);
        using var screen = new VirtualScreen($"play --level 3 --moves {Moves} --red 9999 --board {Board} --swaps any");
        for (var left = Moves; left > 0; left--)
        {
            Assert.Equal($"3, {left} moves: {play.Board.Replace(" ", "").Replace('\n', '/')}", screen.Hear("level "));
            Assert.True(play.MakeAnyMove());
        }
    }

    [Fact]
    public void GamesWithBoostersPausesAndQuickEndsGoStepForStepAsTheyDoWithoutAWindow()
    {
        const int seed = 3, longestGame = 900;
        int[] levels = [4, 12, 22, 35];
        using var screen = new VirtualScreen($"eventful --levels {string.Join(',', levels)} --seed {seed} --speed 100");
        using var test = new TestWorld();
        StartUp.Run();
        var player = EventfulPlayer.Begin(seed, levels);
        Assert.True(test.World.RunUntil(() => player.Ends.Count == levels.Length, levels.Length * longestGame));

        foreach (var end in player.Ends)
            Assert.Equal(end, screen.Hear("end of level "));
        Assert.Empty(new[] { "hitOne", "hitCross", "glove", "reset", "pause", "quick end" }.Except(player.Done));
    }
}
