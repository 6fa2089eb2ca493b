namespace VoZurovaRevevo.Triple;

/// <summary>What a ghost wall wants before it lifts.</summary>
public sealed class GhostWallItemConf() : ItemConfBase(itemDataType.cover, itemType.GHOSTWALL, Fields)
{
    static readonly SettingsField[] Fields =
    [
        new("CI", 10, Required: true),
        new("CN", 5, Required: true),
    ];

    /// <summary>The catalogue id of the jewel that counts.</summary>
    public int collectItemId
    {
        get => this[0];
        set => this[0] = value;
    }

    public int collectNum
    {
        get => this[1];
        set => this[1] = value;
    }
}
