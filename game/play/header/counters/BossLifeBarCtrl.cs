/// <summary>Shows below the header how much life the boss has left.</summary>
public sealed class BossLifeBarCtrl : Component
{
    public const string Key = "game/ui/frame/BossLifebar";

    static readonly BarLook Look = BarLook.Large with { Track = "level_track", Fill = "boss_life_fill", TextSize = 34 };

    static readonly string[] _eventList = [EventNames.EVENT_CHANGE_BOSS_LIFE];

    public ProgressBar slider { get; private set; } = null!;

    public Label num => slider.Text;

    public void UpdatePercent(int curLife, int maxLife) => slider.Show(curLife, maxLife, seconds: IsRunning ? 0.25f : 0);

    public void RegistEventHandler() => EventSystem.Instance.RegisterEventHandle(_eventList, EventProcess);

    public void UnRegistEventHandle() => EventSystem.Instance.UnRegistEventHandle(_eventList, EventProcess);

    public void EventProcess(string cmd, object? p)
    {
        if (BossLife.Read(p) is var (curLife, maxLife))
            UpdatePercent(curLife, maxLife);
        else
            Payloads.Unread(cmd, p);
    }

    protected override void OnWake() => RegistEventHandler();

    protected override void OnDestroyed() => UnRegistEventHandle();

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        var track = Layout.PictureOn(made, Look.Track);
        track.Frame.Hold(Anchor.Center, new Vector2(520, Look.Height), new Vector2(20, 0));
        made.Add<BossLifeBarCtrl>().slider = ProgressBar.In(track.Object, Look);
        Layout.PictureOn(track.Object, "boss_icon", Anchor.Left, 96, new Vector2(-76, 2));
    }
}
