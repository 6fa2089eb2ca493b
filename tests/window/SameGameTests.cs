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
}
