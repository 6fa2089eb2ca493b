using System.Collections.Concurrent;
using System.Diagnostics;
using Placed = System.Collections.Generic.KeyValuePair<long, ZintaroTools.EntryRecord>;

namespace ZintaroTools;

/// <summary>A run without a window. Each core plays one entry at a time in a fresh world; the calling thread writes.</summary>
public sealed class ParallelRun(TestPlan plan)
{
    readonly Stopwatch _watch = new();
    readonly List<int> _givenUp = [];
    int _wonAtRetry;

    public int Cores { get; init; } = Environment.ProcessorCount;

    /// <summary>The shipped files, if not those beside the program.</summary>
    public string? ContentFolder { get; init; }

    /// <summary>Whether a level could not be loaded, ran into the time-out or logged an error.</summary>
    public bool HasErrors { get; private set; }

    public event Action<RunProgress>? Progressed;

    public event Action<string>? ErrorFound;

    /// <summary>Plays all entries. When it is stopped, the file keeps the lines that are in order and gets no summary.</summary>
    /// <returns>Why nothing could be played, if so.</returns>
    /// <exception cref="IOException">The results can't be written.</exception>
    public Refusal? Run(CancellationToken stop)
    {
        _watch.Start();
        if (ListLevels(out var levels) is { } refusal)
            return refusal;
        plan.Results.Clear();

        var seeds = new EntrySeeds(plan.Seed);
        var entries = Enumerable.Repeat(levels, plan.Loops).SelectMany(static pass => pass)
            .Select(level => new EntryRecord(level, seeds.Next(level)));
        var (all, written) = (checked(levels.Count * plan.Loops), 0);
        foreach (var entry in PlayInOrder(entries, all, stop))
        {
            Write(entry);
            written++;
        }

        if (written == all)
            plan.Results.Append(ResultLine.Summary(levels.Count, _watch.Elapsed, _givenUp, _wonAtRetry));
        return null;
    }

    /// <summary>Only this world checks the shipped files that it reads: once is enough.</summary>
    Refusal? ListLevels(out List<int> levels)
    {
        using var world = new World(new WorldOptions { ContentFolder = ContentFolder, GuardsContent = true });
        world.Log.Written += line =>
        {
            if (line.IsError && world.Refusal is null)
                Tell(line.Text);
        };
        world.Guarded(plan.Prepare);
        levels = world.IsOver ? [] : plan.ListLevels();
        return world.Refusal;
    }

    /// <summary>Gives each entry as soon as it and all before it are played.</summary>
    IEnumerable<EntryRecord> PlayInOrder(IEnumerable<EntryRecord> entries, int all, CancellationToken stop)
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(stop);
        using var played = new BlockingCollection<Placed>();
        var players = Partitioner.Create(entries, EnumerablePartitionerOptions.NoBuffering).GetOrderablePartitions(Cores)
            .Select(share => Task.Factory.StartNew(() => PlayAll(share, played, end.Token), TaskCreationOptions.LongRunning));
        var work = Task.WhenAll(players).ContinueWith(_ => played.CompleteAdding(), TaskScheduler.Default);
        try
        {
            var (early, next) = (new Dictionary<long, EntryRecord>(), 0);
            foreach (var (place, entry) in played.GetConsumingEnumerable(CancellationToken.None))
            {
                early[place] = entry;
                for (; early.Remove(next, out var due); next++)
                    yield return due;
                Progressed?.Invoke(new RunProgress(next + early.Count, all, _watch.Elapsed));
            }
        }
        finally
        {
            end.Cancel();
            work.Wait(CancellationToken.None);
        }
    }

    void PlayAll(IEnumerator<Placed> share, BlockingCollection<Placed> played, CancellationToken stop)
    {
        using (share)
            while (share.MoveNext() && Play(share.Current.Value, stop))
                played.Add(share.Current, CancellationToken.None);
    }

    /// <summary>False when it was stopped first.</summary>
    bool Play(EntryRecord entry, CancellationToken stop)
    {
        try
        {
            using var world = new World(new WorldOptions { Seed = entry.Seed, ContentFolder = ContentFolder });
            world.Log.Written += line =>
            {
                if (line.IsError && !entry.Errors.Contains(line.Text))
                    entry.Errors.Add(line.Text);
            };
            plan.Prepare();
            (plan with { Seed = entry.Seed, Loops = 1 }).StartTester([entry.Level], entry);
            while (AutoTestRobot.testing && !world.IsOver && !stop.IsCancellationRequested)
                world.Step();
        }
        catch (Exception e)
        {
            entry.Errors.Add($"{e.GetType().Name}: {e.Message}");
        }

        return !stop.IsCancellationRequested;
    }

    void Write(EntryRecord entry)
    {
        plan.Results.Append([entry.Line]);
        if (entry.Failure is { } failure)
            File.WriteAllText(plan.Results.FailurePath(entry.Level, "txt"), failure);
        if (entry.IsGivenUp)
            _givenUp.Add(entry.Level);
        if (entry.IsWonAtRetry)
            _wonAtRetry++;
        foreach (var error in entry.Errors)
            Tell($"Level {entry.Level}, seed {entry.Seed}: {error}");
    }

    void Tell(string error)
    {
        HasErrors = true;
        ErrorFound?.Invoke(error);
    }
}
