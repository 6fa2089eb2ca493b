using static ServerEventProcess;
using static Zintaro.Tests.Guest;

namespace Zintaro.Tests;

public sealed class ResponderTests : IDisposable
{
    readonly Guest _guest = new();

    static int Week => Told.crownGroupActivityData!.openIndex;

    public void Dispose() => _guest.Dispose();

    [Fact]
    public void Three_weeks_with_restarts_and_a_clock_set_back()
    {
        // The first week: crowns, and a race that is finished second and not claimed.
        _guest.LogIn();
        var first = Week;
        Assert.True(_guest.IsAccepted(ServerCall.SetCrownCount, 60, first));
        _guest.Do(SendTurtleContestRanking);
        Win(12);
        Assert.False(_guest.IsAccepted(ServerCall.GetTurtleRaceAward));
        ComeBack(afterDays: 1.5);
        _guest.Do(SendTurtleContestRanking);
        Assert.Equal((12, 1), (Racers[0].LevelCount, Racers.Count(racer => racer.LevelCount == 20)));
        Win(8);
        Assert.False(_guest.IsAccepted(ServerCall.GetCrownRankingGroupAward));

        // The second: both places have waited, and each is paid once.
        ComeBack(afterDays: 6);
        _guest.Do(SendTurtleContestRanking);
        Assert.Equal((first + 1, 1, 20, 2), (Week, InRace, Racers[0].LevelCount, Racers[0].turtle_rank));
        var coins = TripleEngineData.instance.playerCoin;
        SendClaimTurtleContestRewardsProgress();
        _guest.Do(SendClaimTurtleContestRewardsProgress);
        var place = Told.lastCrownGroupRank;
        Assert.InRange(place, 5, 12);

        ComeBack(afterDays: -3);
        _guest.Do(SendClaimTurtleContestRewardsProgress);
        var award = ConfigManager.Instance.turtleContestConfMan.GetInfo(2)!.awardItemList
            .Single(item => item.id == (int)GameEnum.propsType.gold);
        Assert.Equal((first + 1, 0, coins + award.num), (Week, InRace, TripleEngineData.instance.playerCoin));
        Told.lastCrownGroupRank = 0;
        _guest.Do(SendGameInfoToServer);
        Assert.Equal((place, 0), (Told.lastCrownGroupRank, Told.crownCount));
        Assert.True(_guest.IsAccepted(ServerCall.GetCrownRankingGroupAward));
        Assert.False(_guest.IsAccepted(ServerCall.GetCrownRankingGroupAward));

        // A race that is finished too late pays nothing, and makes room for the next.
        _guest.Do(SendTurtleContestRanking);
        Win(19);
        ComeBack(afterDays: 3 + 4.5);
        Win(1);
        Assert.Equal((4, false), (Racers[0].turtle_rank, _guest.IsAccepted(ServerCall.GetTurtleRaceAward)));
        _guest.Do(SendTurtleContestRanking);
        Assert.All(Racers, racer => Assert.Equal(0, racer.LevelCount));

        // The third: the undecided race has ended with its week, and no crown brings no place.
        ComeBack(afterDays: 3);
        Assert.Equal((first + 2, 0, 0), (Week, InRace, Told.lastCrownGroupRank));
    }

    [Theory]
    [InlineData("2026-05-04 09:00", 59, false)]
    [InlineData("2026-05-04 09:00", 60, true)]
    [InlineData("2026-05-10 23:50", 10, true)]
    public void A_login_lasts_an_hour_or_to_the_end_of_the_week(string at, int minutes, bool isRenewed)
    {
        _guest.Now = DateTime.Parse(at);
        _guest.LogIn();
        var token = Qv_Account.Instance.token;
        _guest.Now = _guest.Now.AddMinutes(minutes);

        // The second to hear of the end uses the login of the first.
        var other = Send(ServerCall.GetStarRanking);
        _guest.Do(RequestServerActivityData);

        Assert.Equal((isRenewed, 200), (Qv_Account.Instance.token != token, Assert.Single(other).Status));
        Assert.Equal(Told.crownGroupActivityData!.endDateTime, Qv_ServerGameData.Instance.crownRankingEndTime);
    }

