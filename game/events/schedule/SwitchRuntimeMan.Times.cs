using System.Globalization;
using ZintaroEngine;
using static ActivityTimeType;
using static VoZurovaRevevo.Triple.TripleEngineData;

/// <content>How many whole seconds an event has left: <see cref="Closed"/> while it is not running, <see cref="Endless"/> without an end.</content>
public sealed partial class SwitchRuntimeMan
{
    public const int Closed = 0, Endless = -1;

    const long Hour = 3600, Day = 24 * Hour;
    const int HoursOfAWeek = 168, DurationOfRow = -1;

    static DateTime Now => World.Current.Clock.Local;

    /// <summary>The milliseconds since 1970 at a local time.</summary>
    public long DateTimeToStamp(DateTime now) => TripleEngineData.DateTimeToStamp(now);

    public int GetActivityCloseTime(switchType t) =>
        Table.GetInfo(t) is not { } row ? Closed : t == switchType.turtleRace ? GetTurtleCloseTime() : GetLastTime(row);

    /// <summary>Until the row's end date or the end of its hours since the player came, whichever is first.</summary>
    public int GetCloseLastTime(switchType t) => Table.GetInfo(t) is { } row
        ? Math.Min(GetCloseTimeByTimeSection(row) is not Endless and var left ? left : int.MaxValue, GetCloseTimeByRegistTime(row))
        : Closed;

    public int GetLastTime(SwitchFlatBuf? row) => row is null ? Closed : TimeTypeOf(row) switch
    {
        always or maxLevelComplete => Endless,
        timeFromReg => GetCloseTimeByRegistTime(row),
        week_oneday_duration => GetCloseTimeByWeek(row),
        startEnd => GetCloseTimeByTimeSection(row),
        loginStart => GetCloseTimeByLoginStart(row),
        week_muldays_duration => GetCloseTimeByWeekdaysDuration(row),
        loop => GetCloseTimeByLoop(row, DurationOfRow),
        levelInterval or open_in_some_level => Number(row.StartTime) is > 0 and var hours ? GetCloseTimeByLoop(row, hours) : Endless,
        weekdays => GetCloseTimeByWeekdays(row),
        week_twice_muldays_duration => GetWeekMulOpenRemainTime(row),
        _ => Closed,
    };

    public int GetCloseTimeByTimeSection(SwitchFlatBuf row) => GetCloseTimeByTimeSection(row, Now);

    /// <summary>A date that can't be read counts as the earliest there is.</summary>
    public int GetCloseTimeByTimeSection(SwitchFlatBuf row, DateTime now) =>
        row.StartTime is null or "" or NoTime || row.EndTime is null or "" or NoTime
            ? Endless
            : GetCloseTimeByTimeSection(ReadTime(row.StartTime) ?? default, ReadTime(row.EndTime) ?? default, now);

    public int GetCloseTimeByTimeSection(DateTime start, DateTime end, DateTime now) =>
        now < start ? Closed : Left((DateTimeToStamp(end) - DateTimeToStamp(now)) / 1000);

    public int GetCloseTimeByRegistTime(SwitchFlatBuf row) =>
        RegisterTime() is { } time ? LeftOf(Seconds(time) + row.RegisterTime * Day, row.Duration) : Closed;

    public int GetCloseTimeByLoginStart(SwitchFlatBuf row) =>
        row.Duration > HoursOfAWeek ? Endless : LeftOf(Seconds(StoredStart(row) ?? Now), row.Duration);

    /// <param name="duration">In hours; -1 for that of the row.</param>
    public int GetCloseTimeByLoop(SwitchFlatBuf row, int duration) =>
        LeftOf(GetStartTime(row), duration == DurationOfRow ? row.Duration : duration);

    public int GetCrownRankingCloseTime()
    {
        var server = Qv_ServerGameData.Instance;
        return GetCloseTimeByTimeSection(server.crownRankingStartTime, server.crownRankingEndTime, server.serverTime);
    }

    public int GetTurtleCloseTime() => ServerGameData.Instance.turtleActivityData is { } race
        ? GetCloseTimeByTimeSection(race.startDateTime, race.endDateTime, Qv_ServerGameData.Instance.serverTime)
        : Closed;

    /// <summary>When the event's cycle began, in seconds. Without a stored start, or with one in the future, it begins now.</summary>
    public long GetStartTime(SwitchFlatBuf row)
    {
        var now = Now;
        if (StoredStart(row) is { } start && start <= now)
            return Seconds(start);
        PrefsWrap.SetString(StartKey(IdOf(row)), now.ToString(EngineCommonFun.TIME_FORMAT, CultureInfo.InvariantCulture));
        return Seconds(now);
    }

    /// <summary>The hours between two cycles.</summary>
    public int GetLoopInterval(SwitchFlatBuf row) => TimeTypeOf(row) == loop ? Number(row.StartTime) ?? 0 : 0;

    /// <summary>The seconds since the next cycle is due; negative before.</summary>
    public long GetCurrentTimeToResetTime(SwitchFlatBuf row) => -GetStartTime(row) + Seconds(Now) - GetLoopInterval(row) * Hour - row.Duration * Hour;

    static ActivityTimeType TimeTypeOf(SwitchFlatBuf row) => (ActivityTimeType)row.TimeType;

    static string StartKey(switchType t) => string.Format(Configure.activity_start_time, (int)t);

    static DateTime? StoredStart(SwitchFlatBuf row) => StoredTime(StartKey(IdOf(row)));

    static DateTime? StoredTime(string key) => ReadTime(PrefsWrap.GetString(key));

    static int? Number(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;

    static int Left(long seconds) => (int)Math.Clamp(seconds, Closed, int.MaxValue);

    long Seconds(DateTime time) => DateTimeToStamp(time) / 1000;

    /// <summary>What is left of some hours from a start.</summary>
    int LeftOf(long start, int hours) => Seconds(Now) is var now && now >= start ? Left(start + hours * Hour - now) : Closed;
}
