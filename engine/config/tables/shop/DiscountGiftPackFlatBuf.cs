namespace ZintaroEngine;

/// <summary>The discounted pack that players from one level on are offered.</summary>
public sealed class DiscountGiftPackFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 8;

    public static TableColumns Columns { get; } = new("Level:u32,Product:i32," + AwardColumns("Award", AwardSlots));

    public uint Level => U32(0);

    /// <summary>The product of the cash shop that sells the pack.</summary>
    public int Product => I32(1);

    public List<GameItemConf> ReadAwards() => Awards(2, AwardSlots);
}
