using VoZurovaRevevo.Triple;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests;

public class FirstLevelTests
{
    const string Board = """
        r g b g r g b g
        g r r b g b g r
        b g b r b r g b
        r g b g r g b g
        g b r b g b g r
        b g b g b r g b
        """;

    [Fact]
    public void A_level_plays_until_its_moves_are_used_up()
    {
        using var play = new Play(Board, moves: 8);
        Assert.Equal(Board.ReplaceLineEndings("\n"), play.Board);
        for (var moves = 8; moves > 0; moves--)
        {
            Assert.Equal(moves, QvMapData.Instance.moveCount);
            Assert.True(play.MakeAnyMove());
        }

        Assert.Equal(levelResult.lose, play.Result);
    }
}
