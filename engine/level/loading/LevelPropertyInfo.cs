namespace VoZurovaRevevo.Triple;

/// <summary>The tuning of a level that stands beside its file: stars, moves and difficulty.</summary>
public sealed record LevelPropertyInfo(int id, int score2, int score3, int easyStep, int normalStep, int hardStep, levelDifficulty difficulty)
{
    public string ToStr() => $"{id}\t{score2}\t{score3}\t{easyStep}\t{normalStep}\t{hardStep}\t{(int)difficulty}";
}
