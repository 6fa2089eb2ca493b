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
    }

    protected override void OnStart()
    {
        StartBars();
        UpdateLuckySpinBtn();
        ServerEventProcess.RequestServerActivityData();
        updateActivityIconList();
        updateStarAward();
        Configure.instance.challengeAwardId = PrefsWrap.GetInt(Configure.string_challengeawardid);
        RefreshBanner();
        IsShowAdMob(justPosition: false);
        FbFirstLoading();
        SetPraiseBtnEnable();
        StartHardLevels();
        StartGuideHand();
        StartRoutine(OpenFirstWindows());
        UpdateShopRedbot();
    }

    protected override void OnDestroyed() => UnRegistEventHandle();

    /// <summary>The map starts below the loading screen, where no window opens.</summary>
    IEnumerator<Wait> OpenFirstWindows()
    {
        var asked = autoOpenDlgName;
        autoOpenDlgName = "";
        yield return WaitFor("the start", MapWait.Loading);

        CheckUpgrade();
        AnotherDayCheck();
        _autoOpenTowerDlg = asked == Transition.Tower;
        if (_autoOpenTowerDlg)
            OpenTower();
        else
            UpdateDailyTask();
        StartAwardQueue();
        firstEnter = false;
    }
}
