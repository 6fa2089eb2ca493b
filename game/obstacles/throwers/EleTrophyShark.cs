namespace VoZurovaRevevo.Triple;

/// <summary>Spits out lily pads each time it is full, and falls asleep when the level has enough of them.</summary>
/// <remarks>Its <see cref="Block.HitPoints"/> are the level of its pads.</remarks>
public sealed partial class EleTrophyShark : EleTrophy
{
    /// <summary>The level of a pad that takes three hits.</summary>
    const int HighestLevel = 2;

    const string Filling = "curLevel";

    static readonly string[] _eventList = [EventNames.EVENT_SHARK_LILIPAD_ENOUGH];

    public override void Init(ItemConfBase? dynamic)
    {
        if (dynamic is SharkItemConf settings)
            HitPoints = Math.Clamp(settings.level, 0, HighestLevel);
        else if (dynamic is not null)
            DebugWrap.LogError($"The level gives a shark the settings of another element: {dynamic.GetType().Name}.");
    }

    public override void OnTouch()
    {
    }

    public override void OnHit(in HitArgs hit)
    {
        if (!Fill(hit))
            return;
        TrophyAni?.SetInteger(Filling, curhitLevel);
        TrophyAni?.SetTrigger("beHit");
        if (IsFull)
            Events.PushSynchronizationEvent(EventNames.EVENT_EJECT_LILIPAD, this, column, row);
        Events.PlaySolo(IsFull ? "SharkDieSound" : "SharkHitSound");
    }

    public override void InitHitLevel()
    {
        curhitLevel = 0;
        TrophyAni?.SetInteger(Filling, 0);
    }

    public void EventProcess(string cmd, object? p)
    {
        if (!WaitEjectJewel && TrophyAni?.State != Asleep)
            PlayAni("shark_hit4");
        WaitEjectJewel = true;
        // A hit of this very step would open its mouth again.
        TrophyAni?.SetBool("done", true);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Events.RegisterEventHandle(_eventList, EventProcess);
    }

    protected override void OnDestroyed() => Events.UnRegistEventHandle(_eventList, EventProcess);

    [ElementRule(GameEnum.itemType.SHARK)]
    static string? CheckLevel(PlacedElement shark) => shark.Record.dynamicValue is SharkItemConf { level: < 0 or > HighestLevel } settings
        ? $"a shark has the level {settings.level}, and lily pads have 0 to {HighestLevel}"
        : null;
}
