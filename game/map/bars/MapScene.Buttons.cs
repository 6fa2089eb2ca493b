/// <content>What the buttons of the bars open.</content>
public sealed partial class MapScene
{
    /// <summary>A dimmed window is open, or a reward above which the counters are lifted.</summary>
    bool IsCovered => World.Scenes.Find("PopupBackground") is not null || Rewards.IsOnScreen;

    SceneObject? _playInfoDlg;

    /// <summary>Opens the window before the level that the caller has chosen.</summary>
    /// <param name="t">A <see cref="levelCategory"/>.</param>
    public void ObjectivesNewButtonClick(int t)
    {
        var category = (levelCategory)t;
        Open(MapWindow.Level with { StopsMissions = category != levelCategory.tower })?.Get<ObjectivesNewControl>()?.SetLevelCategory(category);
    }

    public void ObjectivesButtonClick(int t) => ObjectivesNewButtonClick(t);

    public void ObjectivesDifficultyButtonClick() => Open(MapWindow.LevelDifficulty);

    public void HeaderClick()
    {
        QvGameData.CurrentLevel = Player.openedLevel;
        ObjectivesNewControl.Open(Canvases.Main);
    }

    public void ShopWinButtonClick() => Open(MapWindow.CoinShop);

    public void OpenShop()
    {
        if (IsCovered)
            return;
        ShopWinButtonClick();
        MenuOpenClickAudio();
    }

    public void ShopLifeButtonClick() => Open(MapWindow.LifeShop with { StopsMissions = true });

    public void LifeButtonClick(bool openMust) => Open(MapWindow.LifeShop with { IsForced = openMust });

    public void OpenGoldLifeShop() => Open(MapWindow.TowerLifeShop);

    public void SystemButtonClick() => Open(MapWindow.Settings);

    public void FriendButtonClick() => Open(MapWindow.Friends);

    public void ListButtonClick() => Open(MapWindow.List);

    public void PingfenButtonClick() => Open(MapWindow.Rating);

    public void OpenPlayerInfoDlg() => _playInfoDlg = _playInfoDlg.Alive() ?? Open(MapWindow.Profile);

    public static void ButtonClickAudio() => EventSystem.Instance.PlaySound("buttonClick");

    public static void MenuOpenClickAudio() => EventSystem.Instance.PlaySound("menuOpenClick");

    public static void MenuCloseClickAudio() => EventSystem.Instance.PlaySound("menuCloseClick");

    void PressLives()
    {
        if (IsCovered)
            return;
        ShopLifeButtonClick();
        MenuOpenClickAudio();
    }

    void PressStars()
    {
        if (!IsCovered)
            StarAwardButtonClick();
    }

    /// <summary>Offers the level that the tunable "autoPopup" names.</summary>
    void OpenAutoPopup(int level)
    {
        Engine.Instance.engineConfig.autoPopup = 0;
        QvGameData.CurrentLevel = Configure.instance.level = level;
        Open(MapWindow.Level with { Canvas = Canvases.Main });
    }
}
