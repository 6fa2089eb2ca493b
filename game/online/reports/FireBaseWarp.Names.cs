namespace GameEngine;

/// <content>The names of the events, spelt as those who read them expect.</content>
public sealed partial class FireBaseWarp
{
    public const string ACTION_COMMENT = "m4_action_comment";
    public const string ACTION_MARK = "m4_action_mark";
    public const string REVENUE = "m4_revenue";
    public const string REVENUE_AD = "m4_revenue_ad";
    public const string REVENUE_SHOP = "m4_revenue_shop";
    public const string PAY = "m4_pay_info";
    public const string ACTIVITY_FORTUNEWHEEL = "m4_activity_fortunewheel";
    public const string ACTIVITY_DAILYREWARDS = "m4_activity_dailyrewards";
    public const string ACTIVITY_MOONCONTEST = "m4_activity_mooncontest";
    public const string ACTIVITY_STARAWARD = "m4_activity_staraward";
    public const string ACTIVITY_DAILYTASK = "m4_activity_dailytask";
    public const string ACTIVITY_DAILYTASK_AD = "m4_dailytask_ad";
    public const string LEVEL_ACTION_NOOB = "m4_level_action_noob";
    public const string LEVEL_ACTION_OPERATION = "m4_level_action_operation";
    public const string LEVEL_ACTION_GUIDE = "m4_level_action_guide";
    public const string LEVEL_ACTION_AD = "m4_level_action_ad";
    public const string FIRST_OPEN = "m4_first_open";
    public const string UPDATE_AWARD = "m4_update_award";
    public const string EXCEPTION = "m4_exception";
    public const string RED_JEWEL_COLLECT_AWARDLEVEL = "m4_red_jewel_collect_award_level";
    public const string MAKE_MISSILE_AWARDLEVEL = "m4_make_missile_award_level";
    public const string TOWER_EXCEPTION = "m4_tower_excpetion";
    public const string LEVEL_ERROR_JEWEL_OVERLAP = "m4_level_overlap";
    public const string LEVEL_ERROR_JEWEL_NOTMATCH = "m4_level_notmatch";
}
