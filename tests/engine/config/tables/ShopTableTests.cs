using ZintaroEngine;

namespace Zintaro.Tests;

/// <summary>Tables of what is sold, given away and earned day by day.</summary>
public class ShopTableTests
{
    [Fact]
    public void Products_are_sorted_by_their_awards()
    {
        using var test = new TestWorld();
        var table = new CashShopConfMan();
        table.Load(Sheet.Of<CashShopFlatBuf>("1,,gift,,4.99,,,,7,500,,,,,7,100,,3,2", "2,,coins,,10,7,200", "3,,pass,,2,7", "4,,life,,1,9,,120", "5,,coins"));
        Assert.Equal([1], table.giftList.Select(product => product.flatBuf.ID));
        Assert.Equal([2, 4], table.itemList.Select(product => product.flatBuf.ID));
        Assert.Equal([3, 5], table.otherList.Select(product => product.flatBuf.ID));
        Assert.Equal((600, "$4.99", "$10"), (table.GetInfo(1)!.GetCoin(), table.GetInfo(1)!.GetPriceStr(), table.GetInfo(2)!.GetPriceStr()));
        test.World.Device.DecimalMark = ',';
        Assert.Equal(("$4,99", "$10"), (table.GetInfo(1)!.GetPriceStr(), table.GetInfo(2)!.GetPriceStr()));

        var id = ApplicationWrap.StoreId + ".coins";
        Assert.Equal(2, table.GetByPayId(id)!.flatBuf.ID);
        Assert.Equal(2, table.GetByPayIdFromItem(id)!.flatBuf.ID);
        Assert.Null(table.GetByPayIdFromGift(id));
    }

    [Theory]
    [InlineData("8,5,0|9,0,60", "8,5,0 9,0,60")]
    [InlineData(" 7 ,100,0,3", "7,100,0")]
    [InlineData("7,0,0", "7,0,0")]
    [InlineData("7,100", null)]
    [InlineData("", null)]
    [InlineData("7,x,0", null)]
    public void A_pack_is_written_as_text(string items, string? read)
    {
        using var test = new TestWorld();
        Errors.Allow("ends before its row 2");
        var table = new GiftPackConfMan();
        table.Load(Sheet.Of<GiftPackFlatBuf>("10001,\"8,1,0\"", $"10002,\"{items}\"", "10003,\"8,1,0\""));
        var pack = table.GetInfo(10002)?.itemList.Select(award => $"{award.id},{award.num},{award.minute}");
        Assert.Equal(read, pack is null ? null : string.Join(' ', pack));
        Assert.NotNull(table.GetInfo(10001));
        Assert.Equal(read is null ? 1 : 0, test.Lines.Count);
    }

    [Theory]
    [InlineData(5, null)]
    [InlineData(25, 20)]
    [InlineData(30, 30)]
    public void The_discounted_pack_follows_the_level(int level, int? start)
    {
        using var test = new TestWorld();
        var table = new DiscountGiftPackConfMan();
        table.Load(Sheet.Of<DiscountGiftPackFlatBuf>("30,1", "10,1", "20,1"));
        Assert.Equal(start, table.GetInfo(level)?.startLevel);
        Assert.Equal([10, 20, 30], table.openLevelList);
        Assert.Equal(10, table.minOpenLevel);
    }

    [Fact]
    public void Stars_and_moons_reach_their_steps()
    {
        using var test = new TestWorld();
        var stars = new StarAwardConfMan();
        Assert.Equal(-1, stars.GetCurrentIndex(5));
        stars.Load(Sheet.Of<StaraWardFlatBuf>("10", "30", "60"));
        Assert.Equal([0, 2, 2], [stars.GetCurrentIndex(0), stars.GetCurrentIndex(30), stars.GetCurrentIndex(100)]);
        Assert.Equal([2, 1, 0], [stars.GetCanGetAwardCount(45, 10), stars.GetCanGetAwardCount(45, 11), stars.GetCanGetAwardCount(-1, 0)]);
        Assert.Null(stars.GetInfo(3));

        var moons = new MoonAwardConfMan();
        moons.Load(Sheet.Of<MoonWardFlatBuf>("4,0", "5,5", "6,10"));
        Assert.Empty(moons.GetReachedIdList(0));
        Assert.Equal([4, 5], moons.GetReachedIdList(5));
        Assert.Equal(3, moons.GetReachedMoonAwardList(12).Count);
    }

