namespace VoZurovaRevevo.Triple;

/// <summary>The colours of the batteries around a big windmill.</summary>
public sealed class BatteryItemConf() : ItemConfBase(itemDataType.middileJewel, itemType.BIG_WINDMILL, Fields)
{
    static readonly SettingsField[] Fields =
    [
        new("BTR11", (int)jewelColor.red),
        new("BTR12", (int)jewelColor.blue),
        new("BTR13", (int)jewelColor.green),
        new("BTR14", (int)jewelColor.yellow),
        new("BTR21", (int)jewelColor.red),
        new("BTR22", (int)jewelColor.blue),
        new("BTR23", (int)jewelColor.green),
        new("BTR24", (int)jewelColor.yellow),
    ];

    public jewelColor row1_1_color
    {
        get => (jewelColor)this[0];
        set => this[0] = (int)value;
    }

    public jewelColor row1_2_color
    {
        get => (jewelColor)this[1];
        set => this[1] = (int)value;
    }

    public jewelColor row1_3_color
    {
        get => (jewelColor)this[2];
        set => this[2] = (int)value;
    }

    public jewelColor row1_4_color
    {
        get => (jewelColor)this[3];
        set => this[3] = (int)value;
    }

    public jewelColor row2_1_color
    {
        get => (jewelColor)this[4];
        set => this[4] = (int)value;
    }

    public jewelColor row2_2_color
    {
        get => (jewelColor)this[5];
        set => this[5] = (int)value;
    }

    public jewelColor row2_3_color
    {
        get => (jewelColor)this[6];
        set => this[6] = (int)value;
    }

    public jewelColor row2_4_color
    {
        get => (jewelColor)this[7];
        set => this[7] = (int)value;
    }

    /// <summary>The colour of a slot: 0 to 3 are the first row, 4 to 7 the second.</summary>
    public jewelColor ColorOf(int slot) => (jewelColor)this[slot];

    public void SetColor(int slot, jewelColor color) => this[slot] = (int)color;
}
