namespace VoZurovaRevevo.Triple;

/// <content>What lessons allow. These slots may stay empty.</content>
public sealed partial class QvMapDataDelegate
{
    /// <summary>The levels that show hints.</summary>
    public Func<int[]>? GetHintLevelIdArrayHander { get; set; }

    /// <summary>The two cells on which the glove works in its lesson.</summary>
    public Func<int[]>? GetGloveHintCoordinateHander { get; set; }

    /// <summary>The cell on which the hammer works in its lesson.</summary>
    public Func<int[]>? GetLightingHintCoordinateHander { get; set; }

    /// <summary>The cell on which the cross works in its lesson.</summary>
    public Func<int[]>? GetHVHitHintCoordinateHander { get; set; }
}
