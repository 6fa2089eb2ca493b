namespace Zintaro.Tests.Racing;

/// <summary>Takes a started program through the two races, by its real scenes and buttons.</summary>
static class Racer
{
    /// <summary>The level at which the later of the two races opens.</summary>
    public const int FirstLevel = 60;

    public static SnailRacingData Snail => ActivityData.Instance.snailRacingData;

    public static (int Balloons, int Floor) SnailState => (Snail.BalloonCount, Snail.curFloorIndex);

    /// <summary>A player on the map on a Friday, for whom the races are the only events.</summary>
    public static Launch Start(string settings = "")
    {
        var game = new Launch(FirstLevel, settings: $"adVideo=off\nadInterstitial=off\n{settings}");
        game.ReachMap();
        return game;
    }

    public static void OpenRaces() => LiveEvents.Follow(switchType.snailRacing, switchType.turtleRace);

    public static void ReachMap(this Launch game)
    {
        OpenRaces();
        Gallery.Pupil.KnowsAll();
        game.Arrive();
        game.Rest();
    }

    /// <summary>Closes all that opens by itself, until the map waits for nothing. Answers the number of gifts that were shown.</summary>
    public static int Rest(this Launch game)
    {
        var gifts = new HashSet<GiftControl>();
        for (int second = 0, calm = 0; calm < 3; second++)
        {
            Assert.True(second < 60, $"The map waits for {MapScene.instance?.WaitingFor()}, below {PopupManager.Instance.Top}.");
            game.World.Run(1);
            var isBusy = PopupManager.Instance.Top is not null || Transition.IsUnderWay || Rewards.IsShowing;
            calm = !isBusy && MapScene.instance?.WaitingFor() == "" ? calm + 1 : 0;
            if (GiftControl.curInstance is { } gift)
                gifts.Add(gift);
            if (game.Find<AwardChestControl>() is { } chest)
                chest.BackgroundOnClick();
            else if (PopupManager.Instance.Top is not null)
                game.PressBack();
        }

        return gifts.Count;
    }

    public static T? Find<T>(this Launch game) where T : Component => game.World.Scenes.FindAny<T>();

    /// <summary>Clicks on the icon of a race, and answers the window when it has faded in.</summary>
    public static T Open<T>(this Launch game, switchType race) where T : Component
    {
        var icon = MapScene.instance!.GetActivityCtrl(race)!.Object;
        Assert.True(icon.IsActive, $"The icon of {race} is missing.");
        game.Click(icon);
        game.World.Run(0.3);
        return Assert.IsType<T>(game.Find<T>());
    }

    /// <summary>The automatic player wins the newest level, with as many moves as that takes, and returns to the map.</summary>
    public static void WinLevel(this Launch game)
    {
        game.Enter(TripleEngineData.instance.openedLevel);
        game.PlayToGoals();
        game.Win();
        game.LeaveLevel();
        game.Arrive();
    }

    /// <summary>Runs out of moves in the newest level, or gives it up.</summary>
    public static void LoseLevel(this Launch game, bool givesUp = false)
    {
        game.Enter(TripleEngineData.instance.openedLevel);
        if (givesUp)
        {
            game.GiveUp();
        }
        else
        {
            game.Lose();
            game.LeaveLevel();
        }

        game.Arrive();
        game.Rest();
    }
}
