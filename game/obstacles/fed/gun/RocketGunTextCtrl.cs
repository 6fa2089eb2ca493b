namespace VoZurovaRevevo.Triple;

/// <summary>Shows on a gun how many jewels are missing, upright however the gun is turned.</summary>
public sealed class RocketGunTextCtrl : Component
{
    static readonly string[] _eventList = [EventNames.EVENT_UPDATE_NUM_TEXT_ROT, EventNames.EVENT_SET_NUM_TEXT];

    public Label targetNumText { get; set; } = null!;

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(_eventList, Hear);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(_eventList, Hear);

    void Hear(string cmd, object? p)
    {
        switch (cmd)
        {
            case EventNames.EVENT_UPDATE_NUM_TEXT_ROT when TurnOfText.Read(p) is var (angle, id) && id == Object.Id:
                targetNumText.Object.LocalRotation = angle;
                break;
            case EventNames.EVENT_SET_NUM_TEXT when NumberOfObject.Read(p) is var (num, id) && id == Object.Id:
                targetNumText.Text = $"{num}";
                break;
        }
    }
}
