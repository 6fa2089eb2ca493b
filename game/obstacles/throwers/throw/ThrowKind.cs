namespace VoZurovaRevevo.Triple;

/// <summary>What differs between the things that obstacles throw. Times are in seconds.</summary>
/// <param name="Thrower">The name of its tickets.</param>
/// <param name="Template">The key of the object that flies.</param>
public sealed record ThrowKind(string Thrower, string Template)
{
    public static readonly ThrowKind Jewel = new("magic jar", Qv_TrophyJewel.JewelTemplate) { ShadowWaits = 0.1f };

    public static readonly ThrowKind Bubble = new("pufferfish", EleTrophyPufferfish.BubbleTemplate) { LandingPause = 0 };

    public static readonly ThrowKind Egg = new("nest", Qv_TrophyJewel.EggTemplate) { ShadowRises = 0.1f, SearchesOn = true };

    public static readonly ThrowKind LilyPad = new("shark", EleLilipadFly.Template) { ShadowFalls = 0.1f, SearchesOn = true };

    public float ShadowWaits { get; init; }

    public float ShadowRises { get; init; } = 0.25f;

    public float ShadowFalls { get; init; } = 0.15f;

    /// <summary>How long the flash of the landing lies on a jewel before that is replaced.</summary>
    public float LandingPause { get; init; } = 0.1f;

    /// <summary>Whether a piece whose cell can't take it looks for another; otherwise it vanishes.</summary>
    public bool SearchesOn { get; init; }
}
