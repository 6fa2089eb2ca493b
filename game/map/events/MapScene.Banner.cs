/// <content>The banner at the foot of the screen, and videos with a reward.</content>
public sealed partial class MapScene
{
    const string AdNetwork = Admob.Name;

    bool one;

    /// <summary>Moves the left side out of the banner's way.</summary>
    public BannerRoom AdMobShowAni1 { get; private set; } = null!;

    /// <summary>Moves the right side out of the banner's way.</summary>
    public BannerRoom AdMobShowAni2 { get; private set; } = null!;

    static bool MayShowBanner => !TripleGameData.Instance.AdMobIsHide() && MyAdRotator.current?.IsBannersLoaded() == true;

    static Admob? BannerView => MyAdRotator.current?.Object.Get<Admob>();

    /// <summary>Makes room for the banner or takes the room back, and asks for a banner if one is wanted.</summary>
    /// <param name="justPosition">Whether the banner itself is left as it is.</param>
    public void IsShowAdMob(bool justPosition)
    {
        var shows = Player.IsShowBannerView = MayShowBanner;
        MakeRoomForBanner(shows);
        if (!justPosition)
            SwitchBanner(shows);
        if (MyAdRotator.current is { } ads && !ads.IsBannersLoaded()
            && !TripleGameData.isRemoveAd() && Engine.Instance.engineConfig.IsBiggerThenAdOpenLevel())
            ads.CreateBanner(AdNetwork);
    }

    /// <summary>Drops a banner of the lowest level, so that a better one is asked for.</summary>
    public void RefreshBanner()
    {
        if (!MayShowBanner || MyAdRotator.current is not { } ads || ads.GetBannerLevel() != 0)
            return;
        ads.DestroyBanners(exception: "");
        Log.Info("RefreshBanner because bannerLev == 0");
    }

    /// <summary>Brings the banner back, unless a window is open that wants none.</summary>
    public void ShowBanner()
    {
        var isUnwanted = updateAwardDlgWasOpend || goldenPigDlgIsOpen || superTreasureIsOpen
            || snailRacingDlg is not null || IsOpen(MapWindow.Tower);
        if (!isUnwanted && MayShowBanner)
            MyAdRotator.current!.ShowBanner(AdNetwork);
    }

    /// <summary>Shows a video for the purpose that the caller has put into <see cref="TripleEngineData.VideoRequestType"/>.</summary>
    public void PlayVideoAd() => StartRoutine(PlayVideo(Player.VideoRequestType));

    /// <summary>For testers: goes back and forth between the layouts with and without a banner.</summary>
    public void AdmobTest()
    {
        const float nudge = 16;
        if (!GameConfig.Instance.isQA)
            return;
        one = !one;
        MakeRoomForBanner(one);
        if (!one)
            Settings.Get<Frame>()!.Offset = new Vector2(nudge, 0);
        SwitchBanner(one);
    }

    static void SwitchBanner(bool shows)
    {
        if (shows)
            BannerView?.ShowBanner();
        else
            BannerView?.HideBanner();
    }

    static IEnumerator<Wait> PlayVideo(string purpose)
    {
        yield return Wait.Until(static () => MyAdRotator.current is not null);
        yield return Wait.Run(RewardVideo.Show(purpose));
    }

    void MakeRoomForBanner(bool shows)
    {
        AdMobShowAni1.Show(shows);
        AdMobShowAni2.Show(shows);
    }
}
