using static VoZurovaRevevo.GameEnum;

/// <summary>The icon of a live event on the map, with the time that is left. Bars, counts and crowns are not drawn yet.</summary>
public sealed class ActivityControl : Component
{
    const string Suffix = "Btn", GainClip = "Collectget";

    static readonly string[] _eventList = [EventNames.EVENT_UPDATE_ACTIVITY_RED, EventNames.EVENT_PLAY_DROP_ACTION];

    MapIcon _look = null!;
    CountdownText _time = null!;
    ViewGroup? _raised;

    public switchType ActivityId { get; set; }

    public SceneObject RedDot => _look.RedDot;

    /// <summary>What a mission has gained and the icon has not shown yet.</summary>
    public int collectCountInCache { get; private set; }

    static SwitchRuntimeMan Scheduler => ActivityData.Instance.switchRuntimeMan;

    public static ActivityControl Furnish(SceneObject made, string picture, bool onPlate = false)
    {
        var icon = new ActivityControl();
        icon._look = MapIcon.Furnish(made, picture, icon.ActivityButtonClick, onPlate);
        icon._look.Subject.Object.Add<ClipPlayer>();
        icon._time = CountdownText.On(icon._look.Caption(""), TimeForm.Days);
        made.Add(icon);
        return icon;
    }

    public void ActivityButtonClick()
    {
        if (ActivityId == switchType.turtleRace)
            MapScene.instance?.TurtleButtonClick();
        else
            MapScene.instance?.ActivityButtonClick(ConfigManager.Instance.switchConfMan.GetInfo(ActivityId)?.ConfFile, ActivityId);
    }

    /// <param name="changeIcon">Has no effect.</param>
    public void UpdateContent(bool changeIcon)
    {
        var seconds = Scheduler.GetActivityCloseTime(ActivityId);
        _time.Object.Parent!.Active = seconds > 0;
        if (seconds > 0)
            _time.Until(Clock.Local.AddSeconds(seconds));
        if (ActivityId == switchType.collectJewelMission && QvGameData.collectJewelActivityColor < jewelColor.COUNT)
            _look.Subject.Sprite = World.Get<Pictures>().Find($"collectJewelIcon_{QvGameData.collectJewelActivityColor}");
    }

    public void UpdateRed() => RedDot.Active = Scheduler.AwardCountNotGet(ActivityId) > 0;

    /// <summary>Asks the map to show the mission's gain, or tells it that there is none.</summary>
    public void UpdateCollectSlider()
    {
        if (collectCountInCache > 0)
            EventSystem.Instance.PushEvent(EventNames.EVENT_GAIN_MISSION_ITEM, ActivityId);
        else
            EventSystem.Instance.PushEvent(EventNames.EVENT_COLLECTION_DISPLAY_COMPLETE, false);
    }

    public void UpdateCollectUIToNew() => collectCountInCache = 0;

    /// <summary>In the default layer the icon is a part of its column again, below every window.</summary>
    public void SetDisplayLayer(string layerName, int order)
    {
        _raised?.Destroy();
        _raised = layerName == Layers.Default ? null
            : Object.Add<ViewGroup>(group => (group.KeepsTreeOrder, group.Layer, group.Order) = (true, layerName, order));
    }

    public void GetCollectMissionItem() => _look.Subject.Object.Get<ClipPlayer>()!.Play(GainClip);

    public IEnumerator<Wait> AddGainNum()
    {
        yield return Wait.Frame;
        collectCountInCache = 0;
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_COLLECTION_DISPLAY_COMPLETE, false);
    }

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(_eventList, EventProcess);

    protected override void OnEnabled() => UpdateContent(changeIcon: false);

    protected override void OnStart()
    {
        if (ActivityData.Instance.MissionOf(ActivityId) is not { } mission)
            return;
        collectCountInCache = mission.itemCountInCache;
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_UPDATE_COLLECT_DATA_BUYCACHE, ActivityId);
    }

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(_eventList, EventProcess);

    void EventProcess(string cmd, object? p)
    {
        if (cmd == EventNames.EVENT_UPDATE_ACTIVITY_RED)
            UpdateRed();
        else if (p is object?[] and [switchType type, ..] && type == ActivityId)
            GetCollectMissionItem();
    }

    [Template("WinterBtn"), Template("LanternsBtn"), Template("EasterBtn"), Template("BlossomBtn"), Template("MidsummerBtn")]
    [Template("BeachBtn"), Template("HarvestBtn"), Template("PumpkinsBtn"), Template("ThanksBtn"), Template("BirthdayBtn")]
    static void FurnishFestival(SceneObject made, string key) => Furnish(made, $"festival_icon_{key[..^Suffix.Length].ToLowerInvariant()}");

    [Clips]
    static string Clips() => """
        Collectget
          scale: 0 1, 0.1 1.22, 0.24 0.94, 0.36 1
        """;
}
