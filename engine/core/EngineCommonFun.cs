using System.Globalization;

namespace VoZurovaRevevo.Core;

/// <summary>Times as they are stored, and the draw by weights.</summary>
public static class EngineCommonFun
{
    public const string TIME_FORMAT = "yyyy/MM/dd HH:mm:ss";

    const string Never = "1900/04/30 00:00:00";

    public static string NowDateTimeToString() => World.Current.Clock.Local.ToString(TIME_FORMAT, CultureInfo.InvariantCulture);

    /// <summary>The stamp that means "not yet" or "none".</summary>
    public static string NewDateTimeToString() => Never;

    public static bool ParseDateTime(string? s, out DateTime dateTime)
    {
        dateTime = default;
        if (string.IsNullOrEmpty(s))
            return false;
        if (DateTime.TryParse(s, CultureInfo.InvariantCulture, out dateTime))
            return true;
        DebugWrap.Log($"ParseDateTime {s} failed!", debugLogColor.orange);
        return false;
    }

    public static bool CheckDateTimeStrFormat(string? s) => ParseDateTime(s, out _);

    /// <summary>Draws an index, each as often as its weight says; -1 when no weight is above 0.</summary>
    public static int GetIndexByProbability(params ReadOnlySpan<int> probabilityList)
    {
        var sum = 0;
        foreach (var weight in probabilityList)
            sum += weight;

        var drawn = World.Current.Random.Range(0, sum);
        for (var i = 0; i < probabilityList.Length; i++)
        {
            if (drawn < probabilityList[i])
                return i;
            drawn -= probabilityList[i];
        }

        return -1;
    }
}
