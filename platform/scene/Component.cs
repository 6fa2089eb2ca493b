namespace Zintaro.Platform;

/// <summary>Something that a scene object does. The world calls the operations that a component overrides.</summary>
public abstract class Component
{
    SceneObject _object = null!;
    bool _enabled = true;
    bool _woken;
    bool _running;

    /// <summary>The object that this component belongs to.</summary>
    public SceneObject Object => _object;

    public World World => _object.World;

    /// <summary>The component's own switch.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            if (_object is not null)
                Refresh();
        }
    }

    /// <summary>Whether the component is switched on and its object is active.</summary>
    public bool IsRunning => _running && !IsDestroyed;

    /// <summary>True from the moment that destroying it, or its object, was asked for.</summary>
    public bool IsDestroyed { get => field || _object is { IsDestroyed: true }; private set; }

    internal bool Started { get; set; }

    internal Operations Operations { get; private set; }

    protected Clock Clock => World.Clock;
    protected Rng Random => World.Random;
    protected Log Log => World.Log;

    public Vector3 Position
    {
        get => _object.Position;
        set => _object.Position = value;
    }

    /// <summary>Once, when the object is active for the first time; inside the call that makes it.</summary>
    protected internal virtual void OnWake() { }

    /// <summary>Each time the component begins to run.</summary>
    protected internal virtual void OnEnabled() { }

    /// <summary>Once, before the first step that the component takes part in.</summary>
    protected internal virtual void OnStart() { }

    protected internal virtual void OnStep() { }

    protected internal virtual void OnFixedStep() { }

    protected internal virtual void OnLateStep() { }

    /// <summary>Each time the component ceases to run, also before it is destroyed.</summary>
    protected internal virtual void OnDisabled() { }

    /// <summary>Once, at the end of the step in which it was destroyed, if it ever woke.</summary>
    protected internal virtual void OnDestroyed() { }

    /// <summary>Each time the object gets another parent. An object that is to keep its place in the world gets that back only afterwards.</summary>
    protected internal virtual void OnParentChanged() { }

    protected internal virtual void OnSceneLoaded(string scene) { }

    protected internal virtual void OnPaused(bool paused) { }

    protected internal virtual void OnQuit() { }

    /// <summary>In each frame of a window: names the controls of a tool or a debug panel.</summary>
    protected internal virtual void OnGui(IDebugGui gui) { }

    public T? Get<T>() where T : class => _object.Get<T>();

    /// <summary>Runs <paramref name="steps"/> up to its first wait, now, and goes on with it as its waits end.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => World.Routines.Start(this, steps);

    /// <summary>Ends all routines that this component hosts.</summary>
    public void StopRoutines() => World.Routines.StopAll(this);

    /// <summary>Calls once after <paramref name="seconds"/> of game time, unless the object sleeps by then.</summary>
    public Routine After(float seconds, Action call) => StartRoutine(Routines.Later(seconds, call));

    /// <summary>Calls after <paramref name="first"/> seconds and then every <paramref name="period"/>.</summary>
    public Routine Every(float first, float period, Action call) => StartRoutine(Routines.Again(first, period, call));

    /// <summary>Takes this component off its object, at the end of the step.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        World.Scenes.SweepLater(this);
    }

    public override string ToString() => $"{GetType().Name} of {_object}";

    internal void Join(SceneObject owner)
    {
        if (_object is not null)
            throw new InvalidOperationException($"{this} can't join a second object.");
        _object = owner;
        Operations = Overrides.Of(GetType());
    }

    /// <summary>Brings the component in line with its switch and its object.</summary>
    internal void Refresh()
    {
        if (!_woken)
        {
            if (!_object.IsActive || IsDestroyed)
                return;
            _woken = true;
            Call(static c => c.OnWake());
        }

        var running = _enabled && _object.IsActive && !IsDestroyed;
        if (running == _running)
            return;
        _running = running;
        if (running)
        {
            if (!Started)
                World.Scenes.StartLater(this);
            Call(static c => c.OnEnabled());
        }
        else
        {
            Call(static c => c.OnDisabled());
        }
    }

    /// <summary>Makes the last calls, once.</summary>
    internal void End()
    {
        IsDestroyed = true;
        World.Scenes.Ended(this);
        if (_object.Hosted > 0)
            World.Routines.StopAll(this);
        if (_running)
        {
            _running = false;
            Call(static c => c.OnDisabled());
        }

        if (!_woken)
            return;
        _woken = false;
        Call(static c => c.OnDestroyed());
    }

    /// <summary>Makes one call; an exception ends that call only and is logged.</summary>
    internal void Call(Action<Component> call)
    {
        try
        {
            call(this);
        }
        catch (Exception e)
        {
            Log.Exception(e, ToString());
        }
    }
}
