namespace Zintaro.Tests;

public sealed class FirstSeasonTests
{
    [Fact]
    public void Arriving_at_its_level_shows_help_offer_and_window_and_then_the_level()
    {
        using var game = new Launch(24, hasEvents: true);
        game.ClearMap();
        MapTrip.BookWin();
        game.ReturnToMap();
        Assert.True(game.World.RunUntil(() => game.World.Scenes.FindAny<SeasonHelpControl>() is not null, atMost: 20));
        Type[] windows = [typeof(SeasonHelpControl), typeof(SeasonBuyControl), typeof(SeasonPopupControl), typeof(ObjectivesNewControl)];
        foreach (var expected in windows)
        {
            game.World.Run(2);
            Assert.Contains(PopupManager.Instance.Top!.Object.Components, expected.IsInstanceOfType);
            game.PressBack();
        }
    }
}
