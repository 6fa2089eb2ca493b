namespace ZintaroEngine;

/// <summary>An item in the chain of the super treasure.</summary>
public sealed class SuperTreasureFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 3;

    public static TableColumns Columns { get; } = new("ID:i32,PayID:i32," + AwardColumns("Award", AwardSlots));

    public int ID => I32(0);

    /// <summary>0 for a gift, -1 for a video, else the product of the cash shop.</summary>
    public int PayID => I32(1);

    public List<GameItemConf> ReadAwards() => Awards(2, AwardSlots, packsNeedNoCount: true);
}
