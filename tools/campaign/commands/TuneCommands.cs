using System.CommandLine;
using System.Diagnostics;

namespace ZintaroTools.Campaign;

/// <summary>The commands that play levels.</summary>
static class TuneCommands
{
    static readonly Option<int> Count = new("--plays") { Description = "The plays of each level", DefaultValueFactory = _ => 16 };

    public static Command Play()
    {
        var levels = new Argument<string[]>("levels") { Description = "As 57 or 41-60, or level files", Arity = ArgumentArity.OneOrMore };
        var command = new Command("play", "Tell the share that the tuning player wins, and the moves that it needs")
        {
            levels, Count, Options.Threads, Options.Trial,
        };
        command.SetAction(given =>
        {
            var (plan, store, plays) = (Plan.Read(), Options.StoreOf(given), new Plays(given.GetValue(Options.Threads)));
            var names = given.GetRequiredValue(levels);
            var named = names.All(File.Exists)
                ? names.Select(file => (Name: Path.GetFileName(file), Level: new N_LevelConfig(File.ReadAllText(file))))
                : Options.Numbers(given, levels, Plan.LastLevel).Where(store.Has).Select(number => (Name: $"{number}", Level: store.Read(number)));
            foreach (var (name, level) in named)
                Console.WriteLine($"{name}: {Describe(plan[level.id], level, plays.Of(level, 0, given.GetValue(Count)))}");
            Console.WriteLine($"{plays.Count} plays in {Process.GetCurrentProcess().TotalProcessorTime.TotalSeconds:F1} s of processor time");
        });
        return command;
    }

    static string Describe(Place place, N_LevelConfig level, Attempt[] attempts)
    {
        var (needed, budget, figure) = (MovesNeeded.Fit(attempts), level.baseConfig.easyMoves, Curve.Figure(place));
        return $"{attempts.Count(attempt => attempt.IsWonWithin(budget))} of {attempts.Length} won in its {budget} moves; "
            + $"needs {needed.For(0.1):F0} / {needed.Median:F0} / {needed.For(0.9):F0} (quick, median, slow), "
            + $"{needed.For(figure):F0} for {figure:P0}; {attempts.Average(attempt => attempt.Mixes):F1} mixes"
            + (attempts.FirstOrDefault(attempt => attempt.Fault is not null) is { } faulty ? $"; FAULT: {faulty.Fault}" : "");
    }
}
