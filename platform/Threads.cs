using System.Collections.Concurrent;

namespace Zintaro.Platform;

/// <summary>Work on other threads, whose results come back at one place in the step.</summary>
public sealed class Threads(Log log)
{
    readonly ConcurrentQueue<Action> _results = new();

    /// <summary>Runs <paramref name="work"/> on another thread and hands its result, or its failure, to this world's next step.</summary>
    public void Run<T>(Func<T> work, Action<T> done, Action<Exception>? failed = null) => Task.Run(() =>
    {
        try
        {
            var result = work();
            _results.Enqueue(() => done(result));
        }
        catch (Exception e)
        {
            _results.Enqueue(() => (failed ?? (error => log.Exception(error)))(e));
        }
    });

    /// <summary>Has <paramref name="call"/> run in the next step. Any thread may ask.</summary>
    public void Post(Action call) => _results.Enqueue(call);

    internal void Deliver()
    {
        for (var waiting = _results.Count; waiting > 0 && _results.TryDequeue(out var result); waiting--)
        {
            try
            {
                result();
            }
            catch (Exception e)
            {
                log.Exception(e);
            }
        }
    }
}
