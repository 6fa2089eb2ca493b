namespace ZintaroEngine;

/// <summary>Whether a level has a second variant that is being compared with the first.</summary>
public sealed class LevelABFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("LevelId:u16,NeedAB:i8");

    public ushort LevelId => U16(0);
    public sbyte NeedAB => I8(1);
}
