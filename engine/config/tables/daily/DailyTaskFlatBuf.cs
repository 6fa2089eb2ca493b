namespace ZintaroEngine;

/// <summary>A kind of daily task, with its amount, its weight in the draw and its awards for each of three tiers.</summary>
public sealed class DailyTaskFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 3;
    const int FirstAward = 7;
    const int CellsOfATier = 3 * AwardSlots;

    public static TableColumns Columns { get; } = new(
        "ID:i32,ACount:i32,ACountRat:i32,BCount:i32,BCountRat:i32,CCount:i32,CCountRat:i32,"
        + $"{AwardColumns("AAward", AwardSlots)},{AwardColumns("BAward", AwardSlots)},{AwardColumns("CAward", AwardSlots)}");

    public int ID => I32(0);
    public int ACount => I32(1);
    public int ACountRat => I32(2);
    public int BCount => I32(3);
    public int BCountRat => I32(4);
    public int CCount => I32(5);
    public int CCountRat => I32(6);

    /// <summary>The awards of a tier: 0 for A, 1 for B, 2 for C.</summary>
    public List<GameItemConf> ReadAwards(int tier) => Awards(FirstAward + CellsOfATier * tier, AwardSlots);
}
