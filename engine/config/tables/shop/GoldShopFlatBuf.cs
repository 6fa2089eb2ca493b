namespace ZintaroEngine;

/// <summary>An offer for coins.</summary>
public sealed class GoldShopFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 3;

    public static TableColumns Columns { get; } = new($"ID:i32,{AwardColumns("Award", AwardSlots)},Price:f32,Discount:i16");

    public int ID => I32(0);
    public float Price => F32(10);

    /// <summary>The percentage of the price that is charged; 0 for all of it.</summary>
    public short Discount => I16(11);

    public List<GameItemConf> ReadAwards() => Awards(1, AwardSlots);
}
