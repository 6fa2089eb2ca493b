namespace Provane.Adrotator;

/// <summary>An idle network that the configuration switches on and off.</summary>
public sealed class VungleAds : IdleNetwork<VungleAds>
{
    public const string Name = "vungle";

    public bool isReady { get; }

    public string GetName() => Name;

    public void SetEnabled(bool enabled) => isEnabled = enabled;

    public override bool IsInterstitialReady() => isReady && isInterstitialReady;

    public override bool IsVideoReady() => isReady && isVideoReady;
}
