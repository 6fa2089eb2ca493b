namespace VoZurovaRevevo.Triple;

/// <summary>What a teleporter is paired with. A double one is an exit and an entrance in one cell.</summary>
public sealed class Teleporterconf() : ItemConfBase(itemDataType.trans, itemType.TELEPORTER, Fields)
{
    static readonly SettingsField[] Fields =
    [
        new("TELID", -1, Required: true),
        new("TLEOID", -1, Required: true),
        new("TLEIID", -1, Required: true),
        new("TELSHOW", 1, Required: true, IsFlag: true),
    ];

    /// <summary>The number that a single teleporter shares with its partner.</summary>
    public int id
    {
        get => this[0];
        set => this[0] = value;
    }

    /// <summary>The number of a double one's exit.</summary>
    public int outId
    {
        get => this[1];
        set => this[1] = value;
    }

    /// <summary>The number of a double one's entrance.</summary>
    public int inId
    {
        get => this[2];
        set => this[2] = value;
    }

    public bool show
    {
        get => this[3] == 1;
        set => this[3] = value ? 1 : 0;
    }
}
