namespace VoZurovaRevevo.Core;

/// <summary>Ticks the event bus once a step, after routines and motion.</summary>
public sealed class EventSystemMan : MonoSingleton<EventSystemMan>
{
    public void Check()
    {
    }

    protected override void Init() => World.Tick += EventSystem.Instance.Tick;

    protected override void OnDestroyed() => World.Tick -= EventSystem.Instance.Tick;
}
