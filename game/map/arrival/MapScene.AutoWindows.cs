using static VoZurovaRevevo.GameEnum;

/// <content>The windows that open by themselves: after the program's start, and after a win. None opens over another.</content>
public sealed partial class MapScene
{
    const float AutoWindowPause = 0.1f;
    const int FirstCheckInLevel = 6;

    static readonly MapWait[] BeforeAutoWindow =
    [
        MapWait.UpdateTip, MapWait.UpdateAward, MapWait.GoldenPig, MapWait.SuperTreasure, MapWait.Reward, MapWait.Counters, MapWait.Tasks,
        MapWait.AnyWindow, MapWait.Loading,
    ];

    static readonly MapWindow[] AutoWindows = [MapWindow.CheckIn, MapWindow.DiscountPack, MapWindow.GoldenPig, MapWindow.LuckySpin, MapWindow.StarMore];

    int _waitingAutoWindows;

    /// <summary>Whether one of these windows is open, or waits for its turn.</summary>
    public bool HasAutoWindow => _waitingAutoWindows > 0 || Array.Exists(AutoWindows, IsOpen);

    public IEnumerator<Wait> AutoOpenActivity_AfterGameLaunch()
    {
        if (LevelWindows.IsTestRun)
            yield break;
        if (AutoOpenSevenDayGift())
        {
            yield return Wait.Seconds(1);
            yield return WaitForAll("the first offer", AutoWindowPause, MapWait.AutoWindow);
        }

        if (!AutoOpenDiscountGiftpack())
            AutoOpenGoldenPigCoin();
    }

    public void AutoOpenActivity_AfterLevelComplete()
    {
        if (!LevelWindows.IsTestRun)
            AutoOpenLuckySpin();
    }

    public bool AutoOpenSevenDayGift()
    {
        if (Configure.instance.SevenDayIsOpened || Player.openedLevel < FirstCheckInLevel)
            return false;
        CheckIn.Load();
        Configure.instance.SevenDayIsOpened = !CheckIn.IsTakenToday;
        return OpenIf(Configure.instance.SevenDayIsOpened, OpenSevenDayPopup());
    }

    public bool AutoOpenDiscountGiftpack() => OpenIf(IsShown(switchType.discountGiftPack), OpenDiscountGiftPackPopup());

    public bool AutoOpenGoldenPigCoin() => OpenIf(IsShown(switchType.goldenPigCoin) && ActivityData.Instance.goldPigData.IsFull(), OpenGoldenPigCoinPopup());

    public bool AutoOpenLuckySpin()
    {
        const int chances = 25, draws = 99;
        var spins = Configure.instance;
        var maySpin = IsShown(switchType.luckySpin) && TripleGameData.IsAdReady()
            && spins.LuckySpinIsGet < Configure.LuckySpinEverydayTimes_AD && Clock.Local >= spins.LuckySpinNextTime_AD;
        return OpenIf(maySpin && Random.Range(1, draws + 1) <= chances, OpenLuckySpinPopup());
    }

    public bool AutoOpenStarChest() => OpenIf(TripleGameData.Instance.IsStarChestPressed, WhenFree(() =>
    {
        // The player may have been quicker.
        if (TripleGameData.Instance.IsStarChestPressed)
            StarAwardButtonClick();
    }));

    public IEnumerator<Wait> AutoOpenPopup_WaitTime()
    {
        yield return Wait.Seconds(AutoWindowPause);
        yield return WaitForAll("an automatic window", AutoWindowPause, BeforeAutoWindow);
    }

    public IEnumerator<Wait> OpenSevenDayPopup() => WhenFree(DailyRewardsButtonClick);

    public IEnumerator<Wait> OpenDiscountGiftPackPopup() => WhenFree(() => OpenDiscountGiftPackDlg(showTip: false));

    public IEnumerator<Wait> OpenGoldenPigCoinPopup() => WhenFree(() => OpenGoldenPigDlg());

    public IEnumerator<Wait> OpenLuckySpinPopup() => WhenFree(LuckySpinButtonClick);

    static bool IsShown(switchType type) => ActivityData.Instance.switchRuntimeMan.NeedShow(type);

    bool OpenIf(bool isDue, IEnumerator<Wait> opening)
    {
        if (isDue)
            StartRoutine(opening);
        return isDue;
    }

    IEnumerator<Wait> WhenFree(Action open)
    {
        _waitingAutoWindows++;
        yield return Wait.Run(AutoOpenPopup_WaitTime());
        _waitingAutoWindows--;
        LowerCounters();
        open();
    }
}
