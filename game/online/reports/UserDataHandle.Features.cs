using static UserDataHandle.UserActDataType;

/// <content>The features: how many steps each has, and when it is open to the player.</content>
public static partial class UserDataHandle
{
    /// <summary>"GoldenDragon" is the tower, "TopLevel" are the loop levels, "InsertPage" is an ad between two levels.</summary>
    public enum UserActDataType
    {
        Sign = 1, LuckyTurntable = 2, GoldPig = 3, CollectGem = 4, BalloonSnail = 5, GoldenDragonLevel = 6, StarReward = 7,
        MoonContest = 8, DailyTasks = 9, GoldenSeason = 10, LimitedTimeGiftPack = 11, TopLevel = 12, Leaderboard = 13,
        MainlineLevelPrepositionPropsAdvertisement = 14, MainlineLevelInsertPageAdvertisement = 15, MainlineLevelStepAdvertisement = 16,
        TopLevelPrepositionPropsAdvertisement = 17, TopLevelStepAdvertisement = 18, TopLevelInsertPageAdvertisement = 19,
        GoldenDragonPrepositionPropsAdvertisement = 20, GoldenDragonInsertPageAdvertisement = 21, TurtleRace = 22,
        StoreAdvertisement = 23, FestivalActivity = 24, SuperTreasure = 25, count = SuperTreasure,
    }

    static readonly IReadOnlyDictionary<UserActDataType, Feature> Features = new Dictionary<UserActDataType, Feature>
    {
        [Sign] = new(1, Always),
        [LuckyTurntable] = new(6, static () => OpenedLevel > Tuning.GetAdOpenLevel()),
        [GoldPig] = new(2, While(switchType.goldenPigCoin)),
        [CollectGem] = new(4, While(switchType.collectJewelMission)),
        [BalloonSnail] = new(3, While(switchType.snailRacing)),
        [GoldenDragonLevel] = new(4, While(switchType.tower)),
        [StarReward] = new(1, Always),
        [MoonContest] = new(8, Always),
        [UserActDataType.DailyTasks] = new(3, While(switchType.dailyTask)),
        [GoldenSeason] = new(8, While(switchType.season)),
        [LimitedTimeGiftPack] = new(5, While(switchType.discountGiftPack)),
        [TopLevel] = new(6, While(switchType.loopLevel)),
        [Leaderboard] = new(2, static () => OpenedLevel >= Tuning.GetInt(Tunables.RankingOpenLevel)),
        [MainlineLevelPrepositionPropsAdvertisement] = new(8, From(Tunables.level_ads_level)),
        [MainlineLevelInsertPageAdvertisement] = new(8, From(Tunables.InterstitialVideoOpenLevel)),
        [MainlineLevelStepAdvertisement] = new(8, From(Tunables.FreeGetMoveLevel)),
        [TopLevelPrepositionPropsAdvertisement] = new(8, While(switchType.loopLevel)),
        [TopLevelStepAdvertisement] = new(8, While(switchType.loopLevel)),
        [TopLevelInsertPageAdvertisement] = new(8, While(switchType.loopLevel)),
        [GoldenDragonPrepositionPropsAdvertisement] = new(8, While(switchType.tower)),
        [GoldenDragonInsertPageAdvertisement] = new(8, While(switchType.tower)),
        [TurtleRace] = new(6, static () => Calendar.NeedShowTurtleRace()),
        [StoreAdvertisement] = new(1, static () => TripleGameData.Instance.CanWatchAdForGold()),
        [FestivalActivity] = new(6, While(switchType.Thanksgiving)),
        [SuperTreasure] = new(7, While(switchType.superTreasure)),
    };

    static int OpenedLevel => TripleEngineData.instance.openedLevel;

    static EngineConfig Tuning => Engine.Instance.engineConfig;

    static SwitchRuntimeMan Calendar => ActivityData.Instance.switchRuntimeMan;

    public static bool CanParticipate(UserActDataType t) => Features.GetValueOrDefault(t)?.IsOpen() == true;

    /// <summary>The features that are open to the player, each with its number of steps, as in "1:1,7:1,8:8,".</summary>
    public static string GetActList() =>
        string.Concat(Features.Keys.Order().Where(CanParticipate).Select(static t => $"{(int)t}:{Features[t].MaxStep},"));

    static bool Always() => true;

    static Func<bool> While(switchType shown) => () => Calendar.NeedShow(shown);

    static Func<bool> From(string levelTunable) => () => OpenedLevel >= Tuning.Get(levelTunable);

    sealed record Feature(int MaxStep, Func<bool> IsOpen);
}
