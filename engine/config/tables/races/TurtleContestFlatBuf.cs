namespace ZintaroEngine;

/// <summary>What a finishing place of the turtle contest gives.</summary>
public sealed class TurtleContestFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 5;

    public static TableColumns Columns { get; } = new("Floor:i32," + AwardColumns("Award", AwardSlots));

    /// <summary>The place; 1 is the winner's.</summary>
    public int Floor => I32(0);

    public List<GameItemConf> ReadAwards() => Awards(1, AwardSlots);
}
