/// <content>Windows that no banner may disturb.</content>
public sealed partial class Popup
{
    bool _hidesBanner;

    /// <summary>Hides the banner until the window closes.</summary>
    public void HideBanner()
    {
        _hidesBanner = true;
        TripleGameData.Instance.hideBannerAdFlag++;
        MyAdRotator.current?.HideBanner(Admob.Name);
        ShowADBannerWhenClose();
    }

    /// <summary>Has the banner return when the window closes, where it may be shown; this takes the place of any other close callback.</summary>
    public void ShowADBannerWhenClose() => closeCallBack = GiveBannerBack;

    /// <summary>A change of scene takes a window away without closing it.</summary>
    protected override void OnDestroyed()
    {
        StopHidingBanner();
        base.OnDestroyed();
    }

    void StopHidingBanner()
    {
        if (_hidesBanner)
            TripleGameData.Instance.hideBannerAdFlag--;
        _hidesBanner = false;
    }

    void GiveBannerBack(bool esc)
    {
        StopHidingBanner();
        if (MyAdRotator.current is not { } ads)
            return;

        var mayShow = World.Current.Scenes.Find("MapScene") is not null
            ? !TripleGameData.Instance.AdMobIsHide() && ads.IsBannersLoaded()
            : TripleEngineData.instance.CurrentSence == GameScenes.Play && QvMapData.Instance.isShowBannerInLevel;
        if (mayShow)
            ads.ShowBanner(Admob.Name);
    }
}
