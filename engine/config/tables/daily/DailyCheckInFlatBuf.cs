namespace ZintaroEngine;

/// <summary>What a player finds on a day of the check-in.</summary>
public sealed class DailyCheckInFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 5;

    public static TableColumns Columns { get; } = new("Day:u16," + AwardColumns("Award", AwardSlots));

    public ushort Day => U16(0);

    public List<GameItemConf> ReadAwards() => Awards(1, AwardSlots);
}
