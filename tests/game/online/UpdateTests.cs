namespace Zintaro.Tests;

public class UpdateTests
{
    const string Old = "0.0.1";

    static TripleEngineData Player => TripleEngineData.instance;

    static int InfiniteMinutes => Configure.instance.HasInfiniteLives() ? (int)MathF.Round(Configure.instance.timerInfinite / 60) : 0;

    [Theory]
    [InlineData("IDS_REWARD_CLAIM", 30)]
    [InlineData("IDS_REWARD_DOUBLE", 60)]
    [InlineData("button_close", 0)]
    public void The_gift_is_offered_until_it_is_taken_also_after_a_cancelled_video(string button, int minutes)
    {
        using var game = new Launch(60, static save => save.Set(Configure.LAST_APP_VERSION_KEY, Old));
        var videos = TestVideos.Add();
        Arrive(game);
        game.Tap("IDS_REWARD_DOUBLE");
        videos.Cancel();
        game.World.Run(1);
        Assert.Equal((VersionUpdateGift.Window, 0), (game.Windows(), InfiniteMinutes));

        game.Tap(button);
        if (button == "IDS_REWARD_DOUBLE")
            videos.Finish();
        game.World.Run(1);
        Assert.Equal((minutes > 0 ? "Gift" : "", minutes), (game.Windows(), InfiniteMinutes));
        Assert.Equal(minutes > 0, Reports.Events.Contains($"m4_update_award id='0000{minutes / 60}' customvalue='00000'"));

        game.Restart();
        Arrive(game);
        Assert.Equal((minutes > 0 ? "" : VersionUpdateGift.Window, minutes), (game.Windows(), InfiniteMinutes));
    }

    [Fact]
    public void A_reward_that_comes_after_the_claim_adds_nothing()
    {
        using var game = new Launch(60, static save => save.Set(Configure.LAST_APP_VERSION_KEY, Old));
        Arrive(game);
        game.World.Scenes.FindAny<VersionUpdateGift>()!.OK();
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_UPADATE_AD_COMPLETE);
        Assert.Equal(30, InfiniteMinutes);
    }

    [Fact]
    public void The_remote_values_are_taken_up_past_one_that_is_no_number_and_tell_of_a_newer_version()
    {
        using var game = new Launch(60, settings: "storePage=https://store.example/zintaro");
        File.WriteAllText(Path.Combine(game.World.Files.DataFolder, "RemoteConfig.txt"), """
            m4_adsltv_top50=much
            m4_adsltv_top10=0.5
            m4_version_code=999999
            """);
        var (before, links) = (AdsRevenue.Instance.AdsLTV_Top50, game.Links());
        Arrive(game);

        Assert.Equal((before, 0.5, 1), (AdsRevenue.Instance.AdsLTV_Top50, AdsRevenue.Instance.AdsLTV_Top10, Player.videoAdForItem));
        Assert.Single(game.Log, static line => line.Contains("m4_adsltv_top50"));
        Assert.Equal("30min", game.World.Scenes.FindAny<VersionUpdateTips>()!.awardTime.Text);
        game.Tap("IDS_STORE_PAGE");
        Assert.Equal(["https://store.example/zintaro"], links);
    }

    static void Arrive(Launch game)
    {
        LiveEvents.Follow(switchType.upgrade);
        game.Arrive();
        game.World.Run(2);
    }
}
