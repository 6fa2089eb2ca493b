namespace ZintaroEngine;

/// <summary>A number of crowns and what it earns, once or in every cycle.</summary>
public sealed class LoopLevelAwardFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 3;

    public static TableColumns Columns { get; } = new("ConfigType:u32,CrownCount:u32," + AwardColumns("Award", AwardSlots));

    /// <summary>0 for a step that is walked once; anything else for one that returns for ever.</summary>
    public uint ConfigType => U32(0);

    public uint CrownCount => U32(1);

    public List<GameItemConf> ReadAwards() => Awards(2, AwardSlots);
}
