using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>What a missile does where it lands.</summary>
public sealed record Missileinfo
{
    public missileType missileType { get; init; }

    /// <summary>The colour of what it carries.</summary>
    public string color { get; init; } = "";

    /// <summary>Whether a line that it carries runs along the row.</summary>
    public bool horizontal { get; init; }
}
