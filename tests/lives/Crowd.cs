using System.Collections.Concurrent;
using System.Diagnostics;

namespace Zintaro.Lives;

/// <summary>Many lives side by side, and what is printed of them.</summary>
sealed record Crowd
{
    public required int FirstSeed { get; init; }
    public required int Lives { get; init; }
    public required int Days { get; init; }
    public required int Cores { get; init; }

    /// <summary>Whether the players are those off whom the economy is read.</summary>
    public bool IsPlain { get; init; }

    public Action<string>? Reader { get; init; }

    public Replay? Replay { get; init; }

    /// <returns>Whether no life has failed.</returns>
    public bool Run()
    {
        var watch = Stopwatch.StartNew();
        var seeds = Partitioner.Create(Enumerable.Range(FirstSeed, Lives), EnumerablePartitionerOptions.NoBuffering);
        // A window needs the main thread.
        List<Story> stories = Lives == 1 ? [Live(FirstSeed)] : [.. seeds.AsParallel().WithDegreeOfParallelism(Cores).Select(Live)];
        var failed = stories.Count(static story => story.Fault is not null);

        if (IsPlain)
            Print(Economy.Read(stories));
        else if (Lives > 1)
            Print(Met.Missed(stories.ConvertAll(static story => story.Met)));
        var deeds = stories.SelectMany(static story => story.Deeds).GroupBy(static deed => deed.Key, static deed => deed.Value);
        Print(deeds.OrderBy(static deed => deed.Key).Select(static deed => $"{deed.Sum(),7} x {deed.Key}"));
        Console.WriteLine($"{Lives} lives from seed {FirstSeed}: {stories.Sum(static story => story.Days)} days, "
            + $"{stories.Sum(static story => story.Levels)} levels, {stories.Sum(static story => story.Starts - 1)} restarts, "
            + $"{failed} failed; {watch.Elapsed.TotalSeconds:0} s, {Environment.CpuUsage.TotalTime.TotalSeconds:0} s of the processor");
        return failed == 0;
    }

    static void Print(IEnumerable<string> lines) => Console.Write(string.Concat(lines.Select(static line => $"{line}\n")));

    Story Live(int seed)
    {
        using var life = new Lifetime(seed, IsPlain ? Habits.Plain : Habits.Draw, Reader, Replay);
        var story = life.Live(Days);
        Console.WriteLine(story.Fault is null ? $"{story}" : $"{story}\n{story.Fault}\n");
        return story;
    }
}
