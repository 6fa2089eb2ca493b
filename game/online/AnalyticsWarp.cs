/// <summary>Reports of revenue and of play. Nobody gathers them here, so they stand in the log.</summary>
public static class AnalyticsWarp
{
    public const string LEVEL_ACTION_GUIDE = "m4_level_action_guide", LEVEL_ACTION_OPERATION = "m4_level_action_operation";

    public static void AnalyticsLogEvent(string eventName, int id, int customvalue) =>
        FireBaseWarp.LogEvent($"{eventName} id={id:00000} customvalue={customvalue:00000}");

    public static void AnalyticsLogEvent_string(string eventName, int id, string value) => FireBaseWarp.FireBaseLogEvent_string(eventName, id, value);

    public static void LogEvent(string eventName, params int[] values) => FireBaseWarp.LogEvent($"{eventName} {string.Join(' ', values)}");

    public static void RevenueShopLogEvent(float price, string level) => RevenueAdStatisticsLogEvent("m4_revenue_shop", price, "USD", level);

    public static void RevenueAdStatisticsLogEvent(string eventName, float value, string currency, string level) =>
        FireBaseWarp.LogEvent($"{eventName} value={value} currency={currency} Level={level}");
}
