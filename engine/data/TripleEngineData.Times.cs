using System.Globalization;

namespace VoZurovaRevevo.Triple;

/// <content>The times between which activities run: fixed dates, or seconds since the player began.</content>
public sealed partial class TripleEngineData
{
    /// <summary>In a table or a stored value: there is no date.</summary>
    public const string NoTime = "0";

    static DateTime Epoch => DateTime.UnixEpoch.ToLocalTime();

    /// <summary>The milliseconds since 1970 at a local time.</summary>
    public static long DateTimeToStamp(DateTime time) => (time - Epoch).Ticks / TimeSpan.TicksPerMillisecond;

    public static DateTime StampToDateTime(string ms) => Epoch.AddMilliseconds(long.Parse(ms, CultureInfo.InvariantCulture));

    /// <summary>Whether now lies between two dates; without one of them always.</summary>
    public bool IsInTime(string start, string end) =>
        ReadTime(start) is not { } first || ReadTime(end) is not { } last || (first <= World.Clock.Local && World.Clock.Local <= last);

    /// <summary>The milliseconds until a date; 0 when it is over or there is none.</summary>
    public long ActHaveTime(string end) => ReadTime(end) is { } last ? Math.Max(0, (last - World.Clock.Local).Ticks / TimeSpan.TicksPerMillisecond) : 0;

    public int ActHaveTimeInt(string end) => (int)Math.Min(int.MaxValue, ActHaveTime(end) / 1000);

    /// <summary>Whether the player began after <paramref name="start"/> and at most <paramref name="end"/> seconds ago.</summary>
    public bool IsInTimeByRegister(string start, string end) =>
        RegisterTime() is { } began && !(ReadTime(start) > began) && World.Clock.Local <= began.AddSeconds(Seconds(end));

    /// <summary>What is left of the <paramref name="end"/> seconds since the player began.</summary>
    public int ActHaveTimeIntByRegister(string end) =>
        RegisterTime() is { } began ? Math.Max(0, (int)(began.AddSeconds(Seconds(end)) - World.Clock.Local).TotalSeconds) : 0;

    static double Seconds(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out var seconds) ? seconds : 0;

    public static DateTime? ReadTime(string? text) => text != NoTime && EngineCommonFun.ParseDateTime(text, out var time) ? time : null;

    /// <summary>When the player began; null if no date is stored.</summary>
    public static DateTime? RegisterTime()
    {
        var stored = PrefsWrap.GetString(Configure.register_date_time, NoTime);
        var time = ReadTime(stored);
        Configure.instance.registerDateTime = time is null ? NoTime : stored;
        return time;
    }
}
