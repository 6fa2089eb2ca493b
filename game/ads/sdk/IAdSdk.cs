namespace Provane.Adrotator;

/// <summary>What the game needs of whoever delivers ads. Callbacks may come on any thread.</summary>
public interface IAdSdk
{
    bool IsMuted { get; set; }

    /// <summary>From 0 to 1.</summary>
    float Volume { get; set; }

    void Initialize(Action done);

    IBannerView CreateBanner(string unitId, BannerSize size, BannerPosition position);

    IFullScreenAd CreateInterstitial(string unitId);

    IFullScreenAd CreateRewarded(string unitId);

    /// <param name="done">Gets the loaded ad, or an error.</param>
    void LoadRewardedInterstitial(string unitId, AdRequest request, Action<IFullScreenAd?, string?> done);
}
