namespace ZintaroEngine;

/// <summary>One chapter of the level map.</summary>
public sealed class BackgroundDBFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("StartLevId:i32,EndLevId:i32,BackgroundIndex:i16,LevelMapName:text");

    public int StartLevId => I32(0);
    public int EndLevId => I32(1);
    public short BackgroundIndex => I16(2);
    public string? LevelMapName => Text(3);
}
