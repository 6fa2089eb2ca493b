namespace Provane.Adrotator;

/// <summary>What an ad has earned, in millionths of the currency.</summary>
public readonly record struct AdValue(
    long Micros, string CurrencyCode = "USD", AdValue.PrecisionType Precision = AdValue.PrecisionType.Precise)
{
    public enum PrecisionType { Unknown, Estimated, Precise }
}
