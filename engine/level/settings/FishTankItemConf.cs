namespace VoZurovaRevevo.Triple;

/// <summary>The colour of the fish in a tank.</summary>
public sealed class FishTankItemConf() : ItemConfBase(itemDataType.middileJewel, itemType.FISH_TANK, Fields)
{
    static readonly SettingsField[] Fields = [new("FTC", (int)jewelColor.red)];

    public jewelColor fishColor
    {
        get => (jewelColor)this[0];
        set => this[0] = (int)value;
    }
}
