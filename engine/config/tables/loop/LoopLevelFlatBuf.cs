namespace ZintaroEngine;

/// <summary>A pool from which one round of the loop levels is drawn.</summary>
public sealed class LoopLevelFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new(
        "PoolIndex:u16,LevelPool:text,EasyProb:i32,NormalProb:i32,HardProb:i32,EasyScore:f32,NormalScore:f32,HardScore:f32");

    public ushort PoolIndex => U16(0);
    public string? LevelPool => Text(1);
    public int EasyProb => I32(2);
    public int NormalProb => I32(3);
    public int HardProb => I32(4);
    public float EasyScore => F32(5);
    public float NormalScore => F32(6);
    public float HardScore => F32(7);
}
