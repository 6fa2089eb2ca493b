/// <content>Windows that no banner may disturb.</content>
public sealed partial class Popup
{
    /// <summary>Gives the banner back when the window closes. Whoever calls this has raised <see cref="TripleGameData.hideBannerAdFlag"/> before.</summary>
    public void ShowADBannerWhenClose() => closeCallBack = GiveBannerBack;

    static void GiveBannerBack(bool esc)
    {
        var player = TripleGameData.Instance;
        player.hideBannerAdFlag--;
        if (MyAdRotator.current is not { } ads)
            return;

        var mayShow = World.Current.Scenes.Find("MapScene") is not null
            ? !player.AdMobIsHide() && ads.IsBannersLoaded()
            : TripleEngineData.instance.CurrentSence == "PlayNew" && QvMapData.Instance.isShowBannerInLevel;
        if (mayShow)
            ads.ShowBanner(Admob.Name);
    }
}
