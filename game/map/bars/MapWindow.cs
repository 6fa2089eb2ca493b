/// <summary>A window that the map opens, with <see cref="MapScene.Open"/>. All of them are listed here.</summary>
/// <param name="Name">The name of its object. While there is one of that name, no second one opens.</param>
/// <param name="Template">The key of its template. Without that template it does not open.</param>
/// <param name="Canvas">One of <see cref="Canvases"/>.</param>
public sealed record MapWindow(string Name, string Template, string Canvas = Canvases.Main)
{
    const string High = Canvases.High;

    public static readonly MapWindow
        Level = new("ObjectivesNew(Clone)", Configure.ObjectivesNew, High),
        LevelDifficulty = new("ObjectivesDifficulty(Clone)", ObjectivesNewControl.DifficultyKey, High),
        Settings = new(UISettingsPopup.ObjectName, UISettingsPopup.Window),
        Profile = new("playerSettingDlg(Clone)", PlayerInfoDlgControl.Window, High),
        Rating = new("pingjia_1(Clone)", pingjia_1Control.Window),

        // These two have no template, and no button.
        Friends = new("Friend(Clone)", "UI/LevelMap/Friend"),
        List = new("List(Clone)", "UI/LevelMap/List");

    public static readonly MapWindow
        CoinShop = new(ShopWinControl.ObjectName, Configure.ShopWin, High) { StopsMissions = true },
        LifeShop = new(ShopLifeControl.ObjectName, Configure.ShopLife),
        TowerLifeShop = new(ShopGoldLifeCtrl.ObjectName, Configure.ShopGoldLife, High),
        DiscountPack = new(LimitedTimeGiftControl.ObjectName, LimitedTimeGiftControl.Window, High);

    public static readonly MapWindow
        Gift = new("Gift(Clone)", Configure.Gift, High),
        AwardItem = new("AwardItemPopup(Clone)", AwardItemPopupControl.Window),
        CheckIn = new(DailyRewardsPopupControl.ObjectName, Configure.DailyRewardsPopup, High) { StopsMissions = true },
        FreeGift = new(FreeGiftControl.ObjectName, Configure.FreeGift),
        Fuli3 = new("Fuli3(Clone)", Fuli_3Control.Window),
        LuckySpin = new("LuckySpinPopup(Clone)", FortuneWheelManager.Window) { StopsMissions = true },
        StarMore = new("StarMore(Clone)", MoreStarControl.Window),
        StarAward = new("StarAward(Clone)", StarAwardControl.Window);

    public static readonly MapWindow
        Tower = new("Tower(Clone)", TowerControl.Window, High),
        Season = new("SeasonPopup(Clone)", SeasonPopupControl.Window, High),
        Mission = new("CollectMissionDlg", CollectMissionDlgControl.Window, High),
        SnailRace = new("snailRacingDlg(Clone)", SnailRacingControl.Window, High),
        CrownRanking = new("crownRankingDlg(Clone)", CrownRankingDlgControl.Window, High),
        HardLevels = new("HardLevelMore(Clone)", HardLevelMoreControl.Window),
        Collect = new("CollectPopup(Clone)", CollectPopupControl.Window),
        GoldenPig = new("goldenPig(Clone)", GoldenPigControl.Window, High) { Flag = static (map, isOpen) => map.goldenPigDlgIsOpen = isOpen },
        SuperTreasure = new("superTreasureDlg(Clone)", SuperTreasureControl.Window, High)
        {
            Flag = static (map, isOpen) => map.superTreasureIsOpen = isOpen,
        },
        TurtleRace = new("TurtleContest(Clone)", TurtleContestControl.Window) { Flag = static (map, isOpen) => map.turtleContestIsOpen = isOpen },
        TurtleHelp = new("TurtleContestHelp(Clone)", TurtleContestPopupControl.Window)
        {
            // The race that this window starts is open before the window has closed.
            Flag = static (map, isOpen) => map.turtleContestIsOpen = isOpen || map.IsOpen(TurtleRace),
        };

    public static readonly MapWindow
        Icons = new("MapIcons", IconsWindow.Window),
        DailyTasks = new("DailyTasksPopup(Clone)", Configure.DailyTasksPopup),
        UpdateGift = new("appUpgradeAward(Clone)", "appUpgradeAward", High) { Flag = static (map, isOpen) => map.updateAwardDlgWasOpend = isOpen },
        UpdateTip = new("appUpgradeTip(Clone)", "appUpgradeTip", High) { Flag = static (map, isOpen) => map.updateTipDlgWasOpened = isOpen };

    /// <summary>Each festival has a template of its own, named by the festival and "Popup".</summary>
    public static readonly MapWindow Festival = new("FestivalPopup", "FestivalPopup", High);

    /// <summary>Whether it opens below the loading screen too.</summary>
    public bool IsForced { get; init; }

    /// <summary>Whether it ends the show of what was collected for a mission.</summary>
    public bool StopsMissions { get; init; }

    /// <summary>Sets the map's flag when the window has opened, and clears it however the window ends.</summary>
    public Action<MapScene, bool>? Flag { get; init; }
}
