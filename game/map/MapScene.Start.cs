/// <content>What happens, in order, when the map wakes and starts.</content>
public sealed partial class MapScene
{
    protected override void OnWake()
    {
        GameGlobalData.Instance.isRefresingMapScene = false;
        FitShortScreen();
        InitActivityGoList();
        HideAllActivityIcon();
        // Whoever comes from a level may be offered lives again.
        Kept.HasDeclinedLives &= Player.CurrentSence == nameof(MapScene);
        Player.CurrentSence = nameof(MapScene);
        if (instance is null)
            World.Set(this);
        else
            Object.Destroy();
        RegistEventHandler();
        // A test run ends here, after its last round or because the tester has left it.
        LevelWindows.EndTestRun();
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
        StartRoutine(PlayProgramme());
        AnotherDayCheck();
        PlanArrival();
        firstEnter = false;
        UpdateShopRedbot();
        StartRoutine(WatchTheDay());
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
}
