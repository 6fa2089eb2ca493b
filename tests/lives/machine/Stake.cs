namespace Zintaro.Lives;

/// <summary>What a program that is killed could take from the player at this moment.</summary>
public enum Stake
{
    Little,

    /// <summary>The fireworks of a won level.</summary>
    Win,

    Purchase,
    TowerLevel,
}
