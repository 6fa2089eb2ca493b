namespace VoZurovaRevevo;

public static partial class GameEnum
{
    /// <summary>All that a player can own: boosters, lives, moves, pass items and rewards.</summary>
    public enum propsType
    {
        linePre = 0, doubleMissilePre = 1, windMillPre = 2, hitOne = 3, hitCross = 4, glove = 5, reset = 6, gold = 7,
        pointLife = 8, timeLife = 9, package = 10, fiveMove = 11, threeMove = 12, tenMove = 13, fifteenMove = 14,
        thirtyMove = 15, line = 16, boom = 17, windMill = 18, allLife = 19, pointGoldLife = 20, allGoldLife = 21,
        seasonHead1 = 22, seasonHead2 = 23, seasonHead3 = 24, seasonHead4 = 25, seasonHeadFrame1 = 26, seasonHeadFrame2 = 27,
        seasonHeadFrame3 = 28, seasonHeadFrame4 = 29, maxLife = 30, addFiveMove = 31, universalCard = 32, randompuzzle = 33,
        goldPig = 34, seasonCard = 35, winBuff1 = 36, winBuff2 = 37, winBuff3 = 38, pirateKing = 39, hideAd = 40,
        gainDoubleItem = 41, festivalCollect = 42, headIcon1 = 43, headIcon2 = 44, headIcon3 = 45, headIcon4 = 46,
        headIcon5 = 47, headFrame1 = 48, headFrame2 = 49, headFrame3 = 50, headFrame4 = 51, headFrame5 = 52, randomGold = 53,
        jumpLevel = 54, preRocket = 55, count = 56, none = 9999,
    }

    /// <summary>Boosters, coins and lives under the numbers by which they are granted and reported.</summary>
    public enum ITEM_ID
    {
        ItemLine = 0, ItemDoubleMissile = 1, ItemWindWill = 2, Hammer = 3, Cross = 4, Glove = 5, Reset = 6, Gold = 7,
        PointLife = 8, TimeLife = 9, PointGoldLife = 20, jumplevel = 54,
    }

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
