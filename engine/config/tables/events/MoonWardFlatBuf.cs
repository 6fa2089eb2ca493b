namespace ZintaroEngine;

/// <summary>A number of moons and what it earns.</summary>
public sealed class MoonWardFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 3;

    public static TableColumns Columns { get; } = new("ID:i32,Count:i32," + AwardColumns("Award", AwardSlots));

    public int ID => I32(0);
    public int Count => I32(1);

    public List<GameItemConf> ReadAwards() => Awards(2, AwardSlots);
}
