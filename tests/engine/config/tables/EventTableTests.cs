using System.Globalization;
using ZintaroEngine;

namespace Zintaro.Tests;

/// <summary>Tables of live events: their schedule, tracks, races and missions.</summary>
public class EventTableTests
{
    [Fact]
    public void Festivals_come_in_the_order_of_the_table()
    {
        using var test = new TestWorld();
        var table = Switches("200,,,1", "102,,,1", "5,,,1", "101,,,2", "100,,,1");
        Assert.Equal([200, 102, 100], table.GetFestivalInfo().Select(row => row.ActivityID));
        Assert.Equal((5, null), (table.GetInfo(switchType.tower)!.ActivityID, table.GetInfo(switchType.season)));
    }

    [Fact]
    public void A_key_that_stands_twice_ends_its_table_only()
    {
        using var test = new TestWorld();
        Errors.Expect("ends before its row 3");
        var table = Switches("5,,,1", "6,,,1", "5,,,0", "7,,,1");
        Assert.Equal(1, table.GetInfo(switchType.tower)!.Switch);
        Assert.NotNull(table.GetInfo(switchType.season));
        Assert.Null(table.GetInfo(switchType.upgrade));
        Assert.Contains("ends before its row 3", Assert.Single(test.Lines).Text);

        table.Load(Sheet.Of<SwitchFlatBuf>("7,"));
        Assert.Null(table.GetInfo(switchType.tower));
        Assert.NotNull(table.GetInfo(switchType.upgrade));
    }

    [Theory]
    [InlineData("2027/04/01 23:59:59", "2027/03/19 00:00:00", "2027/04/01 23:59:59")]
    [InlineData("2027/04/02 00:00:00", "2028/04/07 00:00:00", "2028/04/20 23:59:59")]
    [InlineData("2040/01/01 00:00:00", "2028/04/07 00:00:00", "2028/04/20 23:59:59")]
    public void A_festival_takes_its_first_days_that_are_not_over(string now, string start, string end)
    {
        using var test = new TestWorld();
        var table = Switches("102,,Lanterns,1", "103,,Easter,1");
        test.World.Files.ReplaceContent("GameData/FestivalDates.data", Sheet.Bytes<FestivalDatesFlatBuf>(
            "Easter,2027/03/19,2027/04/01", "Lanterns,2028/01/28,2028/02/10", "Easter,2028/04/07,2028/04/20"));
        table.SetFestivalDates(TableFile.ReadRows<FestivalDatesFlatBuf>(), DateTime.Parse(now));
        Assert.Equal((start, end), (table.GetInfo((switchType)103)!.StartTime, table.GetInfo((switchType)103)!.EndTime));
    }

