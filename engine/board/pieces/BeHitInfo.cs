namespace VoZurovaRevevo.Triple;

/// <summary>Tells where a hit came from.</summary>
public sealed record BeHitInfo
{
    /// <summary>Whether the player struck with a booster.</summary>
    public bool isItemAttack { get; init; }
}
