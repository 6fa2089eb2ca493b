using static VoZurovaRevevo.GameEnum;

/// <summary>The window of the check-in: a gift for each day of a week, once a day.</summary>
public sealed partial class DailyRewardsPopupControl : Component
{
    public const string ObjectName = "DailyRewardsPopup(Clone)";

    const int FlyingCoins = 5;
    const float Pause = 0.5f, CoinFlightTime = 1;

    readonly SecondHand _seconds = new();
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
        (GetObj.Active, GetOkObj.Active) = (CanGet, !CanGet);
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
        var hasCoins = CanGet && World.Scenes.Find("StarAward_1(Clone)") is null && Claim();
        getUpdate();
        StartRoutine(CloseWin(hasCoins));
    }

    public void CloseBtnOnClick() => _popup.Close();

    /// <summary>Closes when the claim has been seen.</summary>
    public IEnumerator<Wait> CloseWin(bool isGold)
    {
        yield return Wait.Seconds(Pause);
        if (isGold)
        {
            Events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY, "UI_CoinAdd");
            yield return Wait.Seconds(CoinFlightTime);
        }

        if (awardInfo is not null)
            yield return Wait.Seconds(Pause);
        _popup.Close();
    }

    protected override void OnStart()
    {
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

    // However it closes, a milestone is shown. This is no close callback, as whoever opens the window may set that.
    protected override void OnLateStep()
    {
        if (!_popup.IsClosing || _hasLeft)
            return;
        _hasLeft = true;
        _panel.Get<StatePlayer>()!.Play("Close");
        ShowGift();
    }

    /// <summary>Grants the day and its milestone, with their marks, in one save. Answers whether coins fly to the map's counter.</summary>
    bool Claim()
    {
        var day = Configure.instance.SevenDayId;
        var cell = DailyReawrdList[day - 1];
        var icons = cell.itemIcons.Where(icon => icon.Object.Active).ToList();
        using (World.Preferences.HoldSaves())
        {
            Rewards.Grant(icons.Select(icon => icon.itemInfo!), OutputType.dailySign, CheckIn.MarkTaken, counters: CounterUpdate.AfterShow);
            SignIn30Add();
        }

        FireBaseWarp.LogEvent($"m4_activity_dailyrewards value={day}");
        UserDataHandle.SendSignData();
        cell.Stamp();
        return ShowDay(icons);
    }

    /// <summary>Coins and lives fly to the map's counters. The rest, and all where there are no such counters, goes to the reward window.</summary>
    static bool ShowDay(List<ItemIconControl> icons)
    {
        if (MapScene.instance is not { TopsGold: { } coins, TopsLife: { } lives })
        {
            Rewards.Show(icons.Select(icon => icon.itemInfo!));
            return false;
        }

        var (package, hasCoins) = (new List<GameItemConf>(), false);
        foreach (var icon in icons)
            switch ((propsType)icon.itemInfo!.id)
            {
                case propsType.pointLife or propsType.timeLife:
                    Events.PushEvent(EventNames.EVENT_SHOW_LIFE_FLY_EFFECT, icon.Position, lives.Position, CounterFlight.Lives, 1);
                    break;
                case propsType.gold:
                    Events.PushEvent(EventNames.EVENT_SHOW_GOLD_FLY_EFFECT, icon.Position, coins.Position, CounterFlight.Coins, FlyingCoins);
                    hasCoins = true;
                    break;
                default:
                    package.Add(icon.itemInfo);
                    break;
            }

        if (package.Count > 0)
            Events.PushDelayEvent(EventNames.EVENT_SHOW_ITEM_GIFT_FLY_EFFECT, new object[] { package, OutputType.dailySign });
        return hasCoins;
    }
}
