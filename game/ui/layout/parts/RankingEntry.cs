namespace Zintaro.UI;

/// <summary>A player in a ranking.</summary>
/// <param name="Rank">From 1; anything less is somebody who has no rank yet.</param>
/// <param name="Face">The name of the player's picture.</param>
public sealed record RankingEntry(int Rank, string Name, string Face, int Score)
{
    /// <summary>Whether this is the one who plays here.</summary>
    public bool IsOwn { get; init; }

    /// <summary>What the rank wins.</summary>
    public RewardFace? Reward { get; init; }
}
