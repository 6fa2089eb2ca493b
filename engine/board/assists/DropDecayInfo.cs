namespace VoZurovaRevevo.Triple;

/// <summary>How a level helps a player who keeps failing it: by fewer colours, in rounds.</summary>
public sealed class DropDecayInfo
{
    /// <summary>How many failures start the first round.</summary>
    public int startCount { get; init; }

    /// <summary>The points that each further failure adds.</summary>
    public int decayValue { get; init; }

    /// <summary>The rounds that a day may have.</summary>
    public int maxPerDay { get; init; }

    /// <summary>How many failures earlier each further round starts.</summary>
    public int step { get; init; }
}
