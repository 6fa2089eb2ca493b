namespace Provane.Adrotator;

/// <summary>The kinds of ads, each with its line in the settings. The offer is the interstitial with a reward.</summary>
public enum AdFormat { Video, Banner, Interstitial, Offer }
