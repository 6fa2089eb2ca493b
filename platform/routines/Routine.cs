namespace Zintaro.Platform;

/// <summary>A running routine: work that goes on over many steps.</summary>
public sealed class Routine
{
    readonly Stack<IEnumerator<Wait>> _calls = new(1);
    readonly Routines _all;
    bool _inside;
    bool _stopped;
    List<Routine>? _waiters;
    long _since;
    Func<bool>? _condition;
    double _until;

    internal Routine(Routines all, Component host, IEnumerator<Wait> steps)
    {
        _all = all;
        Host = host;
        _calls.Push(steps);
    }

    /// <summary>The component whose object the routine sleeps and ends with.</summary>
    public Component Host { get; }

    public bool IsDone { get; private set; }

    internal WaitKind Waiting { get; private set; }

    /// <summary>Ends the routine: at once if it waits, or when the stretch that is running comes to its next wait.</summary>
    public void Stop()
    {
        if (IsDone)
            return;
        _stopped = true;
        if (!_inside)
            End();
    }

    /// <summary>Whether the wait is over.</summary>
    /// <remarks>Whoever began to wait in this step goes on in the next one at the earliest.</remarks>
    internal bool IsDue(Clock clock) =>
        (Waiting != WaitKind.Frame || clock.Steps > _since) && (_condition is { } holds ? holds() : clock.Now >= _until);

    /// <summary>Runs on to the next wait.</summary>
    internal void Resume()
    {
        if (IsDone || _inside)
            return;
        _inside = true;
        try
        {
            while (!_stopped && Advance())
            {
            }
        }
        catch (Exception e)
        {
            _all.Log.Exception(e, Host.ToString());
            _stopped = true;
        }

        _inside = false;
        if (_stopped || _calls.Count == 0)
            End();
    }

    /// <summary>Runs one stretch; true when the next may follow at once.</summary>
    bool Advance()
    {
        var call = _calls.Peek();
        if (!call.MoveNext())
        {
            _calls.Pop().Dispose();
            return _calls.Count > 0;
        }

        var wait = call.Current;
        Waiting = wait.Kind;
        _condition = null;
        _since = _all.Clock.Steps;
        _until = wait.Length > 0 ? _all.Clock.Now + wait.Length : double.NegativeInfinity;
        switch (wait.For)
        {
            case IEnumerator<Wait> inner:
                _calls.Push(inner);
                return true;
            case Routine { IsDone: true }:
                return true;
            case Routine other:
                (other._waiters ??= []).Add(this);
                _condition = static () => false;
                return false;
            case Func<bool> condition:
                if (condition())
                    return true;
                _condition = condition;
                return false;
            default:
                return false;
        }
    }

    void End()
    {
        if (IsDone)
            return;
        IsDone = true;
        while (_calls.TryPop(out var call))
        {
            try
            {
                call.Dispose();
            }
            catch (Exception e)
            {
                _all.Log.Exception(e, Host.ToString());
            }
        }

        if (_waiters is null)
            return;
        foreach (var waiter in _waiters)
            waiter.Resume();
    }
}
