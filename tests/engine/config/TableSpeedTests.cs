namespace Zintaro.Tests;

public class TableSpeedTests
{
    [Fact]
    public void Looking_up_a_record_allocates_nothing()
    {
        using var test = new TestWorld();
        var tables = ConfigManager.Instance;
        tables.Load();
        LookUp(tables);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            LookUp(tables);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    static void LookUp(ConfigManager tables)
    {
        _ = tables.switchConfMan.GetInfo(GameEnum.switchType.tower);
        _ = tables.towerLevelConfMan.GetCurTowerConfig(150);
        _ = tables.towerAwardConfMan.GetInfo(3);
        _ = tables.snailRacingConfMan.GetInfoByLevel(200);
        _ = tables.discountGiftPackConfMan.GetInfo(200);
        _ = tables.seasonConfMan.GetSeasonInfo(2);
        _ = tables.loopLevelConfMan.GetInfo(false, 5, out _);
        _ = tables.loopLevelAwardConfMan.GetInfo(500);
        _ = tables.loopLevelMoveConfMan.GetMoves(100, 1);
        _ = tables.propsConfigMan.GetConfig(GameEnum.propsType.gold);
        _ = tables.goldShopConfMan.GetInfo(22);
        _ = tables.cashShopConfMan.GetInfo(13);
        _ = tables.luckySpinConfMan.GetInfo(3);
        _ = tables.starAwardConfMan.GetInfo(3);
        _ = tables.guidedbConfMan.GetInfo("1_3");
        _ = tables.levelProtectionConfMan.GetInfo(0);
        _ = tables.levelFuuuConfMan.GetFuuuConf(100);
        _ = tables.dailyCheckInConfMan.GetInfo(1);
        _ = tables.dailyTaskConfMan.GetTaskInfo(1);
        _ = tables.moonAwardConfMan.GetInfo(1);
        _ = tables.superTreasureConfMan.GetInfo(1);
        _ = tables.giftPackConfMan.GetInfo(10001);
        _ = tables.turtleContestConfMan.GetInfo(1);
        _ = tables.playerNameConfManConfMan.GetInfo("en");
        _ = tables.levelABConfMan.GetInfo(1);
        _ = tables.crownGroupAwardConfMan.GetInfo(1);
        _ = tables.festivalConfMan.GetFestivalInfo(100);
        _ = tables.backgroundConfMan.GetBackground(150);
        _ = tables.levelPropertyConfMan.GetInfo(5);
        _ = tables.levelResMan.GetLevelRes(5);
        _ = tables.collectionMissionConfMan.GetLevelInfo(GameEnum.switchType.collectJewelMission, 3, collectID.collectJewel);
    }
}
