namespace ZintaroEngine;

/// <summary>What a place in the crown ranking gives; the place is the position of the row.</summary>
public sealed class CrownGroupAwardFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("-:i32," + AwardColumns("Award", 1));

    public List<GameItemConf> ReadAwards() => Awards(1, 1);
}
