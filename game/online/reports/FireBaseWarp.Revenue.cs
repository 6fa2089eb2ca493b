using System.Globalization;

namespace GameEngine;

/// <content>What purchases and ads earn. Only <see cref="PayLogEvent"/> waits for the cloud services.</content>
public sealed partial class FireBaseWarp
{
    public const string ShopCurrency = "USD";

    const string Value = "value", Currency = "currency", Precision = "precisionType", Network = "adNetwork", Level = "Level";
    const string ShopPrecision = "0", ShopNetwork = "googlepay";

    /// <summary>Part of the id of an order for which real money was paid.</summary>
    const string PaidOrderMark = "GPA";

    public void RevenueAdLogEvent(double value, string currencyCode, string precisionType, string adNetwork, string level) =>
        RecordRevenue(REVENUE_AD, value, currencyCode, precisionType, adNetwork, level);

    public void RevenueShopLogEvent(double value, string level) =>
        RecordRevenue(REVENUE_SHOP, value, ShopCurrency, ShopPrecision, ShopNetwork, level);

    public void RevenueAdStatisticsLogEvent(string eventName, double value, string currency, string level) =>
        Record(eventName, [new(Value, value), new(Currency, currency), new(Level, level)]);

    public void RevenueLogEvent(FirebaseParam<object>[] parameters) => Record(REVENUE, parameters);

    /// <summary>An order that the store has confirmed.</summary>
    public void PayLogEvent(string? orderId, string itemId, string money, string level)
    {
        if (!double.TryParse(money, NumberStyles.Float, CultureInfo.InvariantCulture, out var price) || !double.IsFinite(price))
        {
            DebugWrap.LogWarning($"The order of \"{itemId}\" is not reported: its price \"{money}\" is no number.");
            return;
        }

        FirebaseParam<string>[] texts =
        [
            new(Currency, ShopCurrency), new(Precision, ShopPrecision), new(Network, ShopNetwork),
            new("orderId", orderId ?? ""), new("itemId", itemId), new("money", money), new(Level, Padded(level)),
        ];
        LogEvent(PAY, texts: texts, doubles: [new(Value, price)]);
        if (orderId?.Contains(PaidOrderMark, StringComparison.Ordinal) == true)
            AdsRevenue.Instance.AddAdRevenue(price, ShopCurrency, TripleEngineData.instance.GetOpenLevelStr());
    }

    void RecordRevenue(string eventName, double value, string currency, string precision, string network, string level)
    {
        FirebaseParam<object>[] parameters =
            [new(Value, value), new(Currency, currency), new(Precision, precision), new(Network, network), new(Level, level)];
        Record(eventName, parameters);
        RevenueLogEvent(parameters);
    }
}
