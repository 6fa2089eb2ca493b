namespace VoZurovaRevevo.Triple;

/// <summary>Lives that come back one after another.</summary>
public static class Countdown
{
    /// <summary>How many came back in <paramref name="elapsed"/> seconds, and the seconds until the next one.</summary>
    public static (int gained, double rest) Advance(double rest, double period, double elapsed)
    {
        if (elapsed < rest)
            return (0, rest - elapsed);
        var sinceFirst = elapsed - rest;
        var more = Math.Floor(sinceFirst / period);
        return ((int)more + 1, period - (sinceFirst - more * period));
    }
}
