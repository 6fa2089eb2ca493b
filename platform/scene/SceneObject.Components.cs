namespace Zintaro.Platform;

/// <content>What the object can do.</content>
public sealed partial class SceneObject
{
    public IReadOnlyList<Component> Components => _components;

    internal List<Component> ComponentList => _components;

    /// <summary>Adds a component. It wakes before this call returns, if the object is active.</summary>
    public T Add<T>() where T : Component, new() => (T)Add(new T());

    /// <summary>Adds a component after <paramref name="prepare"/> has set it up, so that it wakes with its values.</summary>
    public T Add<T>(Action<T> prepare) where T : Component, new()
    {
        var component = new T();
        prepare(component);
        return (T)Add(component);
    }

    public Component Add(Component component)
    {
        component.Join(this);
        if (IsDestroyed)
            return component;
        _components.Add(component);
        _world.Scenes.Register(component);
        component.Refresh();
        return component;
    }

    /// <summary>The first component of that type, a base type or an interface, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first such component on this object or below it.</summary>
    public T? GetBelow<T>(bool alsoSleeping = false) where T : class
    {
        if (IsDestroyed || (!alsoSleeping && !IsActive))
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in _children)
            if (child.GetBelow<T>(alsoSleeping) is { } found)
                return found;
        return null;
    }

    /// <summary>All such components on this object and below it, parents before their children.</summary>
    public List<T> GetAllBelow<T>(bool alsoSleeping = false) where T : class
    {
        var found = new List<T>();
        Collect(found, alsoSleeping);
        return found;
    }

    /// <summary>The first such component on this object or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at is not null; at = at._parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Adds all such components on this object and below it to a list.</summary>
    public void Collect<T>(List<T> found, bool alsoSleeping) where T : class
    {
        if (IsDestroyed || (!alsoSleeping && !IsActive))
            return;
        foreach (var component in _components)
            if (component is T match && !component.IsDestroyed)
                found.Add(match);
        foreach (var child in _children)
            child.Collect(found, alsoSleeping);
    }

    internal void Remove(Component component) => _components.Remove(component);
}
