namespace Provane.Adrotator;

/// <summary>A banner that is a <see cref="BannerStrip"/>. It pays when it is first seen.</summary>
sealed class LocalBanner : LocalAd, IBannerView
{
    readonly (BannerSize Size, BannerPosition Position) _place;
    SceneObject? _strip;
    bool _isHidden;

    public LocalBanner(LocalAdSdk sdk, string unitId, BannerSize size, BannerPosition position) : base(sdk, AdFormat.Banner, unitId)
    {
        _place = (size, position);
        // In the next step the adapter hears of the load, and may hide the banner before it is ever drawn.
        Loaded += () => sdk.StartRoutine(Appear());
    }

    public override void Show()
    {
        _isHidden = false;
        Refresh();
    }

    public void Hide()
    {
        _isHidden = true;
        Refresh();
    }

    public override void Destroy()
    {
        base.Destroy();
        _strip.Alive()?.Destroy();
    }

    IEnumerator<Wait> Appear()
    {
        yield return Wait.Frame;
        Refresh();
    }

    void Refresh()
    {
        if (_strip is null && IsLoaded && !_isHidden)
        {
            _strip = BannerStrip.Create(_place.Size, _place.Position);
            Pay();
        }

        _strip.Alive()?.Active = !_isHidden;
    }
}
