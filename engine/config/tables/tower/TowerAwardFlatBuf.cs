namespace ZintaroEngine;

/// <summary>What a finished floor of the tower gives.</summary>
public sealed class TowerAwardFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 5;

    public static TableColumns Columns { get; } = new("Floor:u16," + AwardColumns("Award", AwardSlots));

    public ushort Floor => U16(0);

    public List<GameItemConf> ReadAwards() => Awards(1, AwardSlots);
}
