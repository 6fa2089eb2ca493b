namespace Zintaro.Platform;

/// <summary>Tweens, pauses and calls in a row: <c>thing.Sequence().Append(thing.FadeTo(1, 0.2f)).Wait(1).Call(Close)</c>.</summary>
public sealed class Sequence
{
    readonly Motion _motion;
    readonly SceneObject? _owner;
    readonly double _start;
    double _last;
    double _end;

    internal Sequence(Motion motion, SceneObject? owner)
    {
        _motion = motion;
        _owner = owner;
        _start = motion.Clock.Now;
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

    Sequence Add(Tween tween, double at)
    {
        var passed = _motion.Clock.Now - _start;
        tween.Delay((float)(at - passed));
        _motion.ToLast(tween);
        _last = at;
        _end = Math.Max(_end, passed + tween.Remaining);
        return this;
    }
}
