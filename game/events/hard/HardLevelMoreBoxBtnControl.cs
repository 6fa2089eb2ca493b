using System.Numerics;

/// <summary>A box in the list of hard levels. A click leads to its place on the map.</summary>
public sealed class HardLevelMoreBoxBtnControl : Component
{
    const float Size = 236;

    public LocalizationText id { get; private set; } = null!;
    public SceneObject ClosedObj { get; private set; } = null!;
    public SceneObject OpenObj { get; private set; } = null!;
    public SceneObject PassedObj { get; private set; } = null!;
    public HardLevel? hardLevel { get; private set; }
    public int openedLevel { get; private set; }

    public static HardLevelMoreBoxBtnControl On(SceneObject parent)
    {
        var made = new SceneObject("box", parent);
        made.Add<Frame>().Size = new Vector2(Size);
        var entry = made.Add<HardLevelMoreBoxBtnControl>();
        Layout.PictureOn(made, "slot", Anchor.Center, Size);
        (entry.ClosedObj, entry.OpenObj, entry.PassedObj) = (State("lock"), State("chest_purple_closed"), State("tick"));
        entry.id = Layout.TextOn(made, "", size: 52, Letterings.OnPicture);
        entry.id.Frame.Hold(Anchor.Bottom, new Vector2(Size, 70), new Vector2(0, 10));
        made.Add<Button>().Clicked += entry.Click;
        return entry;

        SceneObject State(string picture) => Layout.PictureOn(made, picture, Anchor.Center, size: 140, new Vector2(0, 22)).Object;
    }

    public void SetInfo(HardLevel box)
    {
        (hardLevel, openedLevel, id.Text) = (box, TripleEngineData.instance.openedLevel, $"{box.id}");
        var (isOpen, isPassed) = (openedLevel >= box.openlevel, box.isGet == 1 || box.star[^1] >= 1);
        (ClosedObj.Active, OpenObj.Active, PassedObj.Active) = (!isOpen, isOpen && !isPassed, isOpen && isPassed);
    }

    public void Click()
    {
        if (hardLevel is null || openedLevel < hardLevel.openlevel || MapScene.instance is not { } map)
        {
            SoundManager.current.PlayUILockSound();
            return;
        }

        EventSystem.Instance.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY, "buttonClick");
        TripleEngineData.instance.IsGoToHardLevel = 1;
        map.GoToHardLevelMap(hardLevel);
    }
}
