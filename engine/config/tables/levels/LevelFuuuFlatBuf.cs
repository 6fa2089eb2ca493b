namespace ZintaroEngine;

/// <summary>When a player who lags behind in a range of levels gets helpful refills.</summary>
public sealed class LevelFuuuFlatBuf : TableRow, ITableRow
{
    /// <summary>A level is measured at every twentieth of its moves but the first and the last.</summary>
    public const int CheckPoints = 19;

    const int FirstCheckPoint = 4;

    public static TableColumns Columns { get; } = new(
        "StartLevId:i32,EndLevId:i32,MinTargetNum:i32,FailedCount:i32,"
        + string.Join(',', Enumerable.Range(1, CheckPoints).Select(n => $"FuuuValue{n}:i32")));

    public int StartLevId => I32(0);
    public int EndLevId => I32(1);
    public int MinTargetNum => I32(2);
    public int FailedCount => I32(3);

    /// <summary>The effort that a player on course still needs at a check point, counted from 1.</summary>
    public int FuuuValue(int checkPoint) => I32(FirstCheckPoint + checkPoint - 1);
}
