using System.Collections.Concurrent;

namespace Zintaro.Platform;

/// <summary>The world's log. Whoever wants the lines listens to <see cref="Written"/>.</summary>
public sealed class Log
{
    readonly List<LogLine> _faults = [];
    readonly ConcurrentQueue<LogLine> _fromElsewhere = new();
    readonly ConcurrentDictionary<string, bool> _saidOnce = new();
    readonly Thread _home = Thread.CurrentThread;

    /// <summary>Tells of every line, always on the world's own thread. What other threads write is told in the next step.</summary>
    public event Action<LogLine>? Written;

    /// <summary>The exceptions that ended a callback, routine or handler. A test with one of them has failed.</summary>
    public IReadOnlyList<LogLine> Faults => _faults;

    public void Info(string text) => Write(LogLevel.Log, text, "");

    public void Warning(string text) => Write(LogLevel.Warning, text, StackWhenHeard());

    /// <summary>Warns of what is missing or wrong for good, and not each time that it is met.</summary>
    public void WarnOnce(string text)
    {
        if (_saidOnce.TryAdd(text, true))
            Warning(text);
    }

    public void Error(string text) => Write(LogLevel.Error, text, StackWhenHeard());

    /// <summary>Logs what ended a call of <paramref name="who"/>.</summary>
    public void Exception(Exception e, string? who = null) =>
        Write(LogLevel.Exception, who is null ? $"{e.GetType().Name}: {e.Message}" : $"{who}: {e.GetType().Name}: {e.Message}", e.ToString());

    /// <summary>Forgets the exceptions so far: for a test that caused them on purpose.</summary>
    public void ForgetFaults() => _faults.Clear();

    internal void Deliver()
    {
        while (_fromElsewhere.TryDequeue(out var line))
            Tell(line);
    }

    void Write(LogLevel level, string text, string stack)
    {
        var line = new LogLine(level, text, stack);
        if (Thread.CurrentThread == _home)
            Tell(line);
        else
            _fromElsewhere.Enqueue(line);
    }

    void Tell(LogLine line)
    {
        if (line.Level == LogLevel.Exception)
            _faults.Add(line);
        Written?.Invoke(line);
    }

    string StackWhenHeard() => Written is null ? "" : Environment.StackTrace;
}
