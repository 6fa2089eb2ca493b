using System.Text.RegularExpressions;

namespace VoZurovaRevevo.Core;

/// <summary>The engine's own lines in the log, tagged and coloured.</summary>
public static partial class DebugWrap
{
    const string Tag = "[DoZadideDid]";

    public static void Log(string message, debugLogColor color = debugLogColor.white) => World.Current.Log.Info(Line(message, color));

    public static void LogWarning(string message, debugLogColor color = debugLogColor.white) => World.Current.Log.Warning(Line(message, color));

    public static void LogError(string message, debugLogColor color = debugLogColor.white) => World.Current.Log.Error(Line(message, color));

    public static void LogWarningFormat(string format, debugLogColor color, params object?[] args) =>
        World.Current.Log.Warning(string.Format(Line(format, color), args));

    /// <summary>A line of the log without the tags of its colours.</summary>
    public static string Plain(string line) => Markup().Replace(line, "");

    [GeneratedRegex("<color=[^>]*>|</color>")]
    private static partial Regex Markup();

    static string Line(string message, debugLogColor color) => $"<color={color}>{Tag}{message}</color>";
}
