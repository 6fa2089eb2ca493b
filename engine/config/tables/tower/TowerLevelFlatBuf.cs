namespace ZintaroEngine;

/// <summary>One level of a tower: where it stands, and from what it is drawn.</summary>
public sealed class TowerLevelFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new(
        "Level:u16,Floor:u16,LevelIndex:u16,LevelPool:text,EasyProb:i32,NormalProb:i32,HardProb:i32");

    /// <summary>The lowest opened level of the players who get this tower.</summary>
    public ushort Level => U16(0);

    public ushort Floor => U16(1);
    public ushort LevelIndex => U16(2);
    public string? LevelPool => Text(3);
    public int EasyProb => I32(4);
    public int NormalProb => I32(5);
    public int HardProb => I32(6);
}
