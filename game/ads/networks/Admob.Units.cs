namespace Provane.Adrotator;

/// <content>The ad units: for each format a sample, and three tiers from the best paid down.</content>
public sealed partial class Admob
{
    public const string BANNER_ID_DEMO = "banner-demo", BANNER_ID_MEDIATION = "banner-mediation";
    public const string BANNER_ID_MIDDLE = "banner-middle", BANNER_ID_FLOORS = "banner-floors";

    public const string INTERSTITIAL_ID_DEMO = "interstitial-demo", INTERSTITIAL_ID_MEDIATION = "interstitial-mediation";
    public const string INTERSTITIAL_ID_MIDDLE = "interstitial-middle", INTERSTITIAL_ID_FLOORS = "interstitial-floors";

    public const string VIDEO_ID_DEMO = "video-demo", VIDEO_ID_MEDIATION = "video-mediation";
    public const string VIDEO_ID_MIDDLE = "video-middle", VIDEO_ID_FLOORS = "video-floors";

    public const string INTERSTITIAL_VIDEO_ID_DEMO = "offer-demo", VIDEO_INTERSTITIAL_ID_MEDIATION = "offer-mediation";
    public const string VIDEO_INTERSTITIAL_ID_MIDDLE = "offer-middle", VIDEO_INTERSTITIAL_ID_FLOORS = "offer-floors";

    string BannerUnit => Unit(BannerAgainTimesCur, BANNER_ID_DEMO, BANNER_ID_MEDIATION, BANNER_ID_MIDDLE, BANNER_ID_FLOORS);

    string InterstitialUnit =>
        Unit(InterstitialAgainTimesCur, INTERSTITIAL_ID_DEMO, INTERSTITIAL_ID_MEDIATION, INTERSTITIAL_ID_MIDDLE, INTERSTITIAL_ID_FLOORS);

    string VideoUnit => Unit(VideoAgainTimesCur, VIDEO_ID_DEMO, VIDEO_ID_MEDIATION, VIDEO_ID_MIDDLE, VIDEO_ID_FLOORS);

    string OfferUnit => Unit(IVideoAgainTimesCur,
        INTERSTITIAL_VIDEO_ID_DEMO, VIDEO_INTERSTITIAL_ID_MEDIATION, VIDEO_INTERSTITIAL_ID_MIDDLE, VIDEO_INTERSTITIAL_ID_FLOORS);

    static string Unit(int failures, string sample, params ReadOnlySpan<string> tiers) =>
        GameConfig.Instance.isQA ? sample : tiers[Math.Min(failures, tiers.Length - 1)];
}
