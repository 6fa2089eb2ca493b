namespace VoZurovaRevevo.Triple;

/// <summary>How a chain lies over its piece.</summary>
public sealed class ChainItemConf() : ItemConfBase(itemDataType.topJewel, itemType.CHAIN, Fields)
{
    static readonly SettingsField[] Fields = [new("CHAIN_R", 0)];

    /// <summary>Anything but 0 mirrors the chain.</summary>
    public int xSwip
    {
        get => this[0];
        set => this[0] = value;
    }
}