    [Fact]
    public void Rivals_are_named_in_the_language_are_spread_and_only_gain_within_a_week()
    {
        Localization.SwitchLanguage("Russia");
        _guest.LogIn();
        _guest.Do(SendTurtleContestRanking);
        var (counts, finishes) = (new Dictionary<string, int>(), new List<double>());
        for (var days = 0.0; days < 6.6; days += 0.5)
        {
            SendRequestStarRanking();
            SendRequestCrownRanking();
            SendRequestCrownGroupRanking();
            _guest.Do(GetTurtleContestRanking);
            Check("stars", Told.starRankings.Select(row => (row.nickName!, row.starCount, row.headIcon)));
            Check("crowns", Told.crownRankings.Select(row => (row.nickName!, row.crownCount, row.headIcon)));
            Check("race", Racers.OrderBy(row => row.turtle_rank).Select(row => (row.nickName!, row.LevelCount, row.headIcon)));
            Assert.Subset(Told.crownRankings.ToHashSet(), Told.crownGroupRankings.ToHashSet());
            Assert.Equal([1, 2, 3, 4, 5], Racers.Select(racer => racer.turtle_rank).Order());
            finishes.AddRange(Enumerable.Repeat(days, Racers.Count(racer => racer.LevelCount == 20) - finishes.Count));
            _guest.Restart(afterDays: 0.5);
        }

        Assert.Equal(4, finishes.Count);
        Assert.All(finishes.Zip([1, 2, 4, 6]), finish => Assert.InRange(finish.First - finish.Second, -0.5, 0.5));
        int[] stars = [.. counts.Where(rival => rival.Key.StartsWith("stars")).Select(rival => rival.Value)];
        Assert.True(stars.Min() < 20 && stars.Max() > 2 * QvMapData.Instance.maxLevel);

        void Check(string list, IEnumerable<(string Name, int Count, int Head)> rows)
        {
            Assert.Equal(rows.Select(row => row.Count).OrderDescending(), rows.Select(row => row.Count));
            Assert.Distinct(rows.Select(row => row.Name));
            foreach (var (name, count, head) in rows.Where(row => row.Name != "Anna"))
            {
                Assert.Matches(@"^\p{IsCyrillic}+\d*$", name);
                Assert.InRange(head, 43, 47);
                Assert.True(count >= counts.GetValueOrDefault(list + name));
                counts[list + name] = count;
            }
        }
    }

    [Fact]
    public void A_claim_and_its_grant_are_one_save()
    {
        _guest.Do(SendTurtleContestRanking);
        Win(20);
        var (before, inCallback) = (Saved(), "");
        Qv_Client.RequestCallBack grant = (_, _) =>
        {
            PrefsWrap.Save();
            inCallback = Saved();
        };

        _guest.Do(() => EventSystem.Instance.PushEvent(
            EventNames.EVENT_SEND_EVENT_TO_SERVER, "getturtleraceaward", new Dictionary<string, object?>(), grant));

        Assert.Equal(before, inCallback);
        Assert.NotEqual(before, Saved());

        string Saved() =>
            string.Join(' ', new DirectoryInfo(_guest.Folder).GetFiles().Select(file => $"{file.Name}:{file.Length}").Order());
    }

    [Theory]
    [InlineData("")]
    [InlineData("[1,63900000000,639")]
    [InlineData("{}")]
    [InlineData("""[1,5,999999999999999,"Anna",43,48,0,0,0,null]""")]
    [InlineData("""[1,5,9,"Anna",43,48,0,0,21,null]""")]
    [InlineData("""[1,5,9,"Anna",43,48,0,0,0,[5,21,5]]""")]
    public void A_damaged_state_costs_a_line_and_not_the_week(string stored)
    {
        _guest.LogIn();
        var week = Week;
        PrefsWrap.SetString(Responder.StateKey, stored);

        ComeBack(afterDays: 1);
        _guest.Do(SendRequestStarRanking);

        Assert.Equal((week, 0, 0, 100), (Week, InRace, Told.lastCrownGroupRank, Told.starRankings.Count));
        Assert.Contains("local server is damaged", Assert.Single(_guest.Warnings));
    }

    [Fact]
    public void One_start_with_a_clock_that_is_ahead_does_not_stop_the_weeks()
    {
        _guest.LogIn();
        var week = Week;
        ComeBack(afterDays: 400);
        Assert.Equal(week + 57, Week);
        _guest.Do(SendTurtleContestRanking);
        Win(20);

        ComeBack(afterDays: -400);
        Assert.Equal((week, 0), (Week, Told.crownCount));
        Assert.True(_guest.IsAccepted(ServerCall.GetTurtleRaceAward));
        ComeBack(afterDays: 7);
        Assert.Equal(week + 1, Week);
        Assert.Empty(_guest.Warnings);
    }

    void ComeBack(double afterDays)
    {
        _guest.Restart(afterDays);
        _guest.LogIn();
    }

    void Win(int levels)
    {
        for (var level = 0; level < levels; level++)
            _guest.Do(() => SendTurtleContestProgress(0));
    }
}
