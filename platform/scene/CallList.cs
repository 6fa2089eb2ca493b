namespace Zintaro.Platform;

/// <summary>The components that take part in one regular call, in the order in which they were made.</summary>
sealed class CallList(Operations operation)
{
    readonly List<Component> _all = [];
    bool _someEnded;

    public int Count => _all.Count;

    public void Add(Component component)
    {
        if ((component.Operations & operation) != 0)
            _all.Add(component);
    }

    /// <summary>Calls all that have started. What joins meanwhile waits for the next step.</summary>
    public void Call(Action<Component> call)
    {
        var count = _all.Count;
        for (var i = 0; i < count; i++)
        {
            var component = _all[i];
            if (component is { Started: true, IsRunning: true })
                component.Call(call);
        }
    }

    /// <summary>Calls all that run, whether they have started or not.</summary>
    public void Tell(Action<Component> call)
    {
        foreach (var component in _all.ToArray())
            if (component.IsRunning)
                component.Call(call);
    }

    public void Ended(Component component) => _someEnded |= (component.Operations & operation) != 0;

    public void Sweep()
    {
        if (!_someEnded)
            return;
        _all.RemoveAll(static c => c.IsDestroyed);
        _someEnded = false;
    }
}
