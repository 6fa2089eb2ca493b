namespace Zintaro.Platform;

/// <summary>Is always in one state, plays the clip of that name, and goes from state to state as its table says.</summary>
public sealed class StatePlayer : Playback
{
    readonly Dictionary<string, StateValue> _values = [];

    /// <summary>What leads from state to state. Without a table, states are only played by name.</summary>
    public StateTable? Table { get; set; }

    /// <summary>The name of the state that it is in.</summary>
    public string State { get; private set; } = "";

    /// <summary>The length of the clip that plays.</summary>
    public float StateLength => Length(State);

    public event Action<string>? Entered;

    public event Action<string>? Exited;

    /// <summary>Goes to a state at once, also to the one that it is in, and plays it from a part of its length.</summary>
    public void Play(string state, float from = 0)
    {
        var old = State;
        State = state;
        IsAdvancing = true;
        Begin(state, from);
        if (old.Length > 0)
            Exited?.Invoke(old);
        if (State == state)
            Entered?.Invoke(state);
    }

    public void SetTrigger(string name) => _values[name] = new StateValue(1, IsTrigger: true);

    public void SetBool(string name, bool value) => _values[name] = new StateValue(value ? 1 : 0);

    public void SetInteger(string name, int value) => _values[name] = new StateValue(value);

    public void SetFloat(string name, float value) => _values[name] = new StateValue(value);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (!IsAdvancing && Table is { First.Length: > 0 })
            Play(Table.First);
    }

    /// <summary>An object that slept begins anew; switching off the player alone holds it still.</summary>
    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        if (Object.IsActive)
            return;
        IsAdvancing = false;
        _values.Clear();
        State = "";
    }

    private protected override void OnAdvanced(bool ended)
    {
        if (Table?.Next(State, Progress >= 1, _values) is { } next)
            Play(next);
    }
}
