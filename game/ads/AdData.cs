/// <summary>Whose turn it is after a level: the interstitial's, or that of the video with a reward. It lasts for one run.</summary>
public sealed class AdData
{
    public const int Never = 0, EverySecondTurn = 1, Always = 2;

    /// <summary>1 when it is the turn of the video, else 0.</summary>
    public int _showInterstitialTimes { get; private set; }

    /// <summary>How often the video is offered.</summary>
    public int ads_ivideo { get; set; } = EverySecondTurn;

    /// <summary>Whether the load of a video has ever failed with all its retries.</summary>
    public bool requestVideoFailed { get; set; }

    public void Init() { }

    /// <summary>Whether the next ad after a level may be the video.</summary>
    public bool CanShowIVedio() => ads_ivideo == Always || (ads_ivideo == EverySecondTurn && _showInterstitialTimes == 1);

    /// <summary>Whether such videos are worth loading.</summary>
    public bool IsShowIVedio() => ads_ivideo > Never;

    /// <summary>Passes the turn.</summary>
    public void AddIVedioTimes() => _showInterstitialTimes = 1 - _showInterstitialTimes;
}
