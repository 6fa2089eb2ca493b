using System.Collections.Concurrent;

namespace Zintaro.Platform;

/// <summary>Work on other threads, whose results come back at one place in the step.</summary>
public sealed class Threads(Log log)
{
    readonly ConcurrentQueue<Action> _results = new();
    int _running;

    /// <summary>Runs <paramref name="work"/> on another thread and hands its result, or its failure, to this world's next step.</summary>
    public void Run<T>(Func<T> work, Action<T> done, Action<Exception>? failed = null)
    {
        Interlocked.Increment(ref _running);
        Task.Run(() =>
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

            Interlocked.Decrement(ref _running);
        });
    }

    /// <summary>Has <paramref name="call"/> run in the next step. Any thread may ask.</summary>
    public void Post(Action call) => _results.Enqueue(call);

    /// <summary>Waits until all work is done, so that the next step has its results: without a window a minute of game time is over in no time.</summary>
    public void Finish() => SpinWait.SpinUntil(() => Volatile.Read(ref _running) == 0);

    internal void Deliver()
    {
        log.Deliver();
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
