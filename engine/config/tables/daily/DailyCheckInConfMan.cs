using ZintaroEngine;

/// <summary>Knows what each day of the check-in gives.</summary>
public sealed class DailyCheckInConfMan : ConfMan<DailyCheckInFlatBuf>
{
    /// <summary>The check-ins of a week. After the last comes the first again.</summary>
    public const int DaysOfTheWeek = 7;

    readonly Dictionary<int, DailyAwardInfo> _dailyDict = [];

    /// <summary>The check-ins of a month that bring a larger gift.</summary>
    public static ReadOnlySpan<int> GreatDays => [8, 15, 22, 30];

    public DailyAwardInfo? GetInfo(int day) => _dailyDict.GetValueOrDefault(day);

    protected override void Clear() => _dailyDict.Clear();

    protected override void Add(DailyCheckInFlatBuf row, int index) =>
        _dailyDict.Add(row.Day, new DailyAwardInfo { day = row.Day, awardItemList = row.ReadAwards() });
}
