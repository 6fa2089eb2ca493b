/// <summary>Keeps the face of the player's figure on the map up to date.</summary>
public sealed class PersonControl : Component
{
    static readonly string[] eventList = [EventNames.EVENT_GET_HEAD_ICON, EventNames.EVENT_C2S_UPDATE_PLAYERINFO];

    public HeadControl headCtrl { get; set; } = null!;

    /// <summary>False for the face in the top bar, whose frame points at no level.</summary>
    public bool IsOnRoad { get; set; } = true;

    public void UpdateImage() => headCtrl.ShowPlayer(inMap: IsOnRoad);

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(eventList, EventProcess);

    protected override void OnStart() => UpdateImage();

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(eventList, EventProcess);

    void EventProcess(string cmd, object? p) => UpdateImage();
}
