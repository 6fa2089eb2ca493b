using ZintaroTools;
using static ZintaroTools.AutoTestRobot;

namespace Zintaro.Tests;

/// <summary>The tester plays the boards of the <see cref="PairGames"/>, from files.</summary>
public class PairRunTests
{
    /// <summary>The tester has five times as many, and six attempts.</summary>
    const int Moves = 1;

    [Fact]
    public void Every_kind_is_played_beside_another() => Play(Family.Kinds.Chunk(2));

    [Fact(Explicit = true)]
    public void Every_pair_is_played() => Play(PairGames.Pairs);

    static void Play(IEnumerable<Specimen[]> pairs)
    {
        using var folder = new DesignersFolder();
        var names = new List<string>();
        using (new TestWorld())
        {
            StartUp.Run();
            foreach (var pair in pairs)
            {
                names.Add(string.Join<Specimen>(" + ", pair));
                var level = MixedBoard.Make(pair, new Rng(PairGames.SeedOf(pair, 0)), PairGames.PairSide, Moves);
                File.WriteAllText(Path.Combine(folder.Levels, $"lev_{names.Count}.json"), level.GetJsonStr());
            }
        }

        var errors = new List<string>();
        var plan = folder.Plan with { First = 1, Last = names.Count, TriesUnlisted = true, Type = autoTestType.pass };
        var run = new ParallelRun(plan) { Cores = 2, ContentFolder = TestWorld.PackedContent };
        run.ErrorFound += error => errors.Add($"{names[int.Parse(error.Split(' ', ',')[1]) - 1]}: {error}");
        run.Run(TestContext.Current.CancellationToken);

        Assert.True(errors.Count == 0, string.Join('\n', errors));
        Assert.Contains($"Check {names.Count} levels", folder.Results);
    }
}
