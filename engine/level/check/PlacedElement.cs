namespace VoZurovaRevevo.Triple;

/// <summary>An element of a level's file, in its own cell.</summary>
public readonly record struct PlacedElement(N_LevelConfig Level, N_ItemConfig Record, int Column, int Row)
{
    /// <summary>The first extra value of its cell, or -1.</summary>
    public int Value => Level.GetExValue(Column, Row, Record.dataType, 1);

    /// <summary>What lies in another layer of the same cell.</summary>
    public N_ItemConfig? In(itemDataType layer) => Level.GetItemConfigInGird(layer, Column, Row);

    /// <summary>All elements of a level, layer by layer.</summary>
    public static IEnumerable<PlacedElement> All(N_LevelConfig level)
    {
        foreach (var layer in level.itemConfigDict)
            for (var c = 0; c < level.col; c++)
                for (var r = 0; r < level.row; r++)
                    if (layer[c, r] is { isPlaceHolder: false } record)
                        yield return new PlacedElement(level, record, c, r);
    }
}
