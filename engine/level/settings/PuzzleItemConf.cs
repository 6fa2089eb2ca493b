namespace VoZurovaRevevo.Triple;

/// <summary>Which picture a puzzle piece belongs to.</summary>
public sealed class PuzzleItemConf() : ItemConfBase(itemDataType.middileJewel, itemType.PUZZLE, Fields)
{
    static readonly SettingsField[] Fields = [new("PUZZLE_ID", -1)];

    /// <summary>The number of the picture; pieces of one kind and number belong together.</summary>
    public int dynamicId
    {
        get => this[0];
        set => this[0] = value;
    }
}