    [Fact]
    public void The_treasure_passes_over_videos_where_there_are_none()
    {
        using var test = new TestWorld();
        var table = new SuperTreasureConfMan();
        table.Load(Sheet.Of<SuperTreasureFlatBuf>("1,-1,10005", "2,-1", "3,25", "4,-1"));
        Assert.Equal((4, 4, 1), (table.GetCount(), table.maxId, table.GetInfo(1)!.awardList.Count));
        Assert.Equal((SuperTreasureType.ad, SuperTreasureType.cash), (table.GetInfo(1)!.type, table.GetInfo(3)!.type));
        Assert.Equal(1, table.GetNextVisiableInfo(1)!.id);

        PrefsWrap.SetLanguage("Russia");
        Assert.Equal(3, table.GetNextVisiableInfo(1)!.id);
        Assert.Null(table.GetNextVisiableInfo(4));
    }

    [Fact]
    public void Daily_tasks_are_drawn_by_weight_from_those_that_can_be_done()
    {
        using var test = new TestWorld();
        var table = new DailyTaskConfMan();
        table.Load(Sheet.Of<DailyTaskFlatBuf>([.. Enumerable.Range(1, 16).Select(id => id switch
        {
            2 => "2,20,3,21,,22",
            3 or 13 or 14 => $"{id},20,1",
            _ => $"{id},20",
        })]));
        Assert.Equal([2, 3, 13], Drawn());
        Assert.InRange(Enumerable.Range(0, 5000).Count(_ => table.GetRandomValues(0)!.flatBuf.ID == 2), 2800, 3200);
        Assert.Null(table.GetRandomValues(1));
        Assert.Null(table.GetRandomValues(3));
        Assert.Equal([20, 21, 22, 22], new[] { 0, 1, 2, 7 }.Select(tier => table.GetTaskInfoTargetAmount(table.GetTaskInfo(2)!, tier)));

        table.IsRunning = type => type == GameEnum.switchType.tower;
        table.IsHeld = id => id == 2;
        PrefsWrap.SetLanguage("Russia");
        foreach (var (levelsLeft, drawn) in new[] { (20, new[] { 3, 14 }), (19, [3]) })
        {
            table.TowerLevelsLeft = () => levelsLeft;
            Assert.Equal(drawn, Drawn());
        }

        IEnumerable<int> Drawn() => Enumerable.Range(0, 200).Select(_ => table.GetRandomValues(0)!.flatBuf.ID).Distinct().Order();
    }

    [Fact]
    public void Names_are_gathered_by_language()
    {
        using var test = new TestWorld();
        var table = new PlayerNameConfMan();
        table.Load(Sheet.Of<PlayerNameFlatBuf>("Kira,0,0,0,0,0,0,0,0,0,Кира,0,0,0", "Bo,0,0,0,0,0,0,0,0,0,0,0,0"));
        Assert.Equal(["Kira", "Bo"], table.GetInfo("En")!.awardItemList);
        Assert.Equal(["Кира"], table.GetInfo("Russia")!.awardItemList);
        Assert.False(table.GetInfoPlayerName("en") || table.GetInfoPlayerName("Indonesian"));
    }

    [Fact]
    public void An_unknown_item_is_told_and_has_no_pictures()
    {
        using var test = new TestWorld();
        Errors.Expect("Can't find props with type glove!");
        var table = new PropsConfigMan();
        table.Load(Sheet.Of<PropsFlatBuf>("7,coin,0,,0"));
        var coins = table.GetConfig(GameEnum.propsType.gold);
        Assert.Equal(("coin", "", null, ""), (coins.GetNormalIcon(), coins.icon2, coins.icon3, coins.outputStr));
        Assert.Null(table.GetConfig(GameEnum.propsType.glove).GetNormalIcon());
        Assert.Contains("Can't find props with type glove!", Assert.Single(test.Lines).Text);
    }
}
