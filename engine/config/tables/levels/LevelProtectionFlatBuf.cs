namespace ZintaroEngine;

/// <summary>How fast a range of levels thins out its colours for a player who keeps failing.</summary>
public sealed class LevelProtectionFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("StartLevId:u16,EndLevId:u16,MaxPerDay:u16,FailCount:i8,Value:i16,Step:i16");

    public ushort StartLevId => U16(0);
    public ushort EndLevId => U16(1);
    public ushort MaxPerDay => U16(2);
    public sbyte FailCount => I8(3);
    public short Value => I16(4);
    public short Step => I16(5);
}
