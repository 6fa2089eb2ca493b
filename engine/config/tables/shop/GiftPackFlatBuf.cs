namespace ZintaroEngine;

/// <summary>A pack that awards can name in the place of an item.</summary>
public sealed class GiftPackFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("ID:i32,Items:text,Appearance:text");

    public int ID => I32(0);

    /// <summary>Its items like "8,5,0|9,0,60": id, count and minutes of each.</summary>
    public string? Items => Text(1);

    public string? Appearance => Text(2);
}
