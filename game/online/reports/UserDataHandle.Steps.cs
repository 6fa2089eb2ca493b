using static UserDataHandle.UserActDataType;

/// <content>What the features call, right after the player's action: each line names feature, counter and rule.</content>
public static partial class UserDataHandle
{
    /// <summary>The product "discountgift" has this index, and "discountgift1" the next.</summary>
    const int FirstPackIndex = 19, NoPack = -1;

    static readonly string[] PackKeys =
    [
        DISCOUNT_GIFT_BAG_19_COUNT_KEY, DISCOUNT_GIFT_BAG_20_COUNT_KEY, DISCOUNT_GIFT_BAG_21_COUNT_KEY, DISCOUNT_GIFT_BAG_22_COUNT_KEY,
        DISCOUNT_GIFT_BAG_23_COUNT_KEY,
    ];

    static ReadOnlySpan<int> WATCH_AD_COUNT => [1, 3, 5, 10, 15, 20, 25, 30];

    public static void SendSignData() => Once(Sign, SIGN_COUNT_KEY);

    public static void SendLuckyTurntableData() => CountUp(LuckyTurntable, LUCKY_TURNTABLE_COUNT_KEY);

    public static void SendCollectGemData() => Count(CollectGem, COLLECT_GEM_COUNT_KEY, [1, 10, 20, 25]);

    public static void SendBalloonSnailData() => Count(BalloonSnail, BALLOON_SNAIL_COUNT_KEY, [1, 5, 11]);

    public static void SendGoldenDragonLevelData() => Once(GoldenDragonLevel, GOLDEN_DRAGON_LEVEL_COUNT_KEY);

    public static void SendGoldenDragonLevelReward1Data() => Once(GoldenDragonLevel, GOLDEN_DRAGON_LEVEL_REWARD_COUNT_KEY, step: 2);

    public static void SendGoldenDragonLevelReward2Data() => Once(GoldenDragonLevel, GOLDEN_DRAGON_LEVEL_REWARD2_COUNT_KEY, step: 3);

    public static void SendGoldenDragonLevelReward3Data() => Once(GoldenDragonLevel, GOLDEN_DRAGON_LEVEL_REWARD3_COUNT_KEY, step: 4);

    public static void SendDailyStarRewardData() => Once(StarReward, DAILY_STAR_REWARD_COUNT_KEY);

    public static void SendMoonRaceRewardData() => CountUp(MoonContest, MOON_RACE_REWARD_COUNT_KEY);

    public static void SendDailyTaskRewardData() => CountUp(UserActDataType.DailyTasks, DAILY_TASK_REWARD_COUNT_KEY);

    public static void SendGoldenSeasonRewardData() => Count(GoldenSeason, GOLDEN_SEASON_FREE_REWARD_COUNT_KEY, [1, 10, 20, 30]);

    public static void SendGoldenSeasonPayRewardData() =>
        Count(GoldenSeason, GOLDEN_SEASON_PAY_REWARD_COUNT_KEY, [1, 10, 20, 30], firstStep: 5);

    public static void SendTopLevelData() => Once(TopLevel, CROWN_LEVEL_COUNT_KEY);

    public static void SendGetCrownRewardData() => Count(TopLevel, CROWN_LEVEL_REWARD_COUNT_KEY, [1, 5, 10, 15], firstStep: 2);

    public static void SendGetCrownLoopRewardFirstTimeData() => Once(TopLevel, CROWN_LEVEL_CYCLE_REWARD_COUNT_KEY, step: 6);

    public static void SendWatchAdToGetPreItemData() =>
        Count(MainlineLevelPrepositionPropsAdvertisement, MAIN_LEVEL_REWARD_AD_COUNT_KEY, WATCH_AD_COUNT);

    public static void SendMainlineLevelInsertPageAdData() =>
        Count(MainlineLevelInsertPageAdvertisement, MAIN_LEVEL_REWARD_REWARD_AD_COUNT_KEY, WATCH_AD_COUNT);

