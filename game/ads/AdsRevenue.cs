/// <summary>Sums up what ads and orders earn. It reports no thresholds yet.</summary>
public static class AdsRevenue
{
    public const string TotalEvent = "m4_total_ads_revenue_001";

    public static void AddAdRevenue(double value, string currency, string level) => TripleEngineData.instance.revenueTotal += value;
}
