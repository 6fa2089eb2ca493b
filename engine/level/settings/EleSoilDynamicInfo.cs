namespace VoZurovaRevevo.Triple;

/// <summary>The area that a piece of soil belongs to.</summary>
public sealed class EleSoilDynamicInfo() : ItemConfBase(itemDataType.middileJewel, itemType.SOIL, Fields)
{
    static readonly SettingsField[] Fields = [new("SOIL_I", 0)];

    public int index
    {
        get => this[0];
        set => this[0] = value;
    }
}
