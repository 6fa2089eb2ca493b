/// <summary>The window of the check-in: a gift for each day of a week, once a day.</summary>
public sealed partial class DailyRewardsPopupControl : Component
{
    public const string ObjectName = "DailyRewardsPopup(Clone)";

    const float Pause = 0.5f, CoinFlightTime = 1;

    readonly SecondHand _seconds = new();
    List<GameItemConf> _forPackage = [];
    bool _hasLeft;

    public bool CanGet { get; private set; }

    /// <summary>The last second of the day whose gift is taken.</summary>
    public DateTime nextFreeTurnTime { get; private set; }

    /// <summary>For testers: begins the week anew in the next step.</summary>
    public bool CleanTime { get; set; }

    static EventSystem Events => EventSystem.Instance;

    /// <summary>Works out whose day it is, and shows that.</summary>
    public void getUpdate()
    {
        CheckIn.Load();
        CanGet = !CheckIn.IsTakenToday;
        GetObj.Active = CanGet;
        GetOkObj.Active = !CanGet;
        if (!CanGet)
            NextTimeText.Until(nextFreeTurnTime = Clock.Local.Date.AddDays(1).AddSeconds(-1));
        foreach (var cell in DailyReawrdList)
        {
            var awards = SignIn.GetDailyAwardInfo(cell.curDay)?.awardItemList ?? [];
            cell.SetInfo(awards.ElementAtOrDefault(0), awards.ElementAtOrDefault(1));
        }
    }

    public void GetAwardBtn()
    {
        getUpdate();
        var hasCoins = CanGet && World.Scenes.Find(StarAwardResultControl.ObjectName) is null && Claim();
        getUpdate();
        StartRoutine(CloseWin(hasCoins));
    }

    public void CloseBtnOnClick() => _popup.Close();

    /// <summary>Changes nothing: the window closes by itself after a claim.</summary>
    public void CloseManual() { }

    /// <summary>Changes nothing: the map lowers its counters by itself.</summary>
    public void TopsReturn() { }

    /// <summary>Closes when the claim has been seen.</summary>
    public IEnumerator<Wait> CloseWin(bool isGold)
    {
        yield return Wait.Seconds(Pause);
        if (isGold)
        {
            Events.PlaySound("UI_CoinAdd");
            yield return Wait.Seconds(CoinFlightTime);
        }

        if (awardInfo is not null)
            yield return Wait.Seconds(Pause);
        _popup.Close();
    }

    protected override void OnStart()
    {
        // A new game may have begun since they were last read.
        SignIn.InitSignIn30GiftState();
        getUpdate();
        UpdateSignIn30UI();
    }

    protected override void OnStep()
    {
        if (CleanTime)
        {
            CleanTime = false;
            CheckIn.Forget();
            getUpdate();
        }

        if (!CanGet && _seconds.HasMoved(Clock) && !CheckIn.IsTakenToday)
            getUpdate();
    }

    // However it closes, the rest of the day and then a milestone are shown.
    // This is no close callback, as whoever opens the window may set that.
    protected override void OnLateStep()
    {
        if (!_popup.IsClosing || _hasLeft)
            return;
        _hasLeft = true;
        _panel.Get<StatePlayer>()!.Play("Close");
        ShowPackage();
        ShowGift();
    }

    /// <summary>Grants the day and its milestone, with their marks, in one save. Answers whether coins fly to the map's counter.</summary>
    bool Claim()
    {
        var day = Configure.instance.SevenDayId;
        var cell = DailyReawrdList[day - 1];
        var awards = cell.itemIcons.Where(icon => icon.Object.Active).Select(icon => new InfoAndGo(icon.itemInfo!, icon)).ToList();
        using (World.Preferences.HoldSaves())
        {
            Rewards.Grant(awards.Select(award => award.conf), OutputType.dailySign, CheckIn.MarkTaken, counters: CounterUpdate.AfterShow);
            SignIn30Add();
        }

        FireBaseWarp.Instance.FireBaseLogEvent(FireBaseWarp.ACTIVITY_DAILYREWARDS, day, 0);
        UserDataHandle.SendSignData();
        cell.Stamp();
        return StartFlights(awards);
    }

    /// <summary>Coins and lives fly to the map's counters. The rest waits, as its window would hide the tick and the flights.</summary>
    bool StartFlights(List<InfoAndGo> awards)
    {
        var waiting = awards.FindAll(award => !CounterFlights.Start(award));
        _forPackage = waiting.ConvertAll(award => award.conf);
        return awards.Except(waiting).Any(award => award.conf.id == (int)propsType.gold);
    }

    void ShowPackage()
    {
        if (_forPackage.Count == 0)
            return;
        if (MapScene.instance is null)
            Rewards.Show(_forPackage);
        else
            Events.PushSynchronizationEvent(EventNames.EVENT_SHOW_ITEM_GIFT_FLY_EFFECT, _forPackage, OutputType.dailySign);
    }
}
