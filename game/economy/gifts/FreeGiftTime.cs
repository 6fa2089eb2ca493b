/// <summary>When the last free gift was given, and how long the next one takes.</summary>
public static class FreeGiftTime
{
    /// <summary>The moment of the last gift, in ticks.</summary>
    public const string LastTimeKey = "LastFreeGiftTimeTicks";

    static readonly TimeSpan Period = TimeSpan.FromMinutes(10), LongAgo = TimeSpan.FromDays(7);

    /// <summary>The moment of the next gift. A stored one that is missing or unreadable is replaced by one long ago.</summary>
    public static DateTime Next()
    {
        if (!long.TryParse(PrefsWrap.GetString(LastTimeKey), out var ticks) || ticks < 0 || ticks > (DateTime.MaxValue - Period).Ticks)
            PrefsWrap.SetString(LastTimeKey, $"{ticks = (World.Current.Clock.Local - LongAgo).Ticks}");
        return new DateTime(ticks) + Period;
    }

    public static void StoreNow() => PrefsWrap.SetString(LastTimeKey, $"{World.Current.Clock.LocalTicks}");

    /// <summary>"09:59", or nothing when the gift is ready. A clock that was set back does not lengthen the wait.</summary>
    internal static string Left(DateTime next) =>
        next - World.Current.Clock.Local is { TotalSeconds: >= 1 } left && left <= Period ? $"{left.Minutes:00}:{left.Seconds:00}" : "";
}
