namespace Zintaro.Platform;

/// <summary>How serious a line of the log is.</summary>
public enum LogLevel
{
    Error,
    Assert,
    Warning,
    Log,
    Exception,
}
