/// <summary>Offers no more moves: a level whose moves are used up is lost.</summary>
public sealed class PlainOffer : Component
{
    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_OPEN_OUTOFMOVE_DLG, Decline);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(EventNames.EVENT_OPEN_OUTOFMOVE_DLG, Decline);

    static void Decline(string cmd, object? closed) => (closed as Action)?.Invoke();
}
