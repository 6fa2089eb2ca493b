namespace VoZurovaRevevo.Triple;

/// <summary>One level of a tower, still to be drawn.</summary>
public sealed class TowerLevelInfo
{
    const int NoLevel = -1;

    public int floorIndex { get; init; }
    public int levelindex { get; init; }
    public int easyProb { get; init; }
    public int normalProb { get; init; }
    public int hardProb { get; init; }
    public List<int> levelIdPool { get; init; } = [];

    /// <summary>Draws a difficulty and then a level that is not to be skipped, as long as there is one; -1 from an empty pool.</summary>
    public int GetLevelId(List<int> skipIdList, out int difficulty)
    {
        difficulty = Odds.DrawDifficulty(easyProb, normalProb, hardProb);
        if (levelIdPool.Count == 0)
            return NoLevel;

        var candidates = levelIdPool.Except(skipIdList).ToList();
        if (candidates.Count == 0)
        {
            DebugWrap.Log("Can't find level unused for tower.");
            candidates = levelIdPool;
        }

        return candidates[World.Current.Random.Range(0, candidates.Count)];
    }
}
