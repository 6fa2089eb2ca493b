using System.Net;
using System.Text;
using static Zintaro.Tests.LevelScreen;

namespace Zintaro.Tests;

public sealed class UploaderTests
{
    static IReadOnlyList<string> Waiting => Data.UserDataSendFailList;

    [Theory]
    [InlineData(503)]
    [InlineData(307)]
    public void The_server_gets_a_lost_and_a_won_level_and_what_it_refused_comes_later_once(int refusal)
    {
        using var server = new LoopbackServer { Answer = _ => LoopbackServer.With(refusal) };
        using var play = Newest(prepare: () =>
        {
            World.Current.Files.ReplaceContent(BuildSettings.FileName, Encoding.UTF8.GetBytes($"log={server.Address}/api"));
            World.Current.Set(new BuildSettings());
            // On a busy machine a record would be given up, and come twice.
            HttpTransport.Instance.Patience = TimeSpan.FromMinutes(1);
        });
        var lost = play.Loop;
        play.Lose().LevelEndWindowClickMap();
        play.NextScene(lost);
        server.RunUntil(play.World, () => Waiting.Any(json => json.Contains("Loser")) && Waiting.Any(json => json.Contains("Consume")));
        var refused = Waiting.ToList();

        var taken = new List<string>();
        server.Answer = post =>
        {
            taken.Add(Json(post));
            return LoopbackServer.With(200);
        };
        play.OpenAgain();
        play.WinToWindow().LevelEndWindowClickMap();
        server.RunUntil(play.World, () => !Waiting.Intersect(refused).Any() && taken.Exists(json => json.Contains("Win")));

        Assert.All(refused, json => Assert.Single(taken, json));
        var levels = taken.Select(Reports.Parse).Where(record => record.Of("message") == "Level");
        Assert.Equal(["Loser 30 20001", "Win 30 20001"], levels.Select(record => record.Of("type level platform")).Order());
        Assert.All(server.Arrived, post =>
            Assert.Equal(("/api/log", "application/x-www-form-urlencoded"), (post.Address, post.Headers[WebPost.ContentType])));
    }

    [Fact]
    public void With_default_settings_a_level_is_reported_to_the_file_alone()
    {
        using var game = new Launch();
        game.World.Step();
        QvMapDataDelegate.Instance.GetHintLevelIdArrayHander = null;
        game.Arrive();
        Assert.True(game.World.RunUntil(() => QvMapData.Instance is { isTurnOver: true, gameMode: GameEnum.GameModes.Play }));
        foreach (var target in GameManager.current!.level.targetInfoDict.Values)
            target.currentNum = 0;
        GameManager.current.IsLanded = false;
        Assert.True(game.World.RunUntil(() => game.World.Scenes.FindAny<LevelEndWindow>() is not null));
        game.World.Run(5);
        game.World.Scenes.FindAny<LevelEndWindow>()!.LevelEndWindowClickMap();
        game.Arrive();

        var version = PlatformFunc.version2str(PlatformFunc.GetAppVersion());
        var won = Assert.Single(Reports.Records("Level"));
        Assert.Equal($"Win 1 3 {version} {PlatformFunc.GetDeviceID()}", won.Of("type level first version id"));
        Assert.Single(Reports.Events, "m4_first_open");
        Assert.Equal((0, 0), (HttpTransport.Instance.Sent, Waiting.Count));
    }

    [Theory]
    [InlineData("log=off", false)]
    [InlineData("log=http://play.example", false)]
    [InlineData("log=https://play.example", true)]
    public void Nothing_is_recorded_when_the_log_is_off_or_a_tester_plays(string settings, bool isQA)
    {
        using var game = new Reporter(settings, isQA);
        Spend(1);
        Assert.Equal((0, 0, 0), (Reports.Lines.Length, Waiting.Count, HttpTransport.Instance.Sent));
    }

    [Fact]
    public void A_record_equal_to_the_last_is_dropped()
    {
        using var game = new Reporter();
        foreach (var coins in (int[])[1, 1, 2, 1])
            Spend(coins);
        Assert.Equal(["1", "2", "1"], Reports.Records("Consume").Select(record => record.Of("num")));
    }

    [Fact]
    public void Without_a_network_records_wait_and_a_pass_posts_the_eleven_newest()
    {
        using var test = Offline(out var posted);
        for (var coins = 1; coins <= 14; coins++)
        {
            Spend(coins);
            Spend(coins);
        }

        Assert.Empty(posted);
        test.World.Device.OnlineSource = () => true;
        SpendOverBus(15);
        test.World.Run(1);
        Assert.Equal([15, 14, 13, 12, 11, 10, 9, 8, 7, 6, 5], posted);
        Assert.Equal([1, 2, 3, 4], Waiting.Select(Coins));
    }

    [Fact]
    public void A_pass_that_is_asked_for_during_another_loses_and_repeats_nothing()
    {
        using var test = Offline(out var posted);
        Spend(1);
        Spend(2);
        test.World.Device.OnlineSource = () => true;
        SpendOverBus(3);
        SpendOverBus(4);
        test.World.Run(1);
        Assert.Equal([3, 2, 1, 4], posted);
        Assert.Empty(Waiting);
    }

    [Fact]
    public void A_full_file_becomes_the_old_one()
    {
        using var game = new Reporter();
        var old = Path.Combine(game.World.Files.DataFolder, ReportLog.OldFileName);
        File.WriteAllText(old, "older");
        File.WriteAllText(Reports.FilePath, new string('\n', ReportLog.Limit - 1));
        Spend(1);
        Spend(2);
        Assert.Equal((1, 2), (Coins(File.ReadLines(old).Last()), Coins(Reports.Lines.Single())));
    }

    [Fact]
    public void A_file_that_cannot_be_written_costs_one_line_in_the_log()
    {
        using var game = new Reporter();
        Directory.CreateDirectory(Reports.FilePath);
        Spend(1);
        Spend(2);
        GameEngine.FireBaseWarp.Instance.RevenueShopLogEvent(4.99, "00012");
        Assert.StartsWith("reports.log can't be written", Assert.Single(game.Warnings));

        Directory.Delete(Reports.FilePath);
        Spend(3);
        Assert.Equal(3, Coins(Reports.Lines.Single()));
    }

    /// <summary>A game whose log server is out of reach. Once there is a network, the server takes each record a step later.</summary>
    static TestWorld Offline(out List<int> posted)
    {
        var test = new TestWorld();
        test.World.Files.ReplaceContent(BuildSettings.FileName, "log=https://play.example"u8.ToArray());
        test.World.Device.OnlineSource = () => false;
        StartUp.Run();
        // The report of the start is kept out of the way.
        GameEventProcess.Instance.Object.Destroy();
        test.World.Step();
        var taken = posted = [];
        QvMapDataDelegate.Instance.postRecord = Take;
        return test;

        IEnumerator<Wait> Take(string address, string json, Action<bool> arrived)
        {
            taken.Add(Coins(json));
            yield return Wait.Frame;
            arrived(true);
        }
    }

    static void Spend(int coins) => Data.SendUserConsumeDataToWeb(new Consume(1, 1, 7, coins, false));

    static void SpendOverBus(int coins) =>
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_SEND_USERDATE_TOWEB, new Consume(1, 1, 7, coins, false));

    static int Coins(string json) => int.Parse(Reports.Parse(json).Of("num"));

    static string Json(WebPost post) => post.Body.Split('=') is ["json", var json] ? WebUtility.UrlDecode(json) : "no form with one field";
}
