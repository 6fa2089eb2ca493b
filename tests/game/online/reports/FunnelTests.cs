using static UserDataHandle;

namespace Zintaro.Tests;

public sealed class FunnelTests
{
    const string Ads = "1@1 2@3 3@5 4@10 5@15 6@20 7@25 8@30";

    /// <summary>Each sender with its feature, and the steps of a busy day: "2@10" is step 2 at the tenth report.</summary>
    static readonly (Action Send, int Feature, string Steps)[] Senders =
    [
        (SendSignData, 1, "1"), (SendLuckyTurntableData, 2, "1 2 3 4 5 6"),
        (() => SendGoldPigData(1), 3, "1"), (() => SendGoldPigData(2), 3, "2"), (() => SendGoldPigData(3), 3, ""),
        (SendCollectGemData, 4, "1@1 2@10 3@20 4@25"), (SendBalloonSnailData, 5, "1@1 2@5 3@11"), (SendGoldenDragonLevelData, 6, "1"),
        (() => SendGoldenDragonLevelRewardData(1), 6, "2"), (() => SendGoldenDragonLevelRewardData(2), 6, "3"),
        (() => SendGoldenDragonLevelRewardData(3), 6, "4"), (() => SendGoldenDragonLevelRewardData(4), 6, ""),
        (SendDailyStarRewardData, 7, "1"), (SendMoonRaceRewardData, 8, "1 2 3 4 5 6 7 8"), (SendDailyTaskRewardData, 9, "1 2 3"),
        (SendGoldenSeasonRewardData, 10, "1@1 2@10 3@20 4@30"), (SendGoldenSeasonPayRewardData, 10, "5@1 6@10 7@20 8@30"),
        (() => SendBuyDiscountGiftData("z.discountgift"), 11, "1"), (() => SendBuyDiscountGiftData("z.discountgift1"), 11, "2"),
        (() => SendBuyDiscountGiftData("z.discountgift4"), 11, "5"), (() => SendBuyDiscountGiftData("z.season"), 11, ""),
        (SendTopLevelData, 12, "1"), (SendGetCrownRewardData, 12, "2@1 3@5 4@10 5@15"), (SendGetCrownLoopRewardFirstTimeData, 12, "6"),
        (SendWatchAdToGetPreItemData, 14, Ads), (SendMainlineLevelInsertPageAdData, 15, Ads), (SendWatchAdToGetStepData, 16, Ads),
        (SendWatchAdToGetPreItemTopLevelData, 17, Ads), (SendWatchAdToGetStepTopLevelData, 18, Ads),
        (SendTopLevelInsertPageAdData, 19, Ads), (SendWatchAdToGetPreItemGoldLevelData, 20, Ads),
        (SendGoldenDragonLevelInsertPageAdData, 21, Ads), (SendJoinTurtleRace, 22, "1"), (SendWatchAdToGetRewardData, 23, "1"),
        (SendFestivalActivityFreeRewardData, 24, "1@1 2@5 3@10"), (SendFestivalActivityPayRewardData, 24, "4@1 5@5 6@10"),
        (SendSuperTreasureFreeRewardData, 25, "1@1 2@5 3@10"), (SendSuperTreasurePayRewardData, 25, "4@1 5@5 6@10"),
    ];

    [Fact]
    public void Each_sender_has_a_counter_of_its_own_that_begins_anew_each_day()
    {
        using var test = Listen(out var records);
        for (var day = 0; day < 2; day++, ResetDailyData())
            foreach (var (send, feature, steps) in Senders)
            {
                records.Clear();
                for (var report = 0; report < 35; report++)
                    send();
                test.World.Step();
                Assert.All(records, record => Assert.Equal(("Act", "Step", $"{feature}"), (record.message, record.type, record.act)));
                Assert.Equal(steps, string.Join(' ', records.Select(record => record.step + record.list.Replace($"{feature}:", "@"))));
            }
    }

    [Fact]
    public void Ranks_are_told_every_time()
    {
        using var test = Listen(out var records);
        SendRankData(5);
        foreach (var rank in (int[])[0, 1, 1, 4, 9])
            SendTurtleRaceRank(rank);
        test.World.Step();
        Assert.Equal(["13.2", "22.2", "22.6", "22.6", "22.3", "22.2"], records.Select(record => $"{record.act}.{record.step}"));
    }

    [Fact]
    public void The_list_of_open_features_is_told_when_it_changes()
    {
        using var test = Listen(out var records);
        SendUserActDataList();
        SendUserActDataList();
        TripleEngineData.instance.SaveOpendedLevel(30);
        LiveEvents.Open(GameEnum.switchType.tower, 60);
        SendUserActDataList();
        test.World.Step();
        Assert.Equal(2, records.Count);
        Assert.StartsWith("1:1,7:1,8:8,", records[0].list);
        Assert.Contains("6:4,7:1,8:8,13:2,14:8,16:8,20:8,21:8,", records[1].list);
    }

    [Fact]
    public void The_counters_outlast_a_restart_but_not_the_day()
    {
        using var game = new Launch(level: 12);
        foreach (var (hours, told) in new[] { (1, 1), (24, 1), (1, 2) })
        {
            game.Arrive();
            game.World.Run(1);
            SendSignData();
            game.World.Run(0.1);
            Assert.Equal(told, Reports.Records("Act").Count(record => record.Of("act") == "1"));
            game.Restart(afterSeconds: hours * 3600);
        }
    }

    static TestWorld Listen(out List<UserActData> records)
    {
        var test = new TestWorld();
        StartUp.Run();
        var heard = records = [];
        EventSystem.Instance.RegisterEventHandle(
            EventNames.EVENT_SEND_USERDATE_TOWEB, (_, sent) => heard.AddRange(sent is UserActData act ? [act] : []));
        return test;
    }
}
