using ZintaroEngine;

namespace Zintaro.Tests;

/// <summary>Tables that belong to levels, to the map, and to the towers and loops built from levels.</summary>
public class LevelTableTests
{
    [Theory]
    [InlineData("5,3-6,3", "5 3 4 6")]
    [InlineData("9-7", "")]
    [InlineData(",,4", "4")]
    [InlineData("1-2-3,8", "8")]
    [InlineData("", "")]
    public void A_pool_lists_its_levels_once(string text, string levels)
    {
        using var test = new TestWorld();
        var table = new LoopLevelConfMan();
        table.Load(Sheet.Of<LoopLevelFlatBuf>($"1,\"{text}\""));
        table.GetInfo(false, 0, out var pool);
        Assert.Equal(levels, string.Join(' ', pool.levelIds));
    }

    [Theory]
    [InlineData("1,1-2000000000")]
    [InlineData("1,70000")]
    [InlineData("1,few")]
    public void A_damaged_pool_ends_its_table(string row)
    {
        using var test = new TestWorld();
        Errors.Expect("ends before its row 2");
        var table = new LoopLevelConfMan();
        table.Load(Sheet.Of<LoopLevelFlatBuf>("1,5", row, "2,6"));
        Assert.Equal(1, table.GetPoolCount(false));
        Assert.Contains("ends before its row 2", Assert.Single(test.Lines).Text);
    }

    [Fact]
    public void A_tower_is_built_from_the_first_row_of_each_place()
    {
        using var test = new TestWorld();
        var table = new TowerLevelConfMan();
        table.Load(Sheet.Of<TowerLevelFlatBuf>("60,1,1,5", "20,2,1,6", "20,1,1,7", "20,2,1,8"));
        Assert.Null(table.GetCurTowerConfig(19));
        Assert.Equal((20, 1), (table.GetCurTowerConfig(59)!.minGameLevel, table.GetCurTowerConfig(20)!.index));
        Assert.Equal(0, table.GetCurTowerConfig(500)!.index);
        Assert.Equal([2, 1], table.dict[20].dict.Keys);
        Assert.Equal([6], table.dict[20].dict[2][1].levelIdPool);
    }

    [Fact]
    public void A_tower_repeats_no_level_while_it_can()
    {
        using var test = new TestWorld();
        var place = new TowerLevelInfo { levelIdPool = [1, 2, 3], easyProb = 1 };
        Assert.Equal(2, place.GetLevelId([1, 3], out var difficulty));
        Assert.Equal(0, difficulty);
        Assert.Empty(test.Lines);
        Assert.InRange(place.GetLevelId([1, 2, 3], out _), 1, 3);
        Assert.Contains("Can't find level unused for tower.", Assert.Single(test.Lines).Text);
        Assert.Equal(-1, new TowerLevelInfo().GetLevelId([], out difficulty));
        Assert.Equal(2, difficulty);
    }

    [Fact]
    public void Difficulties_are_drawn_by_their_weights()
    {
        using var test = new TestWorld();
        var pool = new LoopLevelInfo { easyProb = 1, normalProb = 2, hardProb = 7 };
        var drawn = Enumerable.Range(0, 10000).CountBy(_ => pool.GetDifficulty()).ToDictionary();
        Assert.InRange(drawn[0], 850, 1150);
        Assert.InRange(drawn[1], 1800, 2200);
        Assert.InRange(drawn[2], 6700, 7300);
    }

    [Fact]
    public void Loop_pools_are_found_by_their_place()
    {
        using var test = new TestWorld();
        var table = new LoopLevelConfMan();
        Assert.False(table.GetInfo(true, 0, out var none));
        Assert.Equal((-1, 1f), (none.poolIndex, none.GetScoreMul(2)));

        table.Load(Sheet.Of<LoopLevelFlatBuf>("7,1,,,,1.5,2,3", "8,2", "99,3"));
        Assert.True(table.GetInfo(true, -3, out var first));
        Assert.Equal((7, 2f, 3f, 1.5f), (first.poolIndex, first.GetScoreMul(1), first.GetScoreMul(2), first.GetScoreMul(5)));
        table.GetInfo(false, 99, out var last);
        Assert.Equal((99, 3), (last.poolIndex, table.GetPoolCount(true)));

        table.Load(Sheet.Of<LoopLevelFlatBuf>("7,1", "100,2", "101,3"));
        Assert.Equal((1, 2), (table.GetPoolCount(false), table.GetPoolCount(true)));
    }

    [Fact]
    public void Moves_depend_on_the_difficulty()
    {
        using var test = new TestWorld();
        var table = new LoopLevelMoveConfMan();
        table.Load(Sheet.Of<LoopLevelMoveFlatBuf>("4,30,25,20"));
        Assert.Equal([30, 25, 20, 20, -1], [table.GetMoves(4, 0), table.GetMoves(4, 1), table.GetMoves(4, 2), table.GetMoves(4, 5), table.GetMoves(5, 0)]);
    }

