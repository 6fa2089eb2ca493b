namespace ZintaroEngine;

/// <summary>A sector of the lucky wheel; the last row is the bonus of the day's last spin.</summary>
public sealed class LuckySpinFlatBuf : TableRow, ITableRow
{
    const int AwardSlots = 3;

    public static TableColumns Columns { get; } = new("Pos:i8,ID:i32,ProbStart:i16,ProtEnd:i16," + AwardColumns("Award", AwardSlots));

    public sbyte Pos => I8(0);

    /// <summary>The item whose icon the sector shows.</summary>
    public int ID => I32(1);

    /// <summary>The first roll out of 0 to 99 that stops here.</summary>
    public short ProbStart => I16(2);

    /// <summary>The first roll that no longer stops here.</summary>
    public short ProtEnd => I16(3);

    public List<GameItemConf> ReadAwards() => Awards(4, AwardSlots);
}
