namespace VoZurovaRevevo.Core;

/// <summary>The one channel by which the engine and the game tell each other what happened.</summary>
/// <remarks>The raiser chooses how an event travels: with the next tick, at once, or held back one per name and released one per tick.</remarks>
public sealed class EventSystem : Singleton<EventSystem>
{
    /// <summary>Ends a tick in which handlers answer each other for ever; honest play stays far below it.</summary>
    const int MostDeliveriesPerTick = 100_000;

    readonly Dictionary<string, EVENT_DEFINE> allEventHandlers = [];
    readonly Queue<EVENT> quickEvtList = [];
    readonly List<EVENT> delayEvtList = [];

    public delegate void EventHandler(string cmd, object? param);

    /// <summary>How many handlers are registered, for whoever looks for leaks.</summary>
    public int HandlerCount => allEventHandlers.Values.Sum(known => known.FuncNotify?.GetInvocationList().Length ?? 0);

    public void RegisterEventHandle(string eventId, EventHandler funHandle)
    {
        _ = EventSystemMan.Instance;
        if (!allEventHandlers.TryGetValue(eventId, out var known))
            allEventHandlers[eventId] = known = new EVENT_DEFINE(eventId);
        known.RegistEvent(funHandle);
    }

    /// <summary>Registers one handler for all names that a receiver listens to.</summary>
    public void RegisterEventHandle(ReadOnlySpan<string> eventIds, EventHandler funHandle)
    {
        foreach (var id in eventIds)
            RegisterEventHandle(id, funHandle);
    }

    public void UnRegistEventHandle(string eventId, EventHandler funHandle)
    {
        if (allEventHandlers.TryGetValue(eventId, out var known))
            known.UnRegistEvent(funHandle);
    }

    public void UnRegistEventHandle(ReadOnlySpan<string> eventIds, EventHandler funHandle)
    {
        foreach (var id in eventIds)
            UnRegistEventHandle(id, funHandle);
    }

    /// <summary>Delivers the empty text with the next tick.</summary>
    public void PushEvent(string eventID) => Queue(eventID, "");

    /// <summary>Delivers one value with the next tick.</summary>
    public void PushEvent(string eventID, object? value) => Queue(eventID, value);

    /// <summary>Delivers a list of values with the next tick; a list of one arrives as that one.</summary>
    public void PushEvent(string eventID, params object?[]? param) => Queue(eventID, Payload(param));

    /// <summary>Delivers the values of a record with the next tick.</summary>
    public void PushEvent<T>(string eventID, T payload) where T : struct, IRaisedPayload => Queue(eventID, payload.Values);

    /// <summary>Calls the handlers before it returns. Without values they receive an empty list; what they throw reaches the caller.</summary>
    public void PushSynchronizationEvent(string eventID, params object?[]? param) => Deliver(eventID, Payload(param));

    public void PushSynchronizationEvent(string eventID, object? value) => Deliver(eventID, value);

    /// <summary>Delivers the values of a record before it returns.</summary>
    public void PushSynchronizationEvent<T>(string eventID, T payload) where T : struct, IRaisedPayload => Deliver(eventID, payload.Values);

    /// <summary>Holds the event back, unless one of its name waits already; each tick releases the oldest.</summary>
    public void PushDelayEvent(string eventID, object? param)
    {
        Payloads.Check(eventID, param);
        if (!allEventHandlers.TryGetValue(eventID, out var known))
            return;
        foreach (var waiting in delayEvtList)
            if (waiting.eventDefine == known)
                return;
        delayEvtList.Add(new EVENT(known, param));
    }

    public void PushDelayEvent(string eventID) => PushDelayEvent(eventID, "");

    /// <summary>Delivers what waits, and what the handlers raise meanwhile.</summary>
    public void Tick()
    {
        ReleaseDelayed();

        for (var delivered = 0; quickEvtList.TryPeek(out var next); delivered++)
        {
            if (delivered == MostDeliveriesPerTick)
            {
                World.Current.Log.Error($"{delivered} events in one tick; {next.eventDefine.idEvent} and the rest wait for the next.");
                return;
            }

            Call(quickEvtList.Dequeue());
        }
    }

    static object? Payload(object?[]? param) => param is [var only] ? only : param;

    void Queue(string eventID, object? payload)
    {
        Payloads.Check(eventID, payload);
        if (!allEventHandlers.TryGetValue(eventID, out var known))
            return;
        if (known.delayProcess)
            delayEvtList.Add(new EVENT(known, payload));
        else
            quickEvtList.Enqueue(new EVENT(known, payload));
    }

    void Deliver(string eventID, object? payload)
    {
        Payloads.Check(eventID, payload);
        if (allEventHandlers.TryGetValue(eventID, out var known))
            known.Notify(payload);
    }

    void ReleaseDelayed()
    {
        if (delayEvtList.Count == 0)
            return;
        var oldest = delayEvtList[0];
        if (oldest.eventDefine.FuncNotify is null)
            World.Current.Log.Warning("evt.eventDefine.FuncNotify evt.eventDefine.idEvent " + oldest.eventDefine.idEvent);
        else
            Call(oldest);

        // Only now: a handler that raises its own event again finds it still waiting.
        delayEvtList.RemoveAt(0);
    }

    static void Call(in EVENT raised)
    {
        try
        {
            raised.eventDefine.Notify(raised.Params);
        }
        catch (Exception e)
        {
            World.Current.Log.Exception(e, raised.eventDefine.idEvent);
        }
    }
}
