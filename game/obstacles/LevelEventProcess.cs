namespace VoZurovaRevevo.Triple;

/// <summary>Hears what the obstacles of a level tell, and what is meant for them. So far that is only a booster that was used on one.</summary>
public sealed class LevelEventProcess : Component
{
    static readonly string[] eventList = [EventNames.EVENT_BOOSTER_ON_BLOCK];

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(eventList, EventProcess);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(eventList, EventProcess);

    static void EventProcess(string cmd, object? p) => BoosterHandle.ProcessBoosterOnBlock(p);
}
