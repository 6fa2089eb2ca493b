using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Zintaro.Tests;

/// <summary>Plays many cases side by side, and sorts what is wrong in them.</summary>
sealed partial class ClashSearch(int threads)
{
    const int StoriesTold = 5, SeedsNamed = 5;

    readonly ConcurrentDictionary<string, int> _met = [];
    readonly ConcurrentQueue<Clash> _failed = [];
    int _cases, _casesMet;

    /// <summary>Each kind of fault with some of its seeds, and the stories of the most frequent ones; nothing when all went well.</summary>
    public string Faults()
    {
        // Faults that differ only in numbers are most likely one.
        var kinds = _failed.GroupBy(clash => Number().Replace(clash.Fault, "#")).OrderByDescending(kind => kind.Count()).ToList();
        return string.Join("\n\n", kinds
            .Select(kind => $"{kind.Count()} times, as with seed {string.Join(", ", kind.Take(SeedsNamed).Select(clash => clash.Seed))}: {kind.First().Fault}")
            .Concat(kinds.Take(StoriesTold).Select(kind => kind.First().Shorten().Story)));
    }

    public void Play(IEnumerable<int> seeds)
    {
        var watch = Stopwatch.StartNew();
        Parallel.ForEach(Partitioner.Create(seeds, EnumerablePartitionerOptions.NoBuffering), new ParallelOptions { MaxDegreeOfParallelism = threads }, seed =>
        {
            var clash = Clash.Play(seed);
            Interlocked.Increment(ref _cases);
            if (clash.Met.Count > 0)
                Interlocked.Increment(ref _casesMet);
            foreach (var who in clash.Met)
                _met.AddOrUpdate(who, 1, static (_, times) => times + 1);
            if (clash.Fault.Length > 0)
                _failed.Enqueue(clash);
        });
        Rate = _cases / watch.Elapsed.TotalSeconds;
    }

    /// <summary>Cases a second.</summary>
    public double Rate { get; private set; }

    /// <summary>Tells whether it searched at all: how often something began while something else was at work, and what that was.</summary>
    public override string ToString() =>
        $"{_cases} cases, {Rate:0} a second, {_failed.Count} with a fault. In {_casesMet} something began while this was at work: "
        + string.Join(", ", _met.OrderByDescending(who => who.Value).Select(who => $"{who.Key} {who.Value}"));

    [GeneratedRegex(@"\d+(\.\d+)?")]
    private static partial Regex Number();
}
