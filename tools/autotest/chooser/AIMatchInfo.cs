namespace Qv_Game.Triple.AI;

/// <summary>A move that comes into question; the higher its score, the better.</summary>
public sealed record AIMatchInfo(Match match, int score = 0)
{
    /// <summary>The one with the highest score, and of those the first.</summary>
    internal static AIMatchInfo? Best(IEnumerable<AIMatchInfo> candidates) => candidates.MaxBy(static candidate => candidate.score);

    internal AIMatchInfo Scored(int points) => this with { score = points };
}
