namespace VoZurovaRevevo;

public static partial class GameEnum
{
    /// <summary>Features and live events that the switch table opens and closes.</summary>
    public enum switchType
    {
        dailyCheckIn = 1, starAward = 2, luckySpin = 3, moonAward = 4, tower = 5, season = 6, upgrade = 7, goldenPigCoin = 8,
        loopLevel = 9, discountGiftPack = 10, collectJewelMission = 11, makePowerUpJewelMission = 12, snailRacing = 14,
        dailyTask = 15, superTreasure = 16, turtleRace = 17, Thanksgiving = 100, Christmas = 101, Festival2 = 102,
        Festival3 = 103, Festival4 = 104, Festival5 = 105, Festival6 = 106, Festival7 = 107, Festival8 = 108, Festival9 = 109,
        Geocaching = 200,
    }

    /// <summary>Where a reward came from.</summary>
    public enum OutputType
    {
        ad = 1, goldShop = 2, cashShop = 3, dailySign = 4, star = 5, wheelOfFortune = 6, moon = 7, dailyTask = 8, dragon = 9,
        season = 10, update = 11, recovery = 12, goldenPigCoin = 13, pirateKing = 14, puzzleCollect = 15, fbLogin = 16,
        returnGift = 17, level = 18, pirateLevel = 19, pirateKingLevel = 20, winBuff = 21, loopLevel = 22, festival = 23,
        discountGiftPack = 24, collectionMission = 25, collectShop = 26, snailRacing = 27, freeCoin = 28, crownGroupRank = 29,
        superTreasure = 30, turtleRace = 31, none = 10000,
    }

    /// <summary>What coins were spent on.</summary>
    public enum ConsumeType
    {
        level = 1, towerLevel = 2, tower = 3, buyLife = 4, buyGoldLife = 5, buyMove = 6, buyLinePre = 7,
        buydoubleMissilePre = 8, buywindMillPre = 9, buyhitOne = 10, buyhitCross = 11, buyglove = 12, buyreset = 13,
        buylevelItem = 14, loopLevel = 15, none = 10000,
    }
}
