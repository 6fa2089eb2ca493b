using VoZurovaRevevo;
using VoZurovaRevevo.Triple;

namespace Zintaro.Tests;

/// <summary>A lesson allows one move only, so what falls before it must never spoil it: it is the same in every game.</summary>
public class LessonTests
{
    const int Games = 3;

    /// <summary>Longer than a piece needs to vanish and the next to take its place.</summary>
    const double Moment = 3;

    /// <summary>The moves of the lessons as "from>to"; a cell alone is hit with the hammer.</summary>
    [Theory]
    [InlineData(1, "4,5>3,5")]
    [InlineData(2, "4,5>4,4 4,4>4,3")]
    [InlineData(3, "3,4>4,4 4,4>4,3")]
    [InlineData(4, "5,3>4,3 4,3>4,2")]
    [InlineData(5, "5,5>4,5 4,3>5,3")]
    [InlineData(6, "4,6>4,5")]
    [InlineData(8, "3,7>4,7")]
    [InlineData(9, "4,5 4,5>4,4")]
    [InlineData(11, "4,5>4,4")]
    [InlineData(13, "4,5>4,4")]
    [InlineData(21, "1,3>1,4")]
    [InlineData(25, "4,7>4,6 4,7>4,6")]
    [InlineData(26, "2,6>3,6")]
    [InlineData(31, "4,6>4,5 4,5>4,4")]
    [InlineData(35, "5,8>4,8")]
    public void All_moves_of_a_lesson_can_be_made(int level, string lesson)
    {
        var boards = new Dictionary<int, string>();
        for (var seed = 1; seed <= Games; seed++)
        {
            using var play = new Play(level, seed);
            foreach (var (number, step) in lesson.Split(' ').Index())
            {
                var before = play.Board;
                boards.TryAdd(number, before);
                Assert.Equal(boards[number], before);
                var movesLeft = QvMapData.Instance.moveCount;
                if (step.Split('>') is [var from, var to])
                {
                    play.Swap(At(play, from), At(play, to));
                    Assert.True(QvMapData.Instance.moveCount == movesLeft - 1, $"{step} is no move on\n{before}");
                }
                else
                {
                    At(play, step).OnHit(new JewelHit());
                    play.World.Run(Moment);
                }
            }
        }
    }

    [Fact]
    public void The_lesson_of_the_glove_has_two_pieces_to_exchange()
    {
        using var play = new Play(number: 33, seed: 1);
        Assert.True(play.Loop.SwipeJewels(At(play, "4,7"), At(play, "4,8"), glove: true));
        play.Settle();
    }

    static Qv_Jewel At(Play play, string cell)
    {
        var place = cell.Split(',');
        return play.Level.GetJewel(int.Parse(place[0]), int.Parse(place[1]), true)!;
    }
}
