namespace VoZurovaRevevo.Triple;

/// <summary>How a level ended, in numbers.</summary>
public sealed record LevelOutcome(string Type)
{
    /// <summary>What the start of the level was reported with.</summary>
    public IReadOnlyList<string> PreItems { get; init; } = [];

    /// <summary>The moves that were made; only some ends report them.</summary>
    public int Steps { get; init; }

    public int Stars { get; init; }
    public int Score { get; init; }

    /// <summary>What is still missing of the first targets.</summary>
    public IReadOnlyList<int> Targets { get; init; } = [];

    /// <summary>The uses of each booster.</summary>
    public IReadOnlyList<int> Items { get; init; } = [];

    /// <summary>How the work that was left went down with the moves.</summary>
    public string Progress { get; init; } = "";

    /// <summary>Whether the level was played for the first time; those who report a win tell more with it.</summary>
    public int First { get; init; }

    public long AdValue { get; init; }
    public int RedJewelsDestroyed { get; init; }
    public int MissilesMade { get; init; }
}
