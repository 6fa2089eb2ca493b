namespace Zintaro.Platform;

/// <summary>One line of the log; <paramref name="Stack"/> is empty for plain information.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, string Stack);
