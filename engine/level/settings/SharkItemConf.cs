namespace VoZurovaRevevo.Triple;

/// <summary>The lily pads that a shark throws.</summary>
public sealed class SharkItemConf() : ItemConfBase(itemDataType.middileJewel, itemType.SHARK, Fields)
{
    static readonly SettingsField[] Fields = [new("SHARK_L", 0)];

    public int level
    {
        get => this[0];
        set => this[0] = value;
    }
}
