/// <summary>The button of a group of hard levels beside the road: its chest, and how many of its levels are won.</summary>
public sealed class HardLevelBtnGhostControl : Component
{
    Image _chest = null!;
    Label _won = null!;

    public HardLevel? Group { get; private set; }

    /// <summary>Adds a hidden one.</summary>
    public static HardLevelBtnGhostControl On(SceneObject parent)
    {
        var button = new SceneObject(nameof(MapScene.HardLevelBtn), parent) { Active = false }.Add<HardLevelBtnGhostControl>();
        var look = MapIcon.Furnish(button.Object, "chest_purple_closed", button.Click, onPlate: true);
        (button._chest, button._won) = (look.Subject, look.Caption(""));
        return button;
    }

    public void Init(HardLevel hardLevel)
    {
        Group = hardLevel;
        var chests = hardLevel.isGet == 1 ? MapScene.instance!.HardLevelReceivedRes : MapScene.instance!.HardLevelOpenRes;
        _chest.Sprite = chests[Math.Clamp(hardLevel.boxType, 1, chests.Length) - 1];
        _won.Text = $"{hardLevel.star.Count(static stars => stars > 0)}/{hardLevel.star.Length}";
    }

    void Click()
    {
        if (Group?.openlevel <= TripleEngineData.instance.openedLevel)
            MapScene.instance?.OpenHardLevelWin(Group, isFirst: false);
    }
}
