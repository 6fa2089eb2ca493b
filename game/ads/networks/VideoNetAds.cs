namespace Provane.Adrotator;

/// <summary>An idle network that answers each request, after a while, with "no".</summary>
public sealed class VideoNetAds : IdleNetwork<VideoNetAds>
{
    public const string Name = "videonet";

    const float StatusTime = 2, Patience = 10;

    public string GetName() => Name;

    public void Init()
    {
        if (isInit || !Enabled)
            return;
        StartRoutine(CheckStatus());
        isInit = true;
    }

    public void SetEnabled(bool enabled)
    {
        isEnabled = enabled;
        if (MyAdRotator.current is { UseAdmobMediation: false })
            Init();
    }

    public override bool IsInterstitialReady() => isInit && isInterstitialReady;

    public override bool IsVideoReady() => isInit && isVideoReady;

    public override void RequestInterstitial() => Request(IsInterstitialReady, $"{Name}-interstitial-no");

    public override void RequestVideo() => Request(IsVideoReady, $"{Name}-video-no");

    public override void ShowInterstitial()
    {
        if (IsInterstitialReady())
            Forget();
    }

    public override void ShowVideo()
    {
        Init();
        if (!IsVideoReady())
            return;
        Forget();
        MyAdRotator.current?.OnRewardedVideoOpen(Name);
    }

    void Request(Func<bool> isReady, string failure)
    {
        Init();
        if (isReady())
            return;
        After(Patience, () =>
        {
            if (!isReady())
                Tell(failure);
        });
    }

    IEnumerator<Wait> CheckStatus()
    {
        if (!isInit)
            Forget();
        yield return Wait.Seconds(StatusTime);
    }

    void Forget() => isInterstitialReady = isVideoReady = false;
}