    [Theory]
    [InlineData(0, 5, 0, 5, false)]
    [InlineData(5, 12, 5, 7, false)]
    [InlineData(20, 10, 20, 10, true)]
    [InlineData(32, 25, 30, 15, true)]
    [InlineData(45, 10, 20, 10, true)]
    public void Crowns_work_towards_a_step(int crowns, uint step, int start, int need, bool loops)
    {
        var found = Crowns("0,5", "0,12", "0,20", "1,10", "1,25").GetInfo(crowns);
        Assert.Equal((step, start, need, loops), (found.info.crownCount, found.startCrownCount, found.needCrowCount, found.isLoopAward));
    }

    [Theory]
    [InlineData(0, 34, "5 12 20 10")]
    [InlineData(0, 4, "")]
    [InlineData(20, 70, "10 25 10 25")]
    public void Completed_steps_are_listed_in_their_order(int start, int end, string steps) =>
        Assert.Equal(steps, string.Join(' ', Crowns("0,5", "0,12", "0,20", "1,10", "1,25").GetUnGetAwardCount(start, end).Select(step => step.info.crownCount)));

    [Fact]
    public void A_crown_ladder_without_repeating_steps_ends()
    {
        var ladder = Crowns("0,5", "0,12");
        Assert.Equal(12u, ladder.GetInfo(500).info.crownCount);
        Assert.Equal(2, ladder.GetUnGetAwardCount(0, 500).Count);
        Assert.Empty(ladder.GetUnGetAwardCount(12, 500));
    }

    [Fact]
    public void A_place_without_an_award_is_passed_over()
    {
        using var test = new TestWorld();
        var table = new CrownGroupAwardConfMan();
        table.Load(Sheet.Of<CrownGroupAwardFlatBuf>("1,7,50", "2,7", "3,9,,30"));
        Assert.Equal((50, null, 30), (table.GetInfo(1)!.info.num, table.GetInfo(2)?.info.num, table.GetInfo(3)!.info.minute));
    }

    [Fact]
    public void The_map_finds_a_chapter_by_its_last_level()
    {
        using var test = new TestWorld();
        var table = new BackgroundConfMan();
        table.Load(Sheet.Of<BackgroundDBFlatBuf>("1,20,1,One", "21,45,9,Two", "46,80,3,Three"));
        Assert.Equal([0, 20, 45, 80], table.LevelMapMaxList);
        Assert.Equal([null, "One", "Two", "Three"], table.LevelMapNameList);
        Assert.Equal((80, 80), (table.maxLevel, PrefsWrap.GetInt(Configure.MAX_LEVEL_KEY)));
        Assert.Equal("Chapter1/game_1", table.GetBackground(30));
        Assert.Equal(("Chapter3/game_1", "Chapter3/game_1"), (table.GetBackground(46), table.GetBackground(80)));
    }

    [Fact]
    public void A_damaged_map_does_not_take_levels_from_the_player()
    {
        using var test = new TestWorld();
        PrefsWrap.SetInt(Configure.MAX_LEVEL_KEY, 1520);
        var table = new BackgroundConfMan();
        table.Load(null);
        table.Load(new Google.FlatBuffers.ByteBuffer(new byte[40]));
        Assert.Equal((1520, 1520), (QvMapData.Instance.maxLevel, PrefsWrap.GetInt(Configure.MAX_LEVEL_KEY)));
    }

    [Fact]
    public void Ranges_of_help_share_one_record()
    {
        using var test = new TestWorld();
        Errors.Expect("ends before its row 3");
        var table = new LevelFuuuConfMan();
        table.Load(Sheet.Of<LevelFuuuFlatBuf>("5,3,1,1", "7,8,,2,99,98", "8,9", "20,20"));
        Assert.Same(table.GetFuuuConf(7), table.GetFuuuConf(8));
        Assert.Equal((0, 2, 98), (table.GetFuuuConf(7)!.minTargetNum, table.GetFuuuConf(7)!.failCount, table.GetFuuuConf(7)!.fuuuValues[1]));
        Assert.Null(table.GetFuuuConf(5));
        Assert.Null(table.GetFuuuConf(20));
        Assert.Contains("ends before its row 3", Assert.Single(test.Lines).Text);
    }

    [Fact]
    public void Single_levels_replace_each_other_and_ranges_do_not()
    {
        using var test = new TestWorld();
        Errors.Expect("ends before its row 4");
        var table = new LevelProtectionConfMan();
        table.Load(Sheet.Of<LevelProtectionFlatBuf>("0,0,1", "10,4,2", "10,10,3,-1", "8,12,4", "30,30,5"));
        Assert.Equal((1, 3, -1), (table.GetInfo(0)!.maxPerDay, table.GetInfo(10)!.maxPerDay, table.GetInfo(10)!.startCount));
        Assert.Null(table.GetInfo(30));
        Assert.Single(test.Lines);
    }

    [Fact]
    public void Only_a_one_marks_a_level_with_a_second_variant()
    {
        using var test = new TestWorld();
        var table = new LevelABConfMan();
        table.Load(Sheet.Of<LevelABFlatBuf>("3,1", "4,2"));
        Assert.Equal([true, false, false], [table.GetInfo(3), table.GetInfo(4), table.GetInfo(5)]);
    }

    static LoopLevelAwardConfMan Crowns(params string[] steps)
    {
        var table = new LoopLevelAwardConfMan();
        table.Load(Sheet.Of<LoopLevelAwardFlatBuf>(steps));
        return table;
    }
}
