namespace Qv_Game.Triple.AI;

/// <summary>A candidate among the possible moves; the higher its score, the better.</summary>
public sealed record AIMatchInfo(Match match, int score = 0)
{
    /// <summary>The candidate with the highest score; the first of several equal ones.</summary>
    internal static AIMatchInfo? Best(IEnumerable<AIMatchInfo> candidates) => candidates.MaxBy(static candidate => candidate.score);

    internal AIMatchInfo Scored(int points) => this with { score = points };
}
