namespace Provane.Adrotator;

/// <summary>A network that never loads anything. No list names one, so nobody acts on what it claims to have ready.</summary>
public abstract class IdleNetwork<T> : Network<T>, INetwork where T : IdleNetwork<T>
{
    public bool isInterstitialReady { get; protected set; }

    public bool isVideoReady { get; protected set; }

    public bool IsBannerEnabled() => false;

    public bool IsBannerReady() => true;

    public int GetBannerLevel() => INetwork.NoTier;

    public abstract bool IsInterstitialReady();

    public abstract bool IsVideoReady();

    public bool IsVideoAllReady() => true;

    public bool IsInterstitialVideoReady() => true;

    public bool ShowInterstitialVideo() => true;

    public virtual void RequestInterstitial() { }

    public virtual void RequestVideo() { }

    public virtual void ShowInterstitial() { }

    public virtual void ShowVideo() { }

    public void RequestInterstitialVideo() { }

    public void CreateBanner() { }

    public void ShowBanner() { }

    public void HideBanner() { }

    public void DestroyBanner() { }

    void INetwork.Destroy() { }
}
