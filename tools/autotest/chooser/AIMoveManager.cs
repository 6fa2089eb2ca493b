namespace Qv_Game.Triple.AI;

/// <summary>Chooses the move of the automatic player. It changes nothing, not even the level's random numbers.</summary>
public sealed class AIMoveManager : Singleton<AIMoveManager>
{
    const int OwnChance = 0x0A1C40CE;

    /// <summary>The player's own random numbers, apart from those that decide what falls.</summary>
    public Rng Random { get; } = new(World.Current.Options.Seed ^ OwnChance);

    /// <summary>From here on, the player's random numbers follow from the state of the level's as it is now, whatever was played before.</summary>
    public void Reseed() => Random.Reseed((int)World.Current.Random.State ^ OwnChance);

    /// <summary>One of the moves; nothing when none stands out.</summary>
    public Match? AIGetMatch(List<Match> l)
    {
        var rules = AIJudgmentRules.Instance;
        return (rules.IsMeetTargetCondition() ? rules.GetTargetAIMatchInfo(l) : rules.GetBlockAIMatchInfo(l))?.match;
    }

    /// <summary>What is played when no move stands out: any but the last, unless that is the only one.</summary>
    public Match Guess(List<Match> moves) => moves[Random.Range(0, moves.Count - 1)];
}
