using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>The rules of the level in play.</summary>
public partial class Level(int levelNumber, levelCategory levelCategroy = levelCategory.normal)
{
    public int LevelNumber { get; } = levelNumber;

    /// <summary>Where the level is played: on the map, in the tower or in a loop.</summary>
    public levelCategory Category { get; } = levelCategroy;

    /// <summary>The level's file; null when it could not be loaded.</summary>
    public N_LevelConfig? levConfig { get; protected set; }
}
