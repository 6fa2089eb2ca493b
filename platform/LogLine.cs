namespace Zintaro.Platform;

/// <summary>One line of the log; <paramref name="Stack"/> is empty for plain information.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, string Stack)
{
    /// <summary>Whether something went wrong. Such a line fails the test in which it is written.</summary>
    public bool IsError => Level is LogLevel.Error or LogLevel.Assert or LogLevel.Exception;
}
