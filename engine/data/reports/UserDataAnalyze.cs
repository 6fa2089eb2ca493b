namespace VoZurovaRevevo.Triple;

/// <summary>Where the player is, as reports name it.</summary>
public sealed class UserDataAnalyze
{
    const int LevelsOfAFloor = 100;

    public int lastLevelId { get; set; }
    public int lastTowerLevelId { get; private set; }

    /// <summary>Whether a level has begun and is not over: one of the map, of the tower or of the loop.</summary>
    public bool inLevel { get; set; }

    /// <inheritdoc cref="inLevel"/>
    public bool inTowerLevel { get; set; }

    /// <inheritdoc cref="inLevel"/>
    public bool inLoopLevel { get; set; }

    public void SetLastTowerLevelId(int floor, int index) => lastTowerLevelId = floor * LevelsOfAFloor + index;
}
