namespace VoZurovaRevevo.Triple;

/// <summary>Where a rocket gun aims and what loads it.</summary>
public sealed class RocketGunItemConf() : ItemConfBase(itemDataType.middileJewel, itemType.ROCKETGUN, Fields)
{
    static readonly SettingsField[] Fields =
    [
        new("RG_D", 1),
        new("RG_T", 3),
    ];

    /// <summary>The direction it faces, 1 to 4.</summary>
    public int dir
    {
        get => this[0];
        set => this[0] = value;
    }

    /// <summary>How many jewels it takes before it fires.</summary>
    public int targetNum
    {
        get => this[1];
        set => this[1] = value;
    }
}
