namespace VoZurovaRevevo.Triple;

/// <summary>What a missile does where it lands.</summary>
public sealed class Missileinfo
{
    public missileType missileType { get; set; }

    /// <summary>The colour of what it carries.</summary>
    public string color { get; init; } = "";

    /// <summary>Whether a line that it carries runs along the row.</summary>
    public bool horizontal { get; init; }

    public Missileinfo Clone() => (Missileinfo)MemberwiseClone();
}
