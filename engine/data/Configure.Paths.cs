namespace VoZurovaRevevo.Triple;

/// <content>Where templates and pictures that are asked for by path lie.</content>
public sealed partial class Configure
{
    public const string TileEdge = "UI/TileLayer/edge";
    public const string TileCornerIn = "UI/TileLayer/cornerin";
    public const string TileCornerOut = "UI/TileLayer/cornerout";
    public const string JewelShineEffect_blue = "UI/Play/Jewel/JewelShine_blue";
    public const string JewelShineEffect_green = "UI/Play/Jewel/JewelShine_green";

    /// <summary>The blue one: orange has none of its own.</summary>
    public const string JewelShineEffect_orange = JewelShineEffect_blue;

    public const string JewelShineEffect_pink = "UI/Play/Jewel/JewelShine_pink";
    public const string JewelShineEffect_red = "UI/Play/Jewel/JewelShine_red";
    public const string JewelShineEffect_yellow = "UI/Play/Jewel/JewelShine_yellow";
    public const string LoadingImage = "UI/Loading/Loading Image";
    public const string LoadingIcon = "UI/Loading/loading_";
    public const string Background = "UI/LevelMap/Background/";
    public const string Pause = "UI/Pause/pause";
    public const string LevelLost = "UI/Play/LevelEndWindow/LevelLost_1";
    public const string ObjectivesNew = "UI/LevelMap/LevelStart/ObjectivesNew";
    public const string Gift = "UI/LevelMap/Gift/Gift";
    public const string ShopWaitWin = "UI/Shop/ShopWaitWin";
    public const string SoundManager = "Logic/Sound/SoundManager";
    public const string GuideManager = "UI/Guide/GuideManager";
    public const string Out = "UI/Out/Out";
    public const string AiManager = "Logic/Ai/AiManager";
    public const string AiUi = "Logic/Ai/AI_UI";
    public const string GameDataManager = "Logic/Base/GameData";
    public const string ActivityManager = "Logic/Base/ActivityManager";
    public const string GetMyAdRotatorManager = "AdRotator/MyAdRotatorManager";
    public const string AdProp = "UI/LevelMap/AwardAd/AdProp";
    public const string DailyTasksPopup = "UI/LevelMap/AwardDaily/DailyTasksPopup";
    public const string Puzzles = "UI/Play/Puzzles/";
    public const string Timeover = "UI/Play/Other/Timeover";
    public const string DailyRewardsPopup = "UI/LevelMap/AwardDaily/DailyRewardsPopup";
    public const string FreeGift = "UI/LevelMap/AwardAd/FreeGift";
    public const string ShopLife = "UI/Shop/ShopLife";
    public const string ShopGoldLife = "UI/Shop/ShopGoldLife";
    public const string ShopProp = "UI/Shop/ShopProp";
    public const string ShopWin = "UI/Shop/ShopWin";
    public const string BeginItemWin = "UI/Play/BeginTarget/BeginItemWin";
    public const string LoadSocialManager = "Logic/Base/SocialManager";
    public const string BlackGhost = Blocks + "BlackGhost";
    public const string PurpleGhost = Blocks + "PurpleGhost";

    const string Blocks = "UI/Play/Blocks/";

    static readonly string[] PenguinStandList =
        ["PenguinS_1x1", "PenguinS_1x2", "PenguinS_2x2", "PenguinS_2x3", "PenguinS_3x3", "PenguinS_3x5", "PenguinS_3x6"];

    static readonly string[] PenguinLieList = ["PenguinL_2x1", "PenguinL_3x2", "PenguinL_5x3", "PenguinL_6x3"];

    public static string DailyTask(int index) => $"UI/LevelMap/AwardDaily/DailyTask{index}";

    public static string PenguinStand(int index) => Blocks + PenguinStandList[index];

    public static string PenguinLie(int index) => Blocks + PenguinLieList[index];
}
