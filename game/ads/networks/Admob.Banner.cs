namespace Provane.Adrotator;

/// <content>The banner at the foot of the screen.</content>
public sealed partial class Admob
{
    public const int BannerAgainTimesMax = Retries;

    string _curBannerID = "", _curLoadedBannerID = "";

    public IBannerView? bannerView { get; private set; }
    public bool isBannerLoaded { get; private set; }
    public bool isBannerLoading { get; private set; }

    /// <summary>The loads that have failed in a row.</summary>
    public int BannerAgainTimesCur { get; private set; }

    static bool IsLevelWithoutBanner => Player.CurrentSence == GameScenes.Play && !QvMapData.Instance.isShowBannerInLevel;

    public bool IsBannerEnabled() => isEnabled;

    public bool IsBannerReady() => bannerView is not null && isBannerLoaded;

    public int GetBannerLevel() => _curLoadedBannerID switch
    {
        BANNER_ID_FLOORS => 0,
        BANNER_ID_MIDDLE => 1,
        _ => INetwork.NoTier,
    };

    /// <summary>Loads a banner unless there is one. That one is hidden where no banner may be seen.</summary>
    public void CreateBanner()
    {
        if (!isEnabled || !isInit)
        {
            Tell($"{Name}-no");
        }
        else if (!IsBannerReady() && !isBannerLoading && !TripleGameData.isRemoveAd())
        {
            LoadBanner();
        }
        else if (TripleGameData.Instance.AdMobIsHide())
        {
            HideBanner();
        }
        else if (bannerView is not null && IsLevelWithoutBanner)
        {
            DebugWrap.Log("Create in playNew hide");
            HideBanner();
        }
    }

    public void ShowBanner()
    {
        bannerView?.Show();
        // The view of a load that has failed shows nothing, and needs no room.
        if (IsBannerReady())
            Events.PushEvent(EventNames.EVENT_MOVE_BOTTOM_UP);
    }

    public void HideBanner() => bannerView?.Hide();

    public void DestroyBanner()
    {
        bannerView?.Hide();
        bannerView?.Destroy();
        bannerView = null;
        isBannerLoading = false;
    }

    void ShowOrCreateBanner(string cmd, object? p)
    {
        if (bannerView is null)
            CreateBanner();
        else
            ShowBanner();
    }

    void LoadBanner()
    {
        _curBannerID = BannerUnit;
        DebugWrap.Log($"Create bannerView {_curBannerID}");
        DestroyBanner();
        isBannerLoading = true;
        var view = bannerView = Sdk.CreateBanner(_curBannerID, BannerSize.FullWidth, BannerPosition.Bottom);
        view.Loaded += Queued(() => UnlessDestroyed(OnBannerLoaded));
        view.FailedToLoad += Queued<string>(error => UnlessDestroyed(() => OnBannerFailed(error)));
        view.Paid += Queued<AdValue>(value => UnlessDestroyed(() => Earn(value, view, forLevel: false)));
        view.Load(new AdRequest());

        void UnlessDestroyed(Action callback)
        {
            if (view == bannerView)
                callback();
        }
    }

    void OnBannerLoaded()
    {
        isBannerLoaded = true;
        isBannerLoading = false;
        DebugWrap.Log("OnBannerLoaded");
        BannerAgainTimesCur = 0;
        Tell($"{Name}-yes");
        _curLoadedBannerID = _curBannerID;
        if (IsLevelWithoutBanner || TripleGameData.Instance.AdMobIsHide())
            HideBanner();
        else
            MapScene.instance?.IsShowAdMob(justPosition: true);
    }

    void OnBannerFailed(string error)
    {
        isBannerLoaded = isBannerLoading = false;
        DebugWrap.Log($"OnBannerFailed {error},cur/max:{BannerAgainTimesCur},{BannerAgainTimesMax}");
        if (++BannerAgainTimesCur <= BannerAgainTimesMax)
            CreateBanner();
    }
}
