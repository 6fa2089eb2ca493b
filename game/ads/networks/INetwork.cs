namespace Provane.Adrotator;

/// <summary>One ad network, as the rotator sees it. What happens later it tells through <see cref="MyAdRotator.OnAdEvent"/>.</summary>
public interface INetwork
{
    /// <summary>What <see cref="GetBannerLevel"/> answers for the mediation tier, and when there is no banner.</summary>
    const int NoTier = 2;

    /// <summary>Loads a banner unless there is one. The answer is the network's name with "-yes" or "-no".</summary>
    void CreateBanner();

    /// <summary>The program ends.</summary>
    void Destroy();

    void DestroyBanner();

    bool IsBannerEnabled();

    bool IsBannerReady();

    bool IsInterstitialEnabled();

    bool IsInterstitialReady();

    /// <summary>Counts for interstitials with a reward too.</summary>
    bool IsVideoEnabled();

    bool IsVideoReady();

    /// <summary>Whether it holds as many videos as it can.</summary>
    bool IsVideoAllReady();

    bool IsInterstitialVideoReady();

    void RequestInterstitial();

    void RequestInterstitialVideo();

    void RequestVideo();

    /// <summary>"EVENT_INTERSTITIAL_CLOSE" must follow, whatever happens.</summary>
    void ShowInterstitial();

    /// <summary>Whether it has begun. A reward or "EVENT_INTERSTITIAL_VIDEO_CLOSE" must follow, and never both.</summary>
    bool ShowInterstitialVideo();

    /// <summary><see cref="MyAdRotator.OnRewardedVideoClosed"/> must follow, whatever happens.</summary>
    void ShowVideo();

    /// <summary>The banner stays loaded.</summary>
    void HideBanner();

    void ShowBanner();

    /// <summary>How well the loaded banner pays: 0 in the floors tier, 1 in the middle one, else 2.</summary>
    int GetBannerLevel();
}
