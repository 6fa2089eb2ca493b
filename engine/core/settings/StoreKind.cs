namespace VoZurovaRevevo.Core;

/// <summary>Who answers a purchase.</summary>
public enum StoreKind
{
    /// <summary>A window of the game, which charges no money.</summary>
    Local,

    /// <summary>Nobody: the store is not available.</summary>
    Off,
}
