/// <summary>Reports of revenue and of play. Nobody gathers them here, so they stand in the log.</summary>
public static class AnalyticsWarp
{
    public static void LogEvent(string eventName, params int[] values) => FireBaseWarp.LogEvent($"{eventName} {string.Join(' ', values)}");

    public static void RevenueShopLogEvent(float price, string level) => RevenueAdStatisticsLogEvent("m4_revenue_shop", price, "USD", level);

    public static void RevenueAdStatisticsLogEvent(string eventName, float value, string currency, string level) =>
        FireBaseWarp.LogEvent($"{eventName} value={value} currency={currency} Level={level}");
}
