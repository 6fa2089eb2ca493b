namespace ZintaroEngine;

/// <summary>A step of a collection mission.</summary>
public sealed class CollectionMissionFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 5;

    public static TableColumns Columns { get; } = new("ID:i32,Level:i32,ItemID:i32,Count:i32," + AwardColumns("Award", AwardSlots));

    /// <summary>The ladder, a <see cref="collectID"/>.</summary>
    public int ID => I32(0);

    public int Level => I32(1);
    public int ItemID => I32(2);
    public int Count => I32(3);

    public List<GameItemConf> ReadAwards() => Awards(4, AwardSlots);
}
