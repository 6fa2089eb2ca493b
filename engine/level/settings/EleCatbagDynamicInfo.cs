namespace VoZurovaRevevo.Triple;

/// <summary>How a cat backpack starts.</summary>
public sealed class EleCatbagDynamicInfo() : ItemConfBase(itemDataType.middileJewel, itemType.CATBAG, Fields)
{
    static readonly SettingsField[] Fields = [new("Cat_I", 0)];

    /// <summary>0 when it is closed at first.</summary>
    public int inital
    {
        get => this[0];
        set => this[0] = value;
    }
}
