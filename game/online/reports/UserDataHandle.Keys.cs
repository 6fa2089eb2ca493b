/// <content>The keys under which the daily counters are stored.</content>
public static partial class UserDataHandle
{
    public const string SIGN_COUNT_KEY = "uad_signCount";
    public const string GOLD_PIG_COUNT_KEY = "uad_goldPigCount";
    public const string GOLD_PIG_FULL_COUNT_KEY = "uad_goldPigFullCount";
    public const string LUCKY_TURNTABLE_COUNT_KEY = "uad_luckyTurntableCount";
    public const string COLLECT_GEM_COUNT_KEY = "uad_collectGemCount";
    public const string BALLOON_SNAIL_COUNT_KEY = "uad_balloonSnailCount";
    public const string GOLDEN_DRAGON_LEVEL_COUNT_KEY = "uad_goldenDragonLevelCount";
    public const string GOLDEN_DRAGON_LEVEL_REWARD_COUNT_KEY = "uad_goldenDragonLevelRewardCount";
    public const string GOLDEN_DRAGON_LEVEL_REWARD2_COUNT_KEY = "uad_goldenDragonLevelReward2Count";
    public const string GOLDEN_DRAGON_LEVEL_REWARD3_COUNT_KEY = "uad_goldenDragonLevelReward3Count";
    public const string DAILY_STAR_REWARD_COUNT_KEY = "uad_dailyStarRewardCount";
    public const string MOON_RACE_REWARD_COUNT_KEY = "uad_moonRaceRewardCount";
    public const string DAILY_TASK_REWARD_COUNT_KEY = "uad_dailyTaskRewardCount";
    public const string GOLDEN_SEASON_FREE_REWARD_COUNT_KEY = "uad_goldenSeasonFreeRewardCount";
    public const string GOLDEN_SEASON_PAY_REWARD_COUNT_KEY = "uad_goldenSeasonPayRewardCount";
    public const string DISCOUNT_GIFT_BAG_19_COUNT_KEY = "uad_discountGiftBag19Count";
    public const string DISCOUNT_GIFT_BAG_20_COUNT_KEY = "uad_discountGiftBag20Count";
    public const string DISCOUNT_GIFT_BAG_21_COUNT_KEY = "uad_discountGiftBag21Count";
    public const string DISCOUNT_GIFT_BAG_22_COUNT_KEY = "uad_discountGiftBag22Count";
    public const string DISCOUNT_GIFT_BAG_23_COUNT_KEY = "uad_discountGiftBag23Count";
    public const string CROWN_LEVEL_COUNT_KEY = "uad_crownLevelCount";
    public const string CROWN_LEVEL_REWARD_COUNT_KEY = "uad_crownLevelRewardCount";
    public const string CROWN_LEVEL_CYCLE_REWARD_COUNT_KEY = "uad_crownLevelCycleRewardCount";
    public const string MAIN_LEVEL_REWARD_AD_COUNT_KEY = "uad_mainLevelRewardAdCount";
    public const string MAIN_LEVEL_REWARD_REWARD_AD_COUNT_KEY = "uad_mainLevelRewardRewardAdCount";
    public const string MAIN_LEVEL_REWARD_STEP_AD_COUNT_KEY = "uad_mainLevelRewardStepAdCount";
    public const string TOP_LEVEL_REWARD_AD_COUNT_KEY = "uad_topLevelRewardAdCount";
    public const string TOP_LEVEL_REWARD_REWARD_AD_COUNT_KEY = "uad_topLevelRewardRewardAdCount";
    public const string TOP_LEVEL_REWARD_STEP_AD_COUNT_KEY = "uad_topLevelRewardStepAdCount";
    public const string GOLDEN_DRAGON_LEVEL_REWARD_AD_COUNT_KEY = "uad_goldenDragonLevelRewardAdCount";
    public const string GOLDEN_DRAGON_LEVEL_REWARD_REWARD_AD_COUNT_KEY = "uad_goldenDragonLevelRewardRewardAdCount";
    public const string PARTICIPAT_TURTLE_RACE_COUNT_KEY = "uad_participatTurtleRaceCount";
    public const string SHOP_AD_COUNT_KEY = "uad_shopAdCount";
    public const string FESTIVAL_FREE_REWARD_COUNT_KEY = "uad_festivalFreeRewardCount";
    public const string FESTIVAL_PAY_REWARD_COUNT_KEY = "uad_festivalPayRewardCount";
    public const string SUPER_TREASURE_FREE_REWARD_COUNT_KEY = "uad_superTreasureFreeRewardCount";
    public const string SUPER_TREASURE_PAY_REWARD_COUNT_KEY = "uad_superTreasurePayRewardCount";

    static readonly string[] CounterKeys =
    [
        SIGN_COUNT_KEY, GOLD_PIG_COUNT_KEY, GOLD_PIG_FULL_COUNT_KEY, LUCKY_TURNTABLE_COUNT_KEY, COLLECT_GEM_COUNT_KEY,
        BALLOON_SNAIL_COUNT_KEY, GOLDEN_DRAGON_LEVEL_COUNT_KEY, GOLDEN_DRAGON_LEVEL_REWARD_COUNT_KEY,
        GOLDEN_DRAGON_LEVEL_REWARD2_COUNT_KEY, GOLDEN_DRAGON_LEVEL_REWARD3_COUNT_KEY, DAILY_STAR_REWARD_COUNT_KEY,
        MOON_RACE_REWARD_COUNT_KEY, DAILY_TASK_REWARD_COUNT_KEY, GOLDEN_SEASON_FREE_REWARD_COUNT_KEY, GOLDEN_SEASON_PAY_REWARD_COUNT_KEY,
        DISCOUNT_GIFT_BAG_19_COUNT_KEY, DISCOUNT_GIFT_BAG_20_COUNT_KEY, DISCOUNT_GIFT_BAG_21_COUNT_KEY, DISCOUNT_GIFT_BAG_22_COUNT_KEY,
        DISCOUNT_GIFT_BAG_23_COUNT_KEY, CROWN_LEVEL_COUNT_KEY, CROWN_LEVEL_REWARD_COUNT_KEY, CROWN_LEVEL_CYCLE_REWARD_COUNT_KEY,
        MAIN_LEVEL_REWARD_AD_COUNT_KEY, MAIN_LEVEL_REWARD_REWARD_AD_COUNT_KEY, MAIN_LEVEL_REWARD_STEP_AD_COUNT_KEY,
        TOP_LEVEL_REWARD_AD_COUNT_KEY, TOP_LEVEL_REWARD_REWARD_AD_COUNT_KEY, TOP_LEVEL_REWARD_STEP_AD_COUNT_KEY,
        GOLDEN_DRAGON_LEVEL_REWARD_AD_COUNT_KEY, GOLDEN_DRAGON_LEVEL_REWARD_REWARD_AD_COUNT_KEY, PARTICIPAT_TURTLE_RACE_COUNT_KEY,
        SHOP_AD_COUNT_KEY, FESTIVAL_FREE_REWARD_COUNT_KEY, FESTIVAL_PAY_REWARD_COUNT_KEY, SUPER_TREASURE_FREE_REWARD_COUNT_KEY,
        SUPER_TREASURE_PAY_REWARD_COUNT_KEY,
    ];
}
