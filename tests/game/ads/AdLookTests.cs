namespace Zintaro.Tests;

/// <summary>What ads draw fits every language and screen, and the banner lies on no button.</summary>
public sealed class AdLookTests
{
    public static TheoryData<int> Heights => [1440, 1920, 2640];

    [Theory]
    [MemberData(nameof(Heights))]
    public void Placeholder_and_banner_fit(int height)
    {
        var faults = new List<string>();
        foreach (var language in Localization.Names)
        {
            using var screen = new WindowScreen(language);
            screen.World.Drawing.Screen = new Vector2(1080, height);
            SceneObject[] canvases =
            [
                AdPlaceholder.Open(hasReward: true).Object, AdPlaceholder.Open(hasReward: false).Object,
                BannerStrip.Create(BannerSize.FullWidth, BannerPosition.Bottom),
            ];
            screen.World.Run(0.5);
            foreach (var canvas in canvases)
            {
                // Light may leave the screen.
                canvas.Child("all/sheet/rays")?.Active = false;
                WindowTextTests.Measure(canvas, language, faults, canvas.Get<Canvas>());
            }
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Theory]
    [MemberData(nameof(Heights))]
    public void The_banner_covers_no_button_of_the_map_or_a_level(int height)
    {
        using var game = AdTrip.OnMap(33, AdTrip.AllLocal).Early();
        game.World.Drawing.Screen = new Vector2(1080, height);
        game.World.Run(1);
        Assert.Empty(Covered(game.World));
        game.Enter(33);
        game.World.Run(2);
        Assert.Empty(Covered(game.World));
        game.RunOutOfMoves();
        Assert.Empty(Covered(game.World));
    }

    [Theory]
    [MemberData(nameof(Heights))]
    public void Nor_one_of_a_window(int height)
    {
        var covered = new List<string>();
        foreach (var template in WindowTextTests.Windows.Select(row => row.Data))
        {
            using var screen = new WindowScreen();
            screen.World.Drawing.Screen = new Vector2(1080, height);
            if (template == LimitedTimeGiftControl.Window)
                ShopScreen.OfferDiscount(level: 470, seconds: 100_000);
            BannerStrip.Create(BannerSize.FullWidth, BannerPosition.Bottom);
            screen.Open(template);
            screen.World.Run(1.5);
            covered.AddRange(Covered(screen.World));
        }

        Assert.True(covered.Count == 0, string.Join("\n", covered));
    }

    [Theory]
    [MemberData(nameof(Heights))]
    public void Nor_one_of_a_lesson(int height)
    {
        using var game = new Launch(141, settings: AdTrip.AllLocal);
        game.World.Drawing.Screen = new Vector2(1080, height);
        game.Settle();
        game.SetOut();
        Assert.True(game.World.RunUntil(static () => HintManager.current is { SkipBtn.Active: true }));
        for (var step = 0; step < 10 && !Journey.MayMove; step++)
        {
            game.World.Run(2);
            Assert.Empty(Covered(game.World));
            Gallery.Pupil.Obey();
        }
    }

    [Theory]
    [InlineData("0coins")]
    [InlineData(CashShopConfMan.Season)]
    public void Whoever_buys_the_end_of_ads_on_the_map_gets_the_room_of_the_banner_back(string product)
    {
        using var game = AdTrip.OnMap(33, "adBanner=local");
        LiveEvents.Open(switchType.season);
        Assert.Equal((BannerRoom.Height, true), Foot());

        Purchaser.Instance.PurchaserBack(Purchaser.ProductId(product));
        game.World.Run(2);
        Assert.Equal((0, false), Foot());

        (float Lift, bool HasBanner) Foot() =>
            (MapScene.instance!.AdMobShowAni1.Lift, game.World.Scenes.FindAny<BannerStrip>() is { IsRunning: true });
    }

    /// <summary>What scrolls can be moved from under it.</summary>
    static IEnumerable<string> Covered(World world)
    {
        var strip = world.Scenes.FindAny<BannerStrip>()!;
        Assert.True(strip.IsRunning);
        var top = strip.Frame.Area.Placed(strip.Object.ToWorld).Top;
        return
            from button in world.Scenes.FindAll<Button>()
            let area = button.Get<Frame>()!.Area.Placed(button.Object.ToWorld)
            where button.Object.GetAbove<ScrollView>() is null && area.Bottom < top && area.Height < world.Drawing.Camera.Seen.Height / 2
            select $"{button.Object} by {top - area.Bottom}";
    }
}
