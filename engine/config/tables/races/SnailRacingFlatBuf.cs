namespace ZintaroEngine;

/// <summary>One platform of a snail's climb.</summary>
public sealed class SnailRacingFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 5;

    public static TableColumns Columns { get; } = new("Level:i32,Floor:i32," + AwardColumns("Award", AwardSlots));

    /// <summary>The lowest opened level of the players who get this climb.</summary>
    public int Level => I32(0);

    /// <summary>The height of the platform's top.</summary>
    public int Floor => I32(1);

    public List<GameItemConf> ReadAwards() => Awards(2, AwardSlots);
}
