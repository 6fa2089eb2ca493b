namespace VoZurovaRevevo.Triple;

/// <summary>One pool of loop levels, with its difficulties and how much they ask of the score.</summary>
public struct LoopLevelInfo
{
    public LoopLevelInfo()
    {
    }

    public int poolIndex { get; init; } = -1;
    public int easyProb { get; init; }
    public int normalProb { get; init; }
    public int hardProb { get; init; }
    public float easyScoreMul { get; init; } = 1;
    public float normalScoreMul { get; init; } = 1;
    public float hardScoreMul { get; init; } = 1;
    public int[] levelIds { get; init; } = [];

    public readonly int GetDifficulty() => Odds.DrawDifficulty(easyProb, normalProb, hardProb);

    public readonly float GetScoreMul(int difficulty) => (GameEnum.levelDifficulty)difficulty switch
    {
        GameEnum.levelDifficulty.normal => normalScoreMul,
        GameEnum.levelDifficulty.hard => hardScoreMul,
        _ => easyScoreMul,
    };
}
