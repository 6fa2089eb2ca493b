namespace Zintaro.Platform;

/// <summary>A change that takes its time. It begins by itself and can be shaped until the next step:
/// <c>thing.MoveTo(place, 0.3f).Ease(Ease.OutBack).Delay(0.1f).Then(Land)</c>.</summary>
public abstract class Tween
{
    readonly Motion _motion;
    readonly float _length;
    double _begin;
    Ease _ease = Platform.Ease.OutQuad;
    Curve? _curve;
    Action? _then;
    bool _unscaled;
    bool _begun;

    private protected Tween(Motion motion, SceneObject? owner, float seconds)
    {
        _motion = motion;
        _length = seconds;
        _begin = motion.Clock.Now;
        Owner = owner;
        motion.Add(this);
    }

    /// <summary>The object that the tween ends with.</summary>
    public SceneObject? Owner { get; }

    public bool IsDone { get; private set; }

    public Tween Ease(Ease ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>Shapes the change by a curve from time 0 to 1.</summary>
    public Tween Ease(Curve curve)
    {
        _curve = curve;
        return this;
    }

    /// <summary>Begins later; what the change starts from is read then.</summary>
    public Tween Delay(float seconds)
    {
        _begin += seconds;
        return this;
    }

    /// <summary>Calls when the change has come to its end, not when it is stopped.</summary>
    public Tween Then(Action call)
    {
        _then += call;
        return this;
    }

    /// <summary>Goes on while the game is stopped, as windows do.</summary>
    public Tween Unscaled()
    {
        if (!_unscaled)
            _begin += _motion.Clock.UnscaledNow - _motion.Clock.Now;
        _unscaled = true;
        return this;
    }

    /// <summary>Ends the change where it is.</summary>
    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = true;
        if (_begun)
            End();
    }

    /// <summary>Reads what the change starts from.</summary>
    private protected virtual void Begin() { }

    /// <summary>Shows the part <paramref name="done"/> of the change: from 0 to 1, and beyond where the shape overshoots.</summary>
    private protected abstract void Show(float done);

    /// <summary>Clears up after the change, however it ends.</summary>
    private protected virtual void End() { }

    /// <summary>Whether what is changed still exists.</summary>
    private protected virtual bool IsNeeded => Owner is not { IsDestroyed: true };

    /// <summary>The time until the end, if nothing stops.</summary>
    internal double Remaining => _begin + _length - (_unscaled ? _motion.Clock.UnscaledNow : _motion.Clock.Now);

    internal void Advance(double now, double unscaledNow, bool mayEnd)
    {
        var time = (_unscaled ? unscaledNow : now) - _begin;
        if (time < 0)
            return;
        if (!IsNeeded)
        {
            IsDone = true;
            return;
        }

        if (!_begun)
        {
            _begun = true;
            Begin();
        }

        var part = time < _length ? (float)(time / _length) : 1;
        Show(_curve?.At(part) ?? _ease.At(part));
        if (part < 1 || !mayEnd || IsDone)
            return;
        IsDone = true;
        End();
        _then?.Invoke();
    }
}