    [Fact]
    public void Easter_and_the_lanterns_are_celebrated_on_their_days()
    {
        using var test = new TestWorld();
        var dates = TableFile.ReadRows<FestivalDatesFlatBuf>().ToLookup(row => row.Festival);
        foreach (var (festival, dayOf) in new (string, Func<int, DateTime>)[] { ("Easter", EasterSunday), ("Lanterns", FirstFullMoon) })
            Assert.All(dates[festival], row =>
            {
                var first = DateTime.Parse(row.StartTime);
                Assert.InRange(dayOf(first.Year), first, DateTime.Parse(row.EndTime));
            });

        // The fifteenth day of the Chinese year.
        static DateTime FirstFullMoon(int year) => new ChineseLunisolarCalendar().ToDateTime(year, 1, 15, 0, 0, 0, 0);

        // By the rule of the Gregorian calendar: the Sunday after the full moon that follows 20 March.
        static DateTime EasterSunday(int year)
        {
            var (golden, century) = (year % 19, year / 100);
            var epact = (century - century / 4 - (8 * century + 13) / 25 + 19 * golden + 15) % 30;
            epact -= epact / 28 * (1 - 29 / (epact + 1) * ((21 - golden) / 11));
            var weekday = (year + year / 4 + epact + 2 - century + century / 4) % 7;
            return new DateTime(year, 3, 28).AddDays(epact - weekday);
        }
    }

    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(10, 1, false)]
    [InlineData(45, 2, true)]
    [InlineData(100, 2, true)]
    public void A_count_of_items_works_on_a_node(int items, int node, bool complete)
    {
        Assert.Equal(complete, Track().GetNextOpenIndex(items, out var found));
        Assert.Equal(node, found!.index);
    }

    [Fact]
    public void Progress_runs_through_the_nodes_between_two_counts()
    {
        var track = Track();
        Assert.Equal(45, track.maxItemCount);
        Assert.Equal([new(5, 10, 10, 0), new(0, 15, 15, 1), new(0, 5, 20, 2)], track.GetItemCountFragment(5, 30)!);
        Assert.Equal([new Vector4(20, 20, 20, 2)], track.GetItemCountFragment(45, 60)!);
        Assert.Null(track.GetItemCountFragment(30, 30));
    }

    [Fact]
    public void Seasons_and_festivals_are_named_by_the_switch_table()
    {
        using var test = new TestWorld();
        var switches = Switches("6,SEASON_{0}", "103,EASTER");
        var seasons = new SeasonsConfMan();
        seasons.Load(Sheet.Of<SeasonFlatBuf>("1,0,5,7", "1,1,9", "3,0,5,7,1,,8,,,9,,3"), switches.GetInfo(switchType.season));
        Assert.Equal(("SEASON_3", 2), (seasons.GetSeasonInfo(3)!.name, seasons.GetSeasonCount()));
        Assert.Empty(seasons.GetSeasonInfo(1)!.nodeList[0].normalAwardInfo);
        Assert.Equal([7, 9], seasons.GetSeasonInfo(3)!.nodeList[0].normalAwardInfo.Select(award => award.id));
        seasons.Load(Sheet.Of<SeasonFlatBuf>("1,0,5"), null);
        Assert.Equal("", seasons.GetSeasonInfo(1)!.name);

        var festivals = new FestivalConfMan(switches);
        festivals.Load(Sheet.Of<FestivalFlatBuf>("103,0,5", "104,0,5"));
        Assert.Equal(("EASTER", "", null), (festivals.GetFestivalInfo(103)!.name, festivals.GetFestivalInfo(104)!.name, festivals.GetFestivalInfo(105)));
    }

    [Fact]
    public void A_climb_is_found_by_level_and_by_its_index()
    {
        using var test = new TestWorld();
        var table = new SnailRacingConfMan();
        Assert.Null(table.GetInfo(0));
        table.Load(Sheet.Of<SnailRacingFlatBuf>("10,5", "10,12", "10,20", "40,8", "40,16"));
        Assert.Null(table.GetInfoByLevel(9));
        Assert.Equal([0, 1, 1, 1], [table.GetInfoByLevel(39)!.index, table.GetInfoByLevel(1000)!.index, table.GetInfo(1)!.index, table.GetInfo(7)!.index]);

        var climb = table.GetInfo(0)!;
        Assert.Equal((20, 3), (climb.maxCount, climb.platformCount));
        Assert.Equal((1, 5, 12), (climb.GetCurFloorInfo(5)!.platformIndex, climb.GetCurFloorInfo(5)!.minCount, climb.GetCurFloorInfo(5)!.maxCount));
        Assert.Null(climb.GetCurFloorInfo(20));
        Assert.Equal(12, climb.GetFloorInfoByPlatformIndex(2)!.minCount);
        Assert.Equal(0, table.GetInfo(1)!.GetCurFloorInfo(0)!.minCount);
    }

    [Theory]
    [InlineData(switchType.collectJewelMission, collectID.collectJewel, 10)]
    [InlineData(switchType.collectJewelMission, collectID.collectJewel2, 30)]
    [InlineData(switchType.makePowerUpJewelMission, collectID.collectJewel2, 20)]
    [InlineData(switchType.tower, collectID.collectJewel, null)]
    public void Each_mission_has_its_ladder(switchType type, collectID ladder, int? count)
    {
        using var test = new TestWorld();
        var table = new CollectMissionConfMan();
        table.Load(Sheet.Of<CollectionMissionFlatBuf>("1,1,,10", "2,1,,20", "3,1,,30", "4,1,,40"));
        Assert.Equal(count, table.GetLevelInfo(type, 1, ladder)?.count);
        Assert.Null(table.GetLevelInfo(type, 2, ladder));
    }

    static SeasonInfo Track()
    {
        var seasons = new SeasonsConfMan();
        seasons.Load(Sheet.Of<SeasonFlatBuf>("1,0,10", "1,1,25", "1,2,45"), null);
        return seasons.GetSeasonInfo(1)!;
    }

    static SwitchConfMan Switches(params string[] rows)
    {
        var table = new SwitchConfMan();
        table.Load(Sheet.Of<SwitchFlatBuf>(rows));
        return table;
    }
}
