namespace ZintaroTools.Campaign;

/// <summary>What a level does for the player's learning.</summary>
public enum Stage
{
    /// <summary>One of the first five, or a script that teaches no new element.</summary>
    Opening,

    /// <summary>A script teaches a new element.</summary>
    Lesson,

    /// <summary>A new element teaches itself.</summary>
    FirstAppearance,

    /// <summary>One of the three levels after that.</summary>
    Practice,

    /// <summary>One of the three after those: the new element meets one older obstacle.</summary>
    Combination,

    Free,

    Finale,
}
