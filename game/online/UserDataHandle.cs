using System.Runtime.CompilerServices;

/// <summary>Tells how far players go in each feature. Nobody gathers that here, so it stands in the log.</summary>
public static class UserDataHandle
{
    public static void SendGoldenDragonLevelData() => Report();

    public static void ResetDailyData() => Report();

    public static void SendUserActDataList() => Report();

    public static void SendDailyTaskRewardData() => Report();

    public static void SendGetCrownRewardData() => Report();

    public static void SendGetCrownLoopRewardFirstTimeData() => Report();

    public static void SendSignData() => Report();

    public static void SendTopLevelData() => Report();

    public static void SendWatchAdToGetPreItemData() => Report();

    public static void SendWatchAdToGetPreItemTopLevelData() => Report();

    public static void SendWatchAdToGetPreItemGoldLevelData() => Report();

    public static void SendMainlineLevelInsertPageAdData() => Report();

    public static void SendTopLevelInsertPageAdData() => Report();

    public static void SendGoldenDragonLevelInsertPageAdData() => Report();

    public static void SendWatchAdToGetStepData() => Report();

    public static void SendWatchAdToGetStepTopLevelData() => Report();

    public static void SendWatchAdToGetRewardData() => Report();

    public static void SendBuyDiscountGiftData(string productID) => Report($"{nameof(SendBuyDiscountGiftData)} {productID}");

    static void Report([CallerMemberName] string step = "") => World.Current.Log.Info($"participation {step}");
}
