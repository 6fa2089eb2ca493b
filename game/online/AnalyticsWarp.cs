/// <summary>Reports of revenue. Nobody gathers them here, so they stand in the log.</summary>
public static class AnalyticsWarp
{
    public static void RevenueShopLogEvent(float price, string level) => RevenueAdStatisticsLogEvent("m4_revenue_shop", price, "USD", level);

    public static void RevenueAdStatisticsLogEvent(string eventName, float value, string currency, string level) =>
        FireBaseWarp.LogEvent($"{eventName} value={value} currency={currency} Level={level}");
}
