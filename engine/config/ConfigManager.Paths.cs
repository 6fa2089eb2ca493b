namespace VoZurovaRevevo.Triple;

/// <content>The files of the tables.</content>
public sealed partial class ConfigManager
{
    public const string GAMECONFIGFB_DATA = "GameData/GameConfigFB.data";
    public const string GAMECONFIGSTRFB_DATA = "GameData/GameConfigStrFB.data";
    public const string SWITCH_DATA = "GameData/Switch.data";
    public const string LEVEL_PROTECTION_DATA = "GameData/LevelProtection.data";
    public const string DAILYCHECKIN_DATA = "GameData/DailyCheckIn.data";
    public const string TURTLECONTEST_DATA = "GameData/TurtleContest.data";
    public const string LUCKYSPIN_DATA = "GameData/LuckySpin.data";
    public const string STARAWARD_DATA = "GameData/StaraWard.data";
    public const string MOONAWARD_DATA = "GameData/MoonWard.data";
    public const string LANGUAGE_DATA = "GameData/{0}.data";
    public const string GUIDE_DATA = "GameData/Guidedb.data";
    public const string BACKGROUND_DATA = "GameData/BackgroundDB.data";
    public const string GOLDSHOP_DATA = "GameData/GoldShop.data";
    public const string CASHSHOP_DATA = "GameData/CashShop.data";
    public const string LEVELAB_DATA = "GameData/LevelAB.data";
    public const string DAILYTASK_DATA = "GameData/DailyTask.data";
    public const string TOWERAWARD_DATA = "GameData/TowerAward.data";
    public const string TOWERLEVEL_DATA = "GameData/TowerLevel.data";
    public const string SEASON_DATA = "GameData/Season.data";
    public const string FESTIVAL_DATA = "GameData/Festival.data";
    public const string COLLECTION_DATA = "GameData/CollectionMission.data";
    public const string LOOPAWARD_DATA = "GameData/LoopLevelAward.data";
    public const string LOOPLEVEL_DATA = "GameData/LoopLevel.data";
    public const string LOOPLEVELMOVE_DATA = "GameData/LoopLevelMove.data";
    public const string DISCOUNT_GIFT_PACK_DATA = "GameData/DiscountGiftPack.data";
    public const string SNAILRACING_DATA = "GameData/SnailRacing.data";
    public const string LEVELFUUU_DATA = "GameData/LevelFuuu.data";
    public const string CROWNGROUP_AWARD_DATA = "GameData/CrownGroupAward.data";
    public const string PROPS_DATA = "GameData/Props.data";
    public const string LEVEL_RES_FILE_PATH = "lev_res.txt";
    public const string LEVEL_PROPERTY_FILE_PATH = "level_property.txt";
    public const string SUPER_TREASURE_DATA = "GameData/SuperTreasure.data";
    public const string GIFT_PACK_DATA = "GameData/GiftPack.data";
    public const string PLAYERNAME_DATA = "GameData/PlayerName.data";
}
