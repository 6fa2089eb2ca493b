/// <summary>A player in a ranking, as a <see cref="RankingRow"/> shows them.</summary>
/// <param name="rank">From 1; anything less is somebody who has no rank yet.</param>
public abstract record RankingEntry(int rank, string nickname, int headIcon, int headFrame)
{
    /// <summary>Whether this is the one who plays here.</summary>
    public bool IsOwn { get; init; }

    public abstract int Score { get; }
}
