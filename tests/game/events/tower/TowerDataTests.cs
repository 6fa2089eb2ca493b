using static TowerData;
using static Zintaro.Gallery.Towers;

namespace Zintaro.Tests.Climbing;

public class TowerDataTests
{
    static TowerData Tower => ActivityData.Instance.towerData;

    static (int, int, int) Place => (Tower.curFloorIndex, Tower.curLevelIndex, Tower.curLevelMaxIndex);

    static int Current => Tower.GetCurFloorLevelIndex()![Tower.curLevelIndex];

    [Theory]
    [InlineData("", "")]
    [InlineData("2:1,12,2,15,|1:|", "2:1,12,2,15,|1:|")]
    [InlineData("1:1,12|", "1:|")]
    [InlineData("1:1,12,,3,2,15,|", "1:1,12,|")]
    [InlineData("x:1,2,|1:2:3|||4:a,5,2,7,2,8,|4:1,1,|", "4:2,7,|")]
    public void Floors_are_read_as_far_as_they_can_be(string stored, string read) => Assert.Equal(read, IntDictToStr(StrToIntDict(stored)));

    [Theory]
    [InlineData(0, 0, 0, 0, 1, 1, 1)]
    [InlineData(2, 3, 0, 0, 2, 3, 3)]
    [InlineData(2, 3, 3, 1, 2, 1, 3)]
    public void A_start_mends_the_place_and_counts_an_open_level_as_lost(int floor, int level, int most, int wasInLevel, int onFloor, int onLevel, int reached)
    {
        using var game = new Launch(60, store =>
        {
            store.Set(CUR_FLOOR_INDEX_KEY, floor);
            store.Set(CUR_LEVEL_INDEX_KEY, level);
            store.Set(CUR_LEVEL_MAXINDEX_KEY, most);
            store.Set(IS_QUIT_IN_TOWER_LEVEL, wasInLevel);
            store.Set(TOWERLEV_ENTER_STATE_KEY, "20001,4:x,1:20001,9:7:");
        });
        game.Arrive();
        Assert.Equal((onFloor, onLevel, reached), Place);
        Assert.Equal((true, false, false, 4), (Tower.IsLevelInfoLost(), Tower.IsFloorFinish(), Tower.IsTowerFinish(), Tower.GetLevelEnterCount(20001)));
    }

    [Fact]
    public void A_tower_is_drawn_from_its_pools_and_comes_back_from_the_store_and_from_a_save()
    {
        using var game = new Launch(250);
        game.Arrive();
        Tower.Reset();
        var levels = ConfigManager.Instance.towerLevelConfMan.GetCurTowerConfig(250)!.dict.Values.SelectMany(floor => floor.Values).ToList();
        var drawn = levels.ConvertAll(level => Tower.floorIdDict[level.floorIndex][level.levelindex]);
        foreach (var (i, level) in levels.Index())
            Assert.Contains(drawn[i], level.levelIdPool.Except(drawn[..i]).ToList() is [_, ..] unused ? unused : level.levelIdPool);
        Assert.Contains(levels, level => Tower.GetLevelDifficult(level.floorIndex, level.levelindex) > 0);

        Tower.curFloorIndex = 2;
        Tower.curLevelIndex = 2;
        Tower.gotAward = true;
        Assert.Equal(20305, Tower.GetTowerLevelIdForLog());
        var saved = Save();
        game.Restart();
        game.Arrive();
        Assert.Equal(saved, Save());
        Assert.Equal(1, Tower.playCount);

        Tower.Reset();
        PrefsWrap.SetInt(IS_QUIT_IN_TOWER_LEVEL, 1);
        Tower.DictToInfo(saved);
        Assert.Equal(saved, Save());
        PrefsWrap.SetInt(IS_QUIT_IN_TOWER_LEVEL, 0);
        Tower.Init();
        Assert.Equal(saved, Save());

        static Dictionary<string, object> Save()
        {
            var dict = new Dictionary<string, object>();
            Tower.InfoToDict(dict);
            return dict;
        }
    }

    [Fact]
    public void No_tower_repeats_a_level_or_holds_a_lesson()
    {
        const int draws = 50;
        using var game = new Launch(60);
        game.Arrive();
        using var together = game.World.Preferences.HoldSaves();
        foreach (var level in ConfigManager.Instance.towerLevelConfMan.dict.Keys.SelectMany(level => Enumerable.Repeat(level, draws)))
        {
            TripleEngineData.instance.openedLevel = level;
            Tower.Reset();
            var drawn = Tower.floorIdDict.Values.SelectMany(floor => floor.Values).ToList();
            Assert.Equal(drawn.Except(LessonScripts.InLevel.Keys), drawn);
        }
    }

    [Fact]
    public void Only_the_players_own_level_leads_up_or_down()
    {
        using var game = new Launch(60);
        game.Arrive();
        Stand(floor: 6, level: 3);
        Tower.FinishLevel(-5);
        Tower.ResetCurFloor(-5);
        Assert.Equal(0.4f, Tower.GetAwardProgressCurFloor());
        Tower.FinishLevel(Current);
        Tower.ResetCurFloor(Current);
        Assert.Equal((6, 1, 4), Place);
        Tower.FinishLevel(Current);
        Assert.Equal((6, 2, 2), Place);

        while (!Tower.IsFloorFinish())
            Tower.FinishLevel(Current);
        Assert.False(Tower.NextFloor());
        Assert.Equal((6, 6, 6), Place);

        Tower.curFloorIndex = 9;
        Assert.Equal((3, 1), (Tower.GetCurFloorLevelCount(), Tower.curFloorIndex));
    }

    [Fact]
    public void Counts_are_stored_with_a_first_entry()
    {
        using var game = new Launch(60);
        game.Arrive();
        Tower.SetLevelEnterState(20001);
        Tower.SetLevelEnterState(20001);
        Assert.Equal((2, "20001,1:"), (Tower.GetLevelEnterCount(20001), PrefsWrap.GetString(TOWERLEV_ENTER_STATE_KEY)));
        Tower.SetLevelEnterState(20002);
        Assert.Equal("20001,2:20002,1:", PrefsWrap.GetString(TOWERLEV_ENTER_STATE_KEY));
        Tower.Reset();
        Assert.Equal((0, ""), (Tower.GetLevelEnterCount(20001), PrefsWrap.GetString(TOWERLEV_ENTER_STATE_KEY)));
    }
}
