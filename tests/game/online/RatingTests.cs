namespace Zintaro.Tests;

public class RatingTests
{
    const string Page = "https://store.example/zintaro";

    /// <summary>A number is a star, "back" the key, anything else a text to click.</summary>
    [Theory]
    [InlineData("back", "Open Cancel", "1// 2/0/", false)]
    [InlineData("5 3 button_close", "Open Cancel", "1// 2/3/", false)]
    [InlineData("4 IDS_RATING_RATE back", "Open 1:", "1// 5/4/", false)]
    [InlineData("1 IDS_RATING_RATE IDS_FEEDBACK_REASON_1 button_close", "Open 1:1,", "1// 5/1/1,", false)]
    [InlineData("2 IDS_RATING_RATE IDS_FEEDBACK_REASON_6 IDS_FEEDBACK_REASON_2 IDS_FEEDBACK_SUBMIT back",
        "Open 2:2,6", "1// 6/2/2,6", true)]
    [InlineData("5 IDS_RATING_RATE back", "Open 3:", "1// 3/5/", false)]
    [InlineData("5 IDS_RATING_RATE IDS_MSGBOX_OK", "Open 4:", "1// 4/5/", true)]
    public void Every_way_through_the_windows_is_reported(string way, string records, string events, bool isRated)
    {
        using var game = Asked();
        Go(game, way);

        Assert.Equal("", game.Windows());
        Assert.Equal(records, string.Join(' ', Reports.Records("Opinion").Select(static record =>
            record["flag"] is null ? record.Of("type") : $"{record["flag"]}:{record["choice"]}")));
        Assert.Equal(events, string.Join(' ',
            from line in Reports.Lines.Select(Reports.Parse)
            where (string?)line["event"] == "m4_action_comment"
            select string.Join('/', line["parameters"]!.AsArray().Select(one => one!["value"]))));
        Assert.Equal(!isRated, MapScene.instance!.PraiseBtn.Active);
        game.Restart();
        game.Arrive();
        Assert.Equal((!isRated, isRated ? 1 : 0), (MapScene.instance!.PraiseBtn.Active, PrefsWrap.GetInt(Configure.is_pingfen_ok)));
    }

    [Fact]
    public void Stars_caption_and_buttons_follow_the_choice()
    {
        using var game = Asked();
        Assert.False(game.Shows("IDS_RATING_RATE"));
        Go(game, "5 3");
        var window = game.World.Scenes.FindAny<pingjia_1Control>()!;
        Assert.Equal([true, true, true, false, false], window.StarObj.Select(star => star.Active));
        Assert.Equal([false, false, true, false, false], window.StarDecObj.Select(caption => caption.Active));

        Go(game, "IDS_RATING_RATE IDS_FEEDBACK_REASON_1 IDS_FEEDBACK_REASON_3 IDS_FEEDBACK_REASON_1");
        Assert.True(game.Shows("IDS_FEEDBACK_SUBMIT") && game.Shows("IDS_FEEDBACK_STAYS"));
        Go(game, "IDS_FEEDBACK_REASON_3");
        Assert.False(game.Shows("IDS_FEEDBACK_SUBMIT"));
    }

    [Fact]
    public void Five_stars_lead_to_the_page_of_the_store()
    {
        using var game = Asked($"storePage={Page}");
        var links = game.Links();
        Go(game, "5 IDS_RATING_RATE IDS_STORE_PAGE");
        Assert.Equal([Page], links);
    }

    [Fact]
    public void The_windows_that_lead_to_the_store_fit_in_every_language()
    {
        var faults = new List<string>();
        foreach (var language in Localization.Names)
        {
            using var game = SignInTests.AtMenu(12, $"social=local\nstorePage={Page}", save => save.Set(PrefsWrap.LANGUAGE_KEY, language));
            game.World.Drawing.Screen = WindowTextTests.Screens[0];
            foreach (var key in (string[])[PingfenControl.Window, VersionUpdateTips.Window])
            {
                var window = PopupCreate.Instance.OpenPopup(game.World.Templates.Find(key))!;
                game.World.Run(0.5);
                WindowTextTests.Measure(window, language, faults);
            }
        }

        Assert.Empty(faults);
    }

    [Fact]
    public void The_settings_lead_to_the_stars()
    {
        using var game = new Launch(12);
        game.Settle();
        MapScene.instance!.SystemButtonClick();
        game.World.Run(1);
        game.Tap("icon_rating");
        Assert.Equal("pingjia_1", game.Windows());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void One_level_asks_a_player_who_has_not_answered_and_waits_for_the_last_window(int answered)
    {
        const int level = 22;
        using var game = new Launch(level, save => save.Set(Configure.is_pingfen_ok, answered));
        game.Settle();
        var button = MapScene.instance!.ButtonOf(level)!;
        button.Get<UILevel>()!.GuideOpen = true;
        game.Click(button);
        game.World.Run(2);
        if (answered == 0)
        {
            Go(game, "3 IDS_RATING_RATE IDS_FEEDBACK_REASON_1 IDS_FEEDBACK_SUBMIT");
            Assert.Equal("pingjia_3", game.Windows());
            Go(game, "IDS_MSGBOX_OK");
        }

        Assert.StartsWith("Objectives", game.Windows());
    }

    static Launch Asked(string settings = "")
    {
        var game = new Launch(12, settings: settings);
        game.Settle();
        game.Click(MapScene.instance!.PraiseBtn);
        game.World.Run(1);
        return game;
    }

    static void Go(Launch game, string way)
    {
        foreach (var step in way.Split(' '))
        {
            if (int.TryParse(step, out var stars))
                game.Click(game.World.Scenes.FindAny<pingjia_1Control>()!.StarObj[stars - 1].Parent!);
            else if (step == "back")
                game.PressBack();
            else
                game.Tap(step);
            game.World.Run(0.5);
        }
    }
}
