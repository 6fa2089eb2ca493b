namespace VoZurovaRevevo.Triple;

/// <summary>Ends its object after a time; <see cref="ManagerGoWithLife"/> counts it down.</summary>
public sealed class GoLife : Component
{
    /// <summary>The seconds that are left. Whoever adds the component sets them before the next tick of the bus.</summary>
    public float life { get; set; }

    public int id { get; private set; }

    protected override void OnWake()
    {
        id = World.Get<Ids>().Next++;
        EventSystem.Instance.PushEvent(EventNames.EVENT_ADD_GOLIFE, this);
    }

    protected override void OnDestroyed() => EventSystem.Instance.PushEvent(EventNames.EVENT_GOLIFE_ONDESTROY, id);

    sealed class Ids
    {
        public int Next { get; set; }
    }
}
