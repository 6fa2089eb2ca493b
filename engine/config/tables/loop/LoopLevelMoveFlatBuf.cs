namespace ZintaroEngine;

/// <summary>How many moves a level has when it is played in a tower or a loop.</summary>
public sealed class LoopLevelMoveFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("LevelId:u16,EasyMoves:i32,NormalMoves:i32,HardMoves:i32");

    public ushort LevelId => U16(0);
    public int EasyMoves => I32(1);
    public int NormalMoves => I32(2);
    public int HardMoves => I32(3);
}
