using System.Globalization;
using System.Numerics;

/// <content>How the header comes and goes, and how the booster bar makes room for a banner.</content>
public sealed partial class Header
{
    const string MoveInClip = "PlayNewTopDown";

    /// <summary>Where the booster bar comes to rest without a banner, above the screen's lower edge.</summary>
    const float UsualDownPosY = 38;

    /// <summary>On screens less high than this for their width, the booster bar is smaller and has another place.</summary>
    const float TabletShape = 1.35f, TabletBarY = 125, TabletBarScale = 0.77f;

    Vector2 _screen;

    public bool hadMovedIn { get; private set; }

    /// <summary>The screen's height beside its width.</summary>
    float Shape => World.Drawing.Screen.Y / World.Drawing.Screen.X;

    public void HeaderMoveIn()
    {
        TopView.Active = DownView.Active = true;
        QvMapData.Instance.isShowBannerInLevel = false;
        if (GetIsShowBannerInLevel())
        {
            EventSystem.Instance.PushDelayEvent(EventNames.EVENT_ADMOB_BANNER_SHOW);
            MoveBottomUp();
        }
        else
        {
            MyAdRotator.current?.HideBanner("admob");
            PlayDownInAnimation(UsualDownPosY);
        }

        hadMovedIn = true;
    }

    public void HeaderMoveOut() => TopView.Active = DownView.Active = false;

    public void SlideOut() => HeaderMoveOut();

    /// <summary>Lifts the booster bar and the board above a banner.</summary>
    public void MoveBottomUp()
    {
        if (QvMapData.Instance.isShowBannerInLevel)
            return;
        PlayDownInAnimation(GetDownPosY());
        GameManager.current?.UpdateCameraShowBanner();
        QvMapData.Instance.isShowBannerInLevel = true;
    }

    /// <summary>Where the booster bar comes to rest above a banner.</summary>
    public float GetDownPosY()
    {
        const float least = 150, usual = 175, usualShape = 1.78f, perShape = 150, tooHigh = 265, onTallScreens = 250;
        var height = Shape < TabletShape ? least : usual + (Shape - usualShape) * perShape;
        return height > tooHigh ? onTallScreens : MathF.Max(least, height);
    }

    /// <summary>Whether a banner may and can be shown below the booster bar.</summary>
    public bool GetIsShowBannerInLevel() =>
        MyAdRotator.current is { } ads && TripleEngineData.instance.GetIsShowBannerInLevel() && !TripleGameData.Instance.AdMobIsHide() && ads.IsBannersLoaded();

    /// <summary>Hides the tray, so that the boosters stand free above a banner.</summary>
    public void HideDownBgVisibale() => _tray.Enabled = false;

    /// <summary>The clip is written anew each time, for the height at which it ends.</summary>
    void PlayDownInAnimation(float height, float from = 0)
    {
        // The top view comes in once; a banner that appears later moves only the bar.
        var top = hadMovedIn ? "" : "  offset Top: 0 0 340, 0.9 0 340, 1.15 0 -14, 1.3 0 0";
        World.Clips.Read(string.Create(CultureInfo.InvariantCulture, $"""
            {MoveInClip}
              place Foot/Down: 0 0 0, 1.5 0 -200, 1.6666666 0 {height + 22}, 1.8333334 0 {height}, 1.9 0 {height + 7}
              scale Foot/Down: steady 0 0, 1.49 0, 1.5 1
            {top}
            """), nameof(Header));
        TopView.Offset = Vector2.Zero;
        Object.GetOrAdd<ClipPlayer>().Play(MoveInClip, from);
    }

    void FitToScreen()
    {
        _screen = World.Drawing.Screen;
        var isTablet = Shape < TabletShape;
        downRootGo.Offset = new Vector2(0, isTablet ? TabletBarY : BarSize.Y / 2 - BarShadow);
        downRootGo.Object.LocalScale = new Vector2(isTablet ? TabletBarScale : 1);
        if (!hadMovedIn || !QvMapData.Instance.isShowBannerInLevel)
            return;

        // The room for a banner depends on the shape of the screen.
        PlayDownInAnimation(GetDownPosY(), from: 1);
        GameManager.current?.UpdateCameraShowBanner();
    }
}
