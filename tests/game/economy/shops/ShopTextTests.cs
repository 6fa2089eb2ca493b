namespace Zintaro.Tests;

/// <summary>The texts that the shops show only in some states.</summary>
public sealed class ShopTextTests
{
    [Fact]
    public void Every_card_and_every_booster_fits_in_all_languages()
    {
        var faults = new List<string>();
        foreach (var language in Localization.Names)
        {
            using var screen = new ShopScreen(language);
            var boosters = screen.OpenBoosterShop(propsType.linePre);
            for (var booster = propsType.linePre; booster <= propsType.reset; booster++)
            {
                boosters.UpdateItemIcon(booster);
                screen.World.Run(0.05);
                WindowTextTests.Measure(boosters.Object, language, faults);
            }

            ShopScreen.OpenEvents();
            TestVideos.Add();
            WindowTextTests.Measure(screen.Opened<ShopWinControl>(static () => ShopWinControl.Open()!.ShowAllGift(false)).Object, language, faults);
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }
}
