using ZintaroEngine;

/// <summary>Knows what each day of the check-in gives.</summary>
public sealed class DailyCheckInConfMan : ConfMan<DailyCheckInFlatBuf>
{
    readonly Dictionary<int, DailyAwardInfo> _dailyDict = [];

    public DailyAwardInfo? GetInfo(int day) => _dailyDict.GetValueOrDefault(day);

    protected override void Clear() => _dailyDict.Clear();

    protected override void Add(DailyCheckInFlatBuf row, int index) =>
        _dailyDict.Add(row.Day, new DailyAwardInfo { day = row.Day, awardItemList = row.ReadAwards() });
}
