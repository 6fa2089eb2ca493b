namespace VoZurovaRevevo.Core;

/// <summary>Who listens to one event name.</summary>
public sealed class EVENT_DEFINE(string idEvent, bool delayProcess = false)
{
    public string idEvent { get; } = idEvent;

    /// <summary>Whether queued events of this name join the delayed ones.</summary>
    public bool delayProcess { get; set; } = delayProcess;

    /// <summary>Calls all handlers in the order of their registration; null while there is none.</summary>
    public EventSystem.EventHandler? FuncNotify { get; private set; }

    /// <summary>Adds a handler unless it listens already.</summary>
    public void RegistEvent(EventSystem.EventHandler handler)
    {
        foreach (var known in Delegate.EnumerateInvocationList(FuncNotify))
            if (known == handler)
                return;
        FuncNotify += handler;
    }

    public void UnRegistEvent(EventSystem.EventHandler handler) => FuncNotify -= handler;

    /// <summary>Calls the handlers, but none of a destroyed component, which unregisters only when the step ends.</summary>
    internal void Notify(object? payload)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(FuncNotify))
            if (handler.Target is not Component { IsDestroyed: true })
                handler(idEvent, payload);
    }
}
