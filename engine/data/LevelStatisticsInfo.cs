namespace VoZurovaRevevo.Triple;

/// <summary>The player's best in a level.</summary>
public sealed class LevelStatisticsInfo(int star, int score)
{
    public int star { get; set; } = star;
    public int score { get; set; } = score;
}
