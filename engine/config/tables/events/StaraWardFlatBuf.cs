namespace ZintaroEngine;

/// <summary>A number of stars and what it earns.</summary>
public sealed class StaraWardFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 3;

    public static TableColumns Columns { get; } = new("StartCount:u32," + AwardColumns("Award", AwardSlots));

    public uint StartCount => U32(0);

    public List<GameItemConf> ReadAwards() => Awards(1, AwardSlots);
}
