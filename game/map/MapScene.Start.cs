/// <content>What happens, in order, when the map wakes and starts.</content>
public sealed partial class MapScene
{
    /// <summary>Whether the tower's window opened because the change of scene asked for it.</summary>
    bool _autoOpenTowerDlg;

    protected override void OnWake()
    {
        GameGlobalData.Instance.isRefresingMapScene = false;
        FitShortScreen();
        InitActivityGoList();
        HideAllActivityIcon();
        Player.CurrentSence = nameof(MapScene);
        if (instance is null)
            World.Set(this);
        else
            Object.Destroy();
        RegistEventHandler();
        PrepareWalk();
    }

    protected override void OnStart()
    {
        FitCanvas();
        StartBars();
        UpdateLuckySpinBtn();
        ServerEventProcess.RequestServerActivityData();
        updateActivityIconList();
        updateStarAward();
        Configure.instance.challengeAwardId = PrefsWrap.GetInt(Configure.string_challengeawardid);
        ScrollToChosenLevel();
        UpdateNextBtn();
        RefreshBanner();
        IsShowAdMob(justPosition: false);
        FbFirstLoading();
        SetPraiseBtnEnable();
        WarmUpLevelFactory();
        StartHardLevels();
        StartGuideHand();
        StartRoutine(OpenFirstWindows());
        UpdateShopRedbot();
        StartRoutine(WatchTheDay());
        Gifts.AddRange(LevelGifts.GrantDue());
        StartRoutine(HideLivesInChest());
        StartRoutine(FinishArrival());
    }

    protected override void OnDestroyed() => UnRegistEventHandle();

    /// <summary>The first level that is built takes longest, so one is built behind the loading screen.</summary>
    void WarmUpLevelFactory()
    {
        if (forEditor || !Configure.instance.FirstLoadLevelFactory)
            return;
        Configure.instance.FirstLoadLevelFactory = false;
        LevelFactory.GetLevel(1);
    }

    /// <summary>The map starts below the loading screen, where no window opens.</summary>
    IEnumerator<Wait> OpenFirstWindows()
    {
        var asked = autoOpenDlgName;
        autoOpenDlgName = "";
        yield return WaitFor("the start", MapWait.Loading);

        CheckUpgrade();
        AnotherDayCheck();
        if (asked == Transition.Tower)
            _autoOpenTowerDlg = Open(MapWindow.Tower) is not null;
        else
            UpdateDailyTask();
        StartAwardQueue();
        firstEnter = false;

        // After a walk the level clicks itself.
        if (asked != MapWindow.Level.Name || Player.IsOpenAuto)
            yield break;
        yield return WaitForAll("the green button", AutoWindowPause, BeforeAutoWindow);
        CurrentButton?.LevelClick();
    }
}
