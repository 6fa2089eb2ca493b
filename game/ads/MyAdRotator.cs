/// <summary>Chooses who shows the next advertisement.</summary>
public class MyAdRotator : Component
{
    /// <summary>The one of this world, if there are ads at all.</summary>
    public static MyAdRotator? current => World.Current.Find<MyAdRotator>();

    /// <summary>Whether a video with a reward has begun and not yet closed. One that fails to show has to close too.</summary>
    public bool IsVideoPlaying { get; protected set; }

    /// <summary>Whether a video with a reward can begin at once.</summary>
    public virtual bool IsVideoLoaded() => false;

    /// <summary>Whether a banner can be shown at once.</summary>
    public virtual bool IsBannersLoaded() => false;

    /// <summary>Asks for a video to be loaded.</summary>
    public virtual void RequestVideo()
    {
    }

    /// <summary>Shows a video. Its reward comes as "EVENT_AWARD_ADVIDEO_COMPLETE".</summary>
    public virtual void ShowVideoFast()
    {
    }

    /// <summary>The player has earned the reward that was asked for; without a tag it is five coins.</summary>
    public virtual void OnVideoReward(int reward, string network, int type, int num) => EventSystem.Instance.PushEvent(
        EventNames.EVENT_AWARD_ADVIDEO_COMPLETE, TripleEngineData.instance.VideoRequestType is { Length: > 0 } tag ? tag : "AddCoin5");

    public virtual void OnRewardedVideoClosed(string network) => IsVideoPlaying = false;

    /// <summary>Shows an ad that fills the screen. "EVENT_INTERSTITIAL_CLOSE" follows, also when there is none.</summary>
    public virtual void ShowInterstitials(bool noDelay) => EventSystem.Instance.PushEvent(EventNames.EVENT_INTERSTITIAL_CLOSE);

    /// <summary>Takes a message about the state of an ad, such as "admob-ivideo-no".</summary>
    public virtual void OnAdEvent(string message)
    {
    }

    /// <summary>How well the loaded banner pays; 0 is the least.</summary>
    public virtual int GetBannerLevel() => 0;

    /// <summary>Asks for a banner to be loaded.</summary>
    public virtual void CreateBanner(string networkName)
    {
    }

    public virtual void DestroyBanners(string networkName)
    {
    }

    public virtual void HideBanner(string networkName)
    {
    }

    public virtual void ShowBanner(string networkName)
    {
    }

    public virtual void RemoveAds()
    {
    }

    protected override void OnWake()
    {
        Object.Name = "Rk5AdRotator";
        World.Set(this);
    }

    protected override void OnDestroyed() => World.Set<MyAdRotator>(null);

    [Template(Configure.GetMyAdRotatorManager)]
    static void Furnish(SceneObject made) => made.Add<MyAdRotator>();
}
