namespace VoZurovaRevevo.Triple;

/// <summary>Asks for a shake of the screen, each time its object becomes active.</summary>
public sealed class ShakeScreen : Component
{
    public float delayTime { get; set; }
    public float duration { get; set; } = 0.5f;
    public int num { get; set; } = 20;
    public float x { get; set; } = 0.2f;
    public float y { get; set; } = 0.2f;

    protected override void OnEnabled() =>
        After(delayTime, () => EventSystem.Instance.PushEvent(EventNames.EVENT_SHAKE_SCREEN, new ScreenJolts(duration, num, x, y)));
}
