/// <summary>Whose turn it is after a level: the interstitial's, or that of the video with a reward.</summary>
public sealed class AdData
{
    public int _showInterstitialTimes { get; private set; }

    /// <summary>Passes the turn.</summary>
    public void AddIVedioTimes() => _showInterstitialTimes = 1 - _showInterstitialTimes;
}
