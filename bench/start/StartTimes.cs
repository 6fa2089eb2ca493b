using System.Diagnostics;

namespace Zintaro.Bench;

/// <summary>Takes the real program's time to its first frame, for a new player and a late one, beside an empty window's.</summary>
/// <remarks>On a busy machine the work tells more than the time: it is the time of all processors together.</remarks>
static class StartTimes
{
    const int Runs = 9;

    public static void Judge()
    {
        using Profile fresh = new(silentServer: false), late = new(silentServer: false);
        LatePlayer.Store(Path.Combine(late.Folder, "Zintaro"));
        var game = Budget.Metadata("Zintaro");

        // By turns, so that whatever else the machine does slows all.
        var runs = Enumerable.Range(0, Runs).Select(_ => (
            Empty: Measure(Environment.ProcessPath!, "--empty", fresh),
            Fresh: Measure(game, "--first-frame", fresh),
            Late: Measure(game, "--first-frame", late))).ToList();
        var empty = Median(runs.Select(run => run.Empty));
        Compare("new player", Median(runs.Select(run => run.Fresh)), empty);
        Compare("late player", Median(runs.Select(run => run.Late)), empty);
    }

    static void Compare(string subject, Start ours, Start empty) =>
        Budget.Judge("start", subject, ours.Time <= empty.Time * Budget.TimesAnEmptyWindow,
            $"{ours.Time / empty.Time:0.00} times an empty window: {ours.Time:0} against {empty.Time:0} ms"
            + $" (work: {ours.Work:0} against {empty.Work:0} ms)");

    static Start Median(IEnumerable<Start> starts) =>
        new(starts.Select(start => start.Time).Order().ElementAt(Runs / 2), starts.Select(start => start.Work).Order().ElementAt(Runs / 2));

    static Start Measure(string program, string argument, Profile profile)
    {
        var how = new ProcessStartInfo(program, argument) { RedirectStandardOutput = true };
        // On Linux this is where the game stores.
        how.Environment["XDG_DATA_HOME"] = profile.Folder;
        var began = Stopwatch.GetTimestamp();
        using var running = Process.Start(how)!;
        var said = running.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"{program} showed no frame.");
        var time = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        running.WaitForExit();
        return new Start(time, double.Parse(said[(said.LastIndexOf(' ') + 1)..]));
    }

    /// <summary>In milliseconds.</summary>
    sealed record Start(double Time, double Work);
}
