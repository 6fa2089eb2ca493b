/// <content>The one way in which the map opens a window.</content>
public sealed partial class MapScene
{
    readonly Dictionary<string, PopupOpener> _openers = [];

    public PopupOpener levelPopup => OpenerOf(MapWindow.Level);
    public PopupOpener LevelDifficultyPopup => OpenerOf(MapWindow.LevelDifficulty);
    public PopupOpener ShopWinPopup => OpenerOf(MapWindow.CoinShop);
    public PopupOpener ShopLifePopup => OpenerOf(MapWindow.LifeShop);
    public PopupOpener SystemPopup => OpenerOf(MapWindow.Settings);
    public PopupOpener FriendPopup => OpenerOf(MapWindow.Friends);
    public PopupOpener ListPopup => OpenerOf(MapWindow.List);
    public PopupOpener Fuli3Popup => OpenerOf(MapWindow.Fuli3);
    public PopupOpener StarMorePopup => OpenerOf(MapWindow.StarMore);
    public PopupOpener StarAwardPopup => OpenerOf(MapWindow.StarAward);
    public PopupOpener PingfenPopup => OpenerOf(MapWindow.Rating);
    public PopupOpener dailySignPopup => OpenerOf(MapWindow.CheckIn);
    public PopupOpener luckySpinPopup => OpenerOf(MapWindow.LuckySpin);
    public PopupOpener FreeGiftPopup => OpenerOf(MapWindow.FreeGift);
    public PopupOpener TurtleWinPopup => OpenerOf(MapWindow.TurtleRace);
    public PopupOpener TurtleWinPopupHelp => OpenerOf(MapWindow.TurtleHelp);
    public PopupOpener GiftPopup => OpenerOf(MapWindow.Gift);
    public PopupOpener AwardItemPopup => OpenerOf(MapWindow.AwardItem);
    public PopupOpener HardLevelMorePopup => OpenerOf(MapWindow.HardLevels);
    public PopupOpener CollectPopup => OpenerOf(MapWindow.Collect);

    public Template? OpenChestPrefab => World.Templates.Find(AwardChestControl.MapChest);
    public Template? DragonTreasurePrefab => OpenerOf(MapWindow.Tower).popupPrefab;
    public Template? GoldShopLifePrefab => OpenerOf(MapWindow.TowerLifeShop).popupPrefab;
    public Template? seasonPrefab => OpenerOf(MapWindow.Season).popupPrefab;

    /// <summary>Holds the window's template, and remembers the window that was opened last.</summary>
    public PopupOpener OpenerOf(MapWindow window)
    {
        var (key, templates) = (window.Template, World.Templates);
        if (!_openers.TryGetValue(key, out var opener))
            (opener = _openers[key] = Object.Add<PopupOpener>()).popupPrefab = templates.Has(key) ? templates.Find(key) : null;
        return opener;
    }

    /// <summary>Whether the game has this window.</summary>
    bool Has(MapWindow window) => OpenerOf(window).popupPrefab is not null;

    public bool IsOpen(MapWindow window) => World.Scenes.Find(window.Name) is not null;

    /// <returns>Null when it is open already, when the game has no such window, and below the loading screen.</returns>
    public SceneObject? Open(MapWindow window)
    {
        if (IsOpen(window) || !Has(window) || OpenerOf(window).OpenPopup(window.IsForced, window.Canvas) is not { } made)
            return null;

        made.Name = window.Name;
        if (window.StopsMissions)
            StopCollectDisplay();
        if (window.Flag is { } flag)
        {
            flag(this, true);
            made.Add<WindowEnd>().Ended = () => flag(this, false);
        }

        return made;
    }

    sealed class WindowEnd : Component
    {
        public Action? Ended { get; set; }

        protected override void OnDestroyed() => Ended?.Invoke();
    }
}
