namespace VoZurovaRevevo.Triple;

/// <summary>How often a mole comes and goes.</summary>
public sealed class EleMoleDynamicInfo() : ItemConfBase(itemDataType.middileJewel, itemType.MOLE, Fields)
{
    static readonly SettingsField[] Fields =
    [
        new("MOLE_I", 1),
        new("MOLE_INP", 50),
        new("MOLE_OUTP", 50),
    ];

    /// <summary>The state in which it starts.</summary>
    public int inital
    {
        get => this[0];
        set => this[0] = value;
    }

    /// <summary>The chance, in percent, that it hides.</summary>
    public int inProbability
    {
        get => this[1];
        set => this[1] = value;
    }

    /// <summary>The chance, in percent, that it comes out.</summary>
    public int outProbability
    {
        get => this[2];
        set => this[2] = value;
    }
}
