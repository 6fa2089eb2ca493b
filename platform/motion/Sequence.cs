namespace Zintaro.Platform;

/// <summary>Tweens, pauses and calls in a row: <c>thing.Sequence().Append(thing.FadeTo(1, 0.2f)).Wait(1).Call(Close)</c>.</summary>
public sealed class Sequence
{
    readonly Motion _motion;
    readonly SceneObject? _owner;
    readonly List<Tween> _parts = [];
    double _start;
    double _last;
    double _end;
    bool _unscaled;

    internal Sequence(Motion motion, SceneObject? owner)
    {
        _motion = motion;
        _owner = owner;
        _start = Now;
    }

    public bool IsDone => _parts.TrueForAll(static p => p.IsDone);

    /// <summary>Goes on while the game is stopped. To be said before anything is added.</summary>
    public Sequence Unscaled()
    {
        _unscaled = true;
        _start = Now;
        return this;
    }

    /// <summary>Has <paramref name="tween"/> begin when all that was added before is done.</summary>
    public Sequence Append(Tween tween) => Add(tween, _end);

    /// <summary>Has <paramref name="tween"/> begin together with the one added last.</summary>
    public Sequence Join(Tween tween) => Add(tween, _last);

    public Sequence Wait(float seconds)
    {
        _end += seconds;
        return this;
    }

    /// <summary>Calls when all that was added before is done.</summary>
    public Sequence Call(Action call) => CallAt((float)_end, call);

    /// <summary>Calls <paramref name="seconds"/> after the start of the sequence.</summary>
    public Sequence CallAt(float seconds, Action call)
    {
        var last = _last;
        Add(new CallTween(_motion, _owner).Then(call), seconds);
        _last = last;
        return this;
    }

    public void Stop()
    {
        foreach (var part in _parts)
            part.Stop();
    }

    double Now => _unscaled ? _motion.Clock.UnscaledNow : _motion.Clock.Now;

    Sequence Add(Tween tween, double at)
    {
        if (_unscaled)
            tween.Unscaled();
        var passed = Now - _start;
        tween.Delay((float)(at - passed));
        _motion.ToLast(tween);
        _parts.Add(tween);
        _last = at;
        _end = Math.Max(_end, passed + tween.Remaining);
        return this;
    }
}
