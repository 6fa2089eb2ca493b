using System.Numerics;

/// <content>The bars at the top and the bottom.</content>
public sealed partial class MapScene
{
    LocalizationText _levelText = null!;

    /// <summary>Opens the window that asks for a rating, if there is one.</summary>
    public PopupOpener? pingfenPopup { get; set; }

    /// <summary>The counter to which coins fly.</summary>
    public SceneObject? TopsGold { get; set; }

    /// <summary>The same for lives.</summary>
    public SceneObject? TopsLife { get; set; }

    /// <summary>The same for stars.</summary>
    public SceneObject? StarAdd { get; set; }

    /// <summary>The same for all other awards.</summary>
    public SceneObject? packageBtn { get; set; }

    /// <summary>The bar that holds the counters.</summary>
    public SceneObject? Tops { get; set; }

    public void SystemButtonClick() => OpenOnce(UISettingsPopup.ObjectName, UISettingsPopup.Window, Canvases.Main);

    public void PingfenButtonClick() => pingfenPopup?.OpenPopup();

    public void ObjectivesButtonClick(int t) => ObjectivesNewButtonClick(t);

    public void ObjectivesNewButtonClick(int t)
    {
        if (World.Scenes.Find("ObjectivesNew(Clone)") is null && !Player.WaitLoading())
            ObjectivesNewControl.Open(Canvases.High, (GameEnum.levelCategory)t);
    }

    public IEnumerator<Wait> ShowShootingEffect(SceneObject one, SceneObject two, int type, int number)
    {
        yield break;
    }

    public void updateStarAward() => Player.UpdateStarAllNumber();

    public void AddStarNum() => Player.PassLevelAddStarNum = Math.Max(0, Player.PassLevelAddStarNum - 1);

    public void ShowStarFlyToBtnAnim(int StarLevel, bool flyFromPerson) => Player.PassLevelAddStarNum = 0;

    public void CheckStarFlyToBtn_GetStatFrom_MoreStarDlg() => Player.PassLevelAddStarNum = 0;

    protected override void OnEnabled() => LocalizationManager.OnLocalize += NameLevel;

    protected override void OnDisabled() => LocalizationManager.OnLocalize -= NameLevel;

    partial void HearAwards(string cmd, object? p);

    partial void StartAwardQueue();

    void FurnishBars(SceneObject canvas)
    {
        const float settingsSize = 100;
        FurnishCounters(canvas);
        var settings = Layout.PictureOn(settingButtonsRectTrans.Object, "button_round", Anchor.Bottom, settingsSize).Object;
        Layout.PictureOn(settings, "icon_settings", Anchor.Center, settingsSize);
        Layout.Pressable(settings, SystemButtonClick).Object.Name = SettingsButton;

        var foot = new Layout(canvas, Canvas.Design.X).At(Anchor.Bottom, new Vector2(0, 64));
        (var play, _levelText) = foot.Button("", PlayButtonClick);
        play.Object.Name = PlayButton;
        NameLevel();
    }

    void StartBars()
    {
        const float autoOpenDelay = 0.5f;
        Every(first: 0, period: 1, () => _shop.SetRedBot(ShopWinControl.OffersVideo ? 1 : 0));
        StartRoutine(WatchTheDay());
        var tunables = Engine.Instance.engineConfig;
        if (tunables.autoPopup is not (> 0 and var level) || level > QvMapData.Instance.maxLevel)
            return;
        tunables.autoPopup = 0;
        After(autoOpenDelay, () =>
        {
            QvGameData.CurrentLevel = Configure.instance.level = level;
            ObjectivesNewButtonClick(0);
        });
    }

    void NameLevel() => _levelText.Text = string.Format(Localization.Get("IDS_COMMON_LEVELENDWINDOW_WIN_1"), Player.openedLevel);
}
