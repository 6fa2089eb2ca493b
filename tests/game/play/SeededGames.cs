using System.Text;

namespace Zintaro.Tests;

/// <summary>Plays whole levels with moves that a seed chooses.</summary>
static class SeededGames
{
    /// <summary>Plays a shipped level to its end and answers all that it left behind. A game that fails tells how to play it again.</summary>
    public static string Finish(int number, int seed, bool sensible, bool seen = false)
    {
        using var play = new Play(number, seed);
        var frame = new DrawList();
        var hand = new Rng(seed);
        var moves = new StringBuilder();
        try
        {
            while (play.Result is null)
            {
                var move = sensible ? play.Level.GetHintList()[0] : Draw(play.Level.GetHintList(), hand);
                var (from, to) = (move.jewels![0]!, move.jewels[1]!);
                moves.Append($" {from.column},{from.row}>{to.column},{to.row}");
                play.Swap(from, to);
                if (play.IsWaiting)
                    CheckCounters();
                if (seen)
                    play.World.Drawing.Draw(frame);
            }

            Assert.Empty(Turn.Holders);
            Assert.Equal($"{QvMapData.Instance.score}", HeaderScore.current!._scoreNumber.Text);
        }
        catch (Exception e)
        {
            throw new InvalidOperationException($"Level {number}, seed {seed}, {(sensible ? "sensible" : "random")} moves:{moves}\n{e.Message}\n{play.Board}", e);
        }

        return $"{number} {seed} {play.Result} {QvMapData.Instance.score} {QvMapData.Instance.moveCount} {play.World.Random.State} {play.World.Clock.Steps}\n{play.Board}";
    }

    static void CheckCounters()
    {
        foreach (var slot in Header.current!.htArray)
            if (slot.targetInfo is { } target)
                Assert.Equal(target.IsComplete() ? "" : $"{target.GetLastNum()}", slot.topFruitCounter.TargetNumber.Text);
    }

    static Match Draw(List<Match> moves, Rng hand) => moves[hand.Range(0, moves.Count)];
}