    public static void SendWatchAdToGetStepData() =>
        Count(MainlineLevelStepAdvertisement, MAIN_LEVEL_REWARD_STEP_AD_COUNT_KEY, WATCH_AD_COUNT);

    public static void SendWatchAdToGetPreItemTopLevelData() =>
        Count(TopLevelPrepositionPropsAdvertisement, TOP_LEVEL_REWARD_AD_COUNT_KEY, WATCH_AD_COUNT);

    public static void SendWatchAdToGetStepTopLevelData() =>
        Count(TopLevelStepAdvertisement, TOP_LEVEL_REWARD_STEP_AD_COUNT_KEY, WATCH_AD_COUNT);

    public static void SendTopLevelInsertPageAdData() =>
        Count(TopLevelInsertPageAdvertisement, TOP_LEVEL_REWARD_REWARD_AD_COUNT_KEY, WATCH_AD_COUNT);

    public static void SendWatchAdToGetPreItemGoldLevelData() =>
        Count(GoldenDragonPrepositionPropsAdvertisement, GOLDEN_DRAGON_LEVEL_REWARD_AD_COUNT_KEY, WATCH_AD_COUNT);

    public static void SendGoldenDragonLevelInsertPageAdData() =>
        Count(GoldenDragonInsertPageAdvertisement, GOLDEN_DRAGON_LEVEL_REWARD_REWARD_AD_COUNT_KEY, WATCH_AD_COUNT);

    public static void SendJoinTurtleRace() => Once(TurtleRace, PARTICIPAT_TURTLE_RACE_COUNT_KEY);

    public static void SendWatchAdToGetRewardData() => Once(StoreAdvertisement, SHOP_AD_COUNT_KEY);

    public static void SendFestivalActivityFreeRewardData() => Count(FestivalActivity, FESTIVAL_FREE_REWARD_COUNT_KEY, [1, 5, 10]);

    public static void SendFestivalActivityPayRewardData() =>
        Count(FestivalActivity, FESTIVAL_PAY_REWARD_COUNT_KEY, [1, 5, 10], firstStep: 4);

    public static void SendSuperTreasureFreeRewardData() => Count(SuperTreasure, SUPER_TREASURE_FREE_REWARD_COUNT_KEY, [1, 5, 10]);

    public static void SendSuperTreasurePayRewardData() =>
        Count(SuperTreasure, SUPER_TREASURE_PAY_REWARD_COUNT_KEY, [1, 5, 10], firstStep: 4);

    public static void SendRankData(int step) => SendUserActDataStep(Leaderboard, step);

    /// <summary>The better the rank, the later the step.</summary>
    public static void SendTurtleRaceRank(int rank) =>
        SendUserActDataStep(TurtleRace, rank switch { 1 => 6, 2 => 5, 3 => 4, 4 => 3, _ => 2 });

    /// <param name="step">1 for a piggy bank that was bought, 2 for a full one.</param>
    public static void SendGoldPigData(int step)
    {
        if (step is 1 or 2)
            Once(GoldPig, step == 1 ? GOLD_PIG_COUNT_KEY : GOLD_PIG_FULL_COUNT_KEY, step);
    }

    public static void SendGoldenDragonLevelRewardData(int floor)
    {
        if (floor == 1)
            SendGoldenDragonLevelReward1Data();
        else if (floor == 2)
            SendGoldenDragonLevelReward2Data();
        else if (floor == 3)
            SendGoldenDragonLevelReward3Data();
    }

    public static void SendBuyDiscountGiftData(string productID)
    {
        if (GetDiscountGiftIndexByProductID(productID) - FirstPackIndex is >= 0 and var pack)
            Once(LimitedTimeGiftPack, PackKeys[pack], step: pack + 1);
    }

    public static int GetDiscountGiftIndexByProductID(string productID)
    {
        for (var pack = PackKeys.Length - 1; pack > 0; pack--)
            if (productID.Contains($"{CashShopConfMan.DiscountPack}{pack}", StringComparison.Ordinal))
                return FirstPackIndex + pack;
        return productID.Contains(CashShopConfMan.DiscountPack, StringComparison.Ordinal) ? FirstPackIndex : NoPack;
    }
}
