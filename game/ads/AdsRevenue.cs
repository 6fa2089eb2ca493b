/// <summary>Sums up what ads and orders earn. It reports no thresholds and stores nothing yet.</summary>
public sealed class AdsRevenue : Singleton<AdsRevenue>
{
    public const string TotalEvent = "m4_total_ads_revenue_001";

    public double AdsLTV_Top50 { get; set; }
    public double AdsLTV_Top40 { get; set; }
    public double AdsLTV_Top30 { get; set; }
    public double AdsLTV_Top20 { get; set; }
    public double AdsLTV_Top10 { get; set; }

    public static void AddAdRevenue(double value, string currency, string level) => TripleEngineData.instance.revenueTotal += value;

    public void InitWithPrefs()
    {
    }

    public void SaveToPrefs()
    {
    }
}
