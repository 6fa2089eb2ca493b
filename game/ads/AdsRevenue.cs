using System.Globalization;

/// <summary>Sums up what ads and orders earn. It reports each full cent, and once a day each threshold that the day's sum passes.</summary>
public sealed class AdsRevenue : Singleton<AdsRevenue>
{
    public const string TOTAL_ADS_REVENUE_001 = "m4_total_ads_revenue_001";
    public const string AD_REVENUE_TOTAL_PREFKEY_NUM = "float_ad_revenue_total", AD_REVENUE_ONEDAY_PREFKEY_NUM = "float_ad_revenue_oneday";

    /// <summary>Where older versions kept the sums, as texts.</summary>
    public const string AD_REVENUE_TOTAL_PREFKEY = "string_ad_revenue_total", AD_REVENUE_ONEDAY_PREFKEY = "string_ad_revenue_oneday";

    // For each threshold: its key among the remote values, its event, and the key of its mark "sent today".
    public const string
        ADSLTV_TOP50_KEY = "m4_adsltv_top50", ADSLTV_TOP50_ONEDAY_EVENT = "m4_adsltv_top50_oneday",
        ADSLTV_TOP50_ONEDAY_PREF = "AdsLTV_Top50_OneDay",
        ADSLTV_TOP40_KEY = "m4_adsltv_top40", ADSLTV_TOP40_ONEDAY_EVENT = "m4_adsltv_top40_oneday",
        ADSLTV_TOP40_ONEDAY_PREF = "AdsLTV_Top40_OneDay",
        ADSLTV_TOP30_KEY = "m4_adsltv_top30", ADSLTV_TOP30_ONEDAY_EVENT = "m4_adsltv_top30_oneday",
        ADSLTV_TOP30_ONEDAY_PREF = "AdsLTV_Top30_OneDay",
        ADSLTV_TOP20_KEY = "m4_adsltv_top20", ADSLTV_TOP20_ONEDAY_EVENT = "m4_adsltv_top20_oneday",
        ADSLTV_TOP20_ONEDAY_PREF = "AdsLTV_Top20_OneDay",
        ADSLTV_TOP10_KEY = "m4_adsltv_top10", ADSLTV_TOP10_ONEDAY_EVENT = "m4_adsltv_top10_oneday",
        ADSLTV_TOP10_ONEDAY_PREF = "AdsLTV_Top10_OneDay";

    const double Cent = 0.01, MicrosInUnit = 1_000_000;

    /// <summary>The keys of the marks of those thresholds that were reported on <see cref="anotherDay"/>.</summary>
    readonly HashSet<string> _sent = [];

    public double oneDayTotalValue { get; private set; }

    /// <summary>The last day with revenue: month and day, without zeros and with nothing between.</summary>
    public string anotherDay { get; private set; } = "";

    public double AdsLTV_Top50 { get; set; } = 1;
    public double AdsLTV_Top40 { get; set; } = 2;
    public double AdsLTV_Top30 { get; set; } = 3;
    public double AdsLTV_Top20 { get; set; } = 4;
    public double AdsLTV_Top10 { get; set; } = 5;

    static TripleEngineData Player => TripleEngineData.instance;

    (double Value, string Event, string Mark)[] Thresholds =>
    [
        (AdsLTV_Top50, ADSLTV_TOP50_ONEDAY_EVENT, ADSLTV_TOP50_ONEDAY_PREF),
        (AdsLTV_Top40, ADSLTV_TOP40_ONEDAY_EVENT, ADSLTV_TOP40_ONEDAY_PREF),
        (AdsLTV_Top30, ADSLTV_TOP30_ONEDAY_EVENT, ADSLTV_TOP30_ONEDAY_PREF),
        (AdsLTV_Top20, ADSLTV_TOP20_ONEDAY_EVENT, ADSLTV_TOP20_ONEDAY_PREF),
        (AdsLTV_Top10, ADSLTV_TOP10_ONEDAY_EVENT, ADSLTV_TOP10_ONEDAY_PREF),
    ];

    /// <summary>An ad was seen.</summary>
    public void AddAdsRevenue(AdValue value, string adNetwork)
    {
        var (amount, level) = (value.Micros / MicrosInUnit, Player.GetOpenLevelStr());
        FireBaseWarp.Instance.RevenueAdLogEvent(amount, value.CurrencyCode, $"{value.Precision}", adNetwork, level);
        AddAdRevenue(amount, value.CurrencyCode, level);
    }

    public void AddAdRevenue(double amount, string currency, string level)
    {
        var reports = FireBaseWarp.Instance;
        if ((Player.revenueTotal += amount) >= Cent)
        {
            reports.RevenueAdStatisticsLogEvent(TOTAL_ADS_REVENUE_001, Player.revenueTotal, currency, level);
            Player.revenueTotal = 0;
        }

        TurnDay();
        oneDayTotalValue += amount;
        SaveToPrefs();
        foreach (var (value, name, mark) in Thresholds)
        {
            if (oneDayTotalValue <= value || !_sent.Add(mark))
                continue;
            reports.RevenueAdStatisticsLogEvent(name, value, currency, level);
            PrefsWrap.SetInt(mark, 1);
        }

        PrefsWrap.Save();
    }

    public void InitWithPrefs()
    {
        anotherDay = PrefsWrap.GetString(Configure.string_another_day_date);
        Player.revenueTotal = ReadSum(AD_REVENUE_TOTAL_PREFKEY_NUM, AD_REVENUE_TOTAL_PREFKEY);
        oneDayTotalValue = ReadSum(AD_REVENUE_ONEDAY_PREFKEY_NUM, AD_REVENUE_ONEDAY_PREFKEY);
        _sent.Clear();
        _sent.UnionWith(Thresholds.Select(threshold => threshold.Mark).Where(mark => PrefsWrap.GetInt(mark) == 1));
    }

    /// <summary>Stores both sums; the caller saves.</summary>
    public void SaveToPrefs()
    {
        PrefsWrap.SetFloat(AD_REVENUE_TOTAL_PREFKEY_NUM, (float)Player.revenueTotal);
        PrefsWrap.SetFloat(AD_REVENUE_ONEDAY_PREFKEY_NUM, (float)oneDayTotalValue);
    }

    static float ReadSum(string key, string olderKey)
    {
        if (PrefsWrap.GetFloat(key, -1) is >= 0 and var stored)
            return stored;
        var text = PrefsWrap.GetString(olderKey);
        var sum = float.TryParse(text, CultureInfo.InvariantCulture, out var older) && float.IsFinite(older) ? older : 0;
        PrefsWrap.SetFloat(key, sum);
        return sum;
    }

    void TurnDay()
    {
        var today = GameDay.Today;
        if (today == anotherDay)
            return;
        anotherDay = today;
        oneDayTotalValue = 0;
        PrefsWrap.SetString(Configure.string_another_day_date, today);
        foreach (var threshold in Thresholds)
            PrefsWrap.SetInt(threshold.Mark, 0);
        _sent.Clear();
    }
}
