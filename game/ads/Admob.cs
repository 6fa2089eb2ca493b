/// <summary>The banner of an ad network, beside the rotator. There is no network yet, so nothing is drawn.</summary>
public sealed class Admob : Component
{
    public bool ShowsBanner { get; private set; }

    public void ShowBanner() => ShowsBanner = true;

    public void HideBanner() => ShowsBanner = false;
}
