namespace Provane.Adrotator;

/// <content>The banner. The rotator asks for the first one; after that the map, the header and the windows decide.</content>
public sealed partial class MyAdRotator
{
    /// <summary>The network whose banner has just loaded; empty once anything else has happened to a banner.</summary>
    public string CurrentNetwork { get; private set; } = "";

    /// <summary>With 0 the rotator itself asks for no banner, neither at first nor after a failure.</summary>
    public int RefreshInterval { get; set; } = 40;

    bool MayShowBanner => !adsRemoved && !TripleGameData.Instance.AdMobIsHide();

    public bool IsBannersLoaded() => !adsRemoved && AnyNetwork(static (_, network) => network.IsBannerReady());

    /// <inheritdoc cref="INetwork.GetBannerLevel"/>
    public int GetBannerLevel() =>
        adsRemoved ? INetwork.NoTier : networkList.Select(Network).OfType<INetwork>().FirstOrDefault()?.GetBannerLevel() ?? INetwork.NoTier;

    /// <summary>Asks one network for a banner, and destroys those of all others.</summary>
    public void CreateBanner(string name)
    {
        if (!MayShowBanner)
            return;
        DestroyBanners(exception: name);
        CurrentNetwork = "";
        Network(name)?.CreateBanner();
    }

    public void ShowBanner(string name)
    {
        if (!MayShowBanner)
            return;
        CurrentNetwork = "";
        Network(name)?.ShowBanner();
    }

    public void HideBanner(string name)
    {
        if (adsRemoved)
            return;
        CurrentNetwork = "";
        Network(name)?.HideBanner();
    }

    /// <param name="exception">The network that keeps its banner.</param>
    public void DestroyBanners(string exception)
    {
        foreach (var name in networkList)
            if (name != exception)
                Network(name)?.DestroyBanner();
    }

    public void OnBannerFailed(string network)
    {
        if (RefreshInterval == 0)
            return;
        CurrentNetwork = "";
        CreateBanner(Config.getNextBannerNetwork(network));
    }

    IEnumerator<Wait> CreateFirstBanner()
    {
        yield return Wait.Until(() => IsReady);
        if (RefreshInterval >= 1)
            CreateBanner(Config.getNextBannerNetwork(""));
    }
}
