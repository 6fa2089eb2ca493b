namespace ZintaroEngine;

/// <summary>One node of a season's or a festival's track of rewards.</summary>
public abstract class PassFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 5;
    const int FirstAward = 3;
    const int FirstVipAward = FirstAward + 3 * AwardSlots;

    public static TableColumns Columns { get; } = new(
        $"ID:i32,Index:i32,ACount:i32,{AwardColumns("Award", AwardSlots)},{AwardColumns("VIPAward", AwardSlots)}");

    /// <summary>The season, or the festival's switch type.</summary>
    public int ID => I32(0);

    public int Index => I32(1);

    /// <summary>How many items in all complete the node.</summary>
    public int ACount => I32(2);

    public List<GameItemConf> ReadAwards() => Awards(FirstAward, AwardSlots);

    public List<GameItemConf> ReadVipAwards() => Awards(FirstVipAward, AwardSlots);
}
