/// <summary>What the player sees between two levels. It has no road yet: one scene stands for all chapters, and leads to the newest level.</summary>
public sealed partial class MapScene : Component
{
    const float AutoOpenDelay = 0.5f;

    /// <summary>The one of the open scene, if that is the map.</summary>
    public static MapScene? current => World.Current.Scenes.Find(nameof(MapScene))?.Get<MapScene>();

    /// <summary>The window that the next map opens when it starts.</summary>
    public static string autoOpenDlgName
    {
        get => World.Current.Get<Arrival>().Window;
        set => World.Current.Get<Arrival>().Window = value;
    }

    /// <summary>Opens the window that asks for a rating, if there is one.</summary>
    public PopupOpener? pingfenPopup { get; set; }

    /// <summary>The counter to which coins fly. The map has none yet.</summary>
    public SceneObject? TopsGold { get; set; }

    /// <summary>The same for lives.</summary>
    public SceneObject? TopsLife { get; set; }

    /// <summary>The same for all other awards.</summary>
    public SceneObject? packageBtn { get; set; }

    /// <summary>The bar that holds both counters.</summary>
    public SceneObject? Tops { get; set; }

    static TripleEngineData Player => TripleEngineData.instance;

    public void SystemButtonClick()
    {
        if (World.Scenes.Find(UISettingsPopup.ObjectName) is null)
            PopupCreate.Instance.OpenPopup(World.Templates.Find(UISettingsPopup.Window));
    }

    public void PingfenButtonClick() => pingfenPopup?.OpenPopup();

    /// <summary>Opens the window before a level, or the life shop for a player without lives.</summary>
    public void ObjectivesNewButtonClick(int level)
    {
        if (World.Scenes.Find("ObjectivesNew(Clone)") is not null || Player.WaitLoading())
            return;
        if (Configure.instance.life < 1 && !Configure.instance.HasInfiniteLives())
        {
            ShopLifeButtonClick();
            return;
        }

        QvGameData.CurrentLevel = Configure.instance.level = level;
        ObjectivesNewControl.Open(Canvases.Main);
    }

    /// <summary>Lets a coin or a life fly from one object to another. The map draws no flights yet.</summary>
    public IEnumerator<Wait> ShowShootingEffect(SceneObject one, SceneObject two, int type, int number)
    {
        yield break;
    }

    /// <summary>Begins the wait after which a hand points at the next level. The map has no hand yet.</summary>
    public void ShowGuideHandFun()
    {
    }

    protected override void OnStart()
    {
        Player.CurrentSence = GameScenes.Map;
        autoOpenDlgName = "";
        var tunables = Engine.Instance.engineConfig;
        if (tunables.autoPopup is not (> 0 and var level) || level > QvMapData.Instance.maxLevel)
            return;
        tunables.autoPopup = 0;
        After(AutoOpenDelay, () => ObjectivesNewButtonClick(level));
    }

    protected override void OnStep()
    {
        if (!World.Input.IsPressed(Key.Back) || QvGameData.isShowWaiting)
            return;
        if (PopupManager.Instance.NothingIsShowing())
            PopupCreate.Instance.OpenPopup(World.Templates.Find(Configure.Out));
        else
            PopupManager.Instance.RemoveTopPopup();
    }

    sealed class Arrival
    {
        public string Window { get; set; } = "";
    }
}
