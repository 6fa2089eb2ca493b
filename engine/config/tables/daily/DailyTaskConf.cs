using ZintaroEngine;

/// <summary>A kind of daily task.</summary>
public sealed class DailyTaskConf(DailyTaskFlatBuf row)
{
    public DailyTaskFlatBuf flatBuf { get; } = row;
    public int CountA { get; } = row.ACount;
    public int CountARat { get; } = row.ACountRat;
    public int CountB { get; } = row.BCount;
    public int CountBRat { get; } = row.BCountRat;
    public int CountC { get; } = row.CCount;
    public int CountCRat { get; } = row.CCountRat;
    public List<GameItemConf> awardInfoA { get; } = row.ReadAwards(0);
    public List<GameItemConf> awardInfoB { get; } = row.ReadAwards(1);
    public List<GameItemConf> awardInfoC { get; } = row.ReadAwards(2);

    /// <summary>The weight with which the task is drawn for a tier.</summary>
    public int GetRat(int level) => level switch
    {
        0 => CountARat,
        1 => CountBRat,
        2 => CountCRat,
        _ => 0,
    };
}
