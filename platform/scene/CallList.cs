using System.Collections.Concurrent;

namespace Zintaro.Platform;

/// <summary>The components that override one operation, in the order in which they were made.</summary>
sealed class CallList(string operation)
{
    static readonly ConcurrentDictionary<(Type, string), bool> Overrides = new();

    readonly List<Component> _all = [];

    public void Add(Component component)
    {
        if (Overrides.GetOrAdd((component.GetType(), operation), static key => Overriding(key.Item1, key.Item2)))
            _all.Add(component);
    }

    /// <summary>Calls all that have started. What joins meanwhile waits for the next step.</summary>
    public void Call(Action<Component> call)
    {
        var count = _all.Count;
        for (var i = 0; i < count; i++)
        {
            var component = _all[i];
            if (component is { IsRunning: true, Started: true, IsDestroyed: false })
                component.Call(call);
        }
    }

    /// <summary>Those that run now, as a copy.</summary>
    public Component[] Living() => [.. _all.Where(c => c is { IsRunning: true, IsDestroyed: false })];

    public void Sweep() => _all.RemoveAll(static c => c.IsDestroyed);

    static bool Overriding(Type type, string operation)
    {
        for (var at = type; at != typeof(Component); at = at!.BaseType)
            if (at!.GetMethod(operation, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.DeclaredOnly | System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Public) is not null)
                return true;
        return false;
    }
}
