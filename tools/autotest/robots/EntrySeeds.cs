namespace ZintaroTools;

/// <summary>The seed of each entry of a run follows from the run's seed, the level, and how often that level came before.</summary>
public sealed class EntrySeeds(int runSeed)
{
    /// <summary>Primes, so large that runs with neighbouring seeds share no game.</summary>
    const int PerRepetition = 1_000_003, PerLevel = 715_827_883;

    readonly Dictionary<int, int> _played = [];

    /// <summary>The seed of a run in which this repetition of the level would be the first.</summary>
    public int Next(int level)
    {
        var before = _played.GetValueOrDefault(level);
        _played[level] = before + 1;
        return unchecked(runSeed + before * PerRepetition) & int.MaxValue;
    }

    /// <summary>Seeds the attempts at the level that is about to begin.</summary>
    internal void Begin(int level) => LevelSeeds.Instance.BeginAt(unchecked(Next(level) + level * PerLevel));
}
