namespace Zintaro.Platform;

/// <summary>Plays clips on its object. It runs without a window too, because rules wait for clips.</summary>
public abstract class Playback : Component
{
    Clip _clip = Clip.None;
    SceneObject?[] _targets = [];
    double _time;
    double _called;
    int _start;

    /// <summary>How fast clips run; a negative speed runs them backwards, 0 holds them still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Names this kind of object: the clip "Idle" of the family "snail" is looked for as "snail/Idle" first.</summary>
    public string Family { get; set; } = "";

    /// <summary>How much of the clip is done; 1 is its end, and it goes on growing as time passes or the clip begins again.</summary>
    public float Progress => _clip.Length > 0 ? (float)(_time / _clip.Length) : 1;

    /// <summary>Whether steps move it on. Most players rest most of the time, and then cost no call.</summary>
    internal bool IsAdvancing { get; private protected set; }

    /// <summary>The length of a clip by its name, or 0 when there is none.</summary>
    public float Length(string clip) => Peek(clip)?.Length ?? 0;

    internal void Advance()
    {
        var start = _start;
        _time += Clock.Step * Speed;
        Show();
        MakeCalls();
        // A call may have started another clip.
        if (start == _start)
            OnAdvanced(!_clip.Loops && (Speed < 0 ? _time <= 0 : _time >= _clip.Length));
    }

    protected internal override void OnEnabled() => World.Motion.Add(this);

    protected internal override void OnDisabled() => World.Motion.Remove(this);

    private protected abstract void OnAdvanced(bool ended);

    /// <summary>Begins a clip at a part of its length and shows the object as it is there.</summary>
    private protected void Begin(string name, float from)
    {
        _start++;
        _clip = Peek(name) ?? World.Clips.Find(name) ?? Clip.None;
        _time = from * _clip.Length;
        _called = Speed < 0 ? Math.BitIncrement(_time) : Math.BitDecrement(_time);
        if (_targets.Length < _clip.Tracks.Length)
            _targets = new SceneObject?[_clip.Tracks.Length];
        for (var i = 0; i < _clip.Tracks.Length; i++)
        {
            var child = _clip.Tracks[i].Child;
            _targets[i] = child is null ? Object : Object.Child(child);
            // A destroyed object plays on until the end of the step, without its children.
            if (_targets[i] is null && !IsDestroyed)
                Log.ErrorOnce($"The clip \"{_clip.Name}\" finds no \"{child}\" in {Object.Name}.");
        }

        Show();
    }

    Clip? Peek(string clip) => (Family.Length > 0 ? World.Clips.Peek(Family, clip) : null) ?? World.Clips.Peek(clip);

    void Show()
    {
        var time = (float)(_clip.Loops && _clip.Length > 0 ? _time - Math.Floor(_time / _clip.Length) * _clip.Length : _time);
        for (var i = 0; i < _clip.Tracks.Length; i++)
            if (_targets[i].Alive() is { } target)
                _clip.Tracks[i].Show(target, time);
    }

    /// <summary>Says all words between the last time and this one, in each round anew.</summary>
    void MakeCalls()
    {
        var (from, to, start) = (_called, _time, _start);
        _called = to;
        foreach (var call in _clip.Calls)
        {
            var at = (double)call.At;
            if (_clip.Loops && _clip.Length > 0)
                at += Math.Ceiling((Math.Min(from, to) - at) / _clip.Length) * _clip.Length;
            if (to > from ? at <= from || at > to : at >= from || at < to)
                continue;
            for (var i = 0; i < Object.Components.Count && start == _start; i++)
                if (Object.Components[i] is IHearClips hearer && !Object.Components[i].IsDestroyed)
                    hearer.OnClipCall(call.Name, call.Argument);
        }
    }
}
