namespace ZintaroEngine;

/// <summary>A product for real money.</summary>
public sealed class CashShopFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 8;

    public static TableColumns Columns { get; } = new("ID:i32,-:i32,PayID:text,Name:text,Price:f32," + AwardColumns("Award", AwardSlots));

    public int ID => I32(0);

    /// <summary>The end of the product's id in the store.</summary>
    public string? PayID => Text(2);

    public string? Name => Text(3);

    /// <summary>In US dollars.</summary>
    public float Price => F32(4);

    public List<GameItemConf> ReadAwards() => Awards(5, AwardSlots);
}
