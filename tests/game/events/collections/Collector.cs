using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests.Collecting;

/// <summary>A player for whom the missions and the moons come and go by their shipped rows.</summary>
static class Collector
{
    public const int Newest = 37;
    public const switchType Jewels = switchType.collectJewelMission, Rockets = switchType.makePowerUpJewelMission;

    public static TripleEngineData Data => TripleEngineData.instance;

    public static MapScene Map => MapScene.instance!;

    public static MoonAwardRuntimeMan Moons => LiveEvents.Scheduler.moonAwardRuntimeMan;

    public static CollectMissionData Mission(switchType type) => ActivityData.Instance.MissionOf(type)!;

    public static (int Step, int Count, int Cache) State(switchType type) =>
        (Mission(type).curLevel, Mission(type).itemCountCurLevel, Mission(type).itemCountInCache);

    /// <summary>On the map, on a Friday.</summary>
    /// <param name="starsOf">The stars of each level that is won; three if nothing is said.</param>
    public static Launch Start(int level = Newest, Func<int, int>? starsOf = null)
    {
        var game = new Launch(level, settings: "adVideo=off");
        for (var won = 1; won < level; won++)
            Data.SaveLevelStatistics(won, score: 1000, starsOf?.Invoke(won) ?? 3, firstPass: true);
        game.Resume();
        return game;
    }

    /// <summary>Brings a program that has just started to its map.</summary>
    public static void Resume(this Launch game)
    {
        LiveEvents.Follow(Jewels, Rockets, switchType.moonAward);
        Gallery.Pupil.KnowsAll();
        game.Arrive();
        game.World.Run(3);
    }

    public static T Open<T>(this Launch game, switchType icon) where T : Component => game.Open<T>(Map.GetActivityCtrl(icon)!.Object);

    public static T Open<T>(this Launch game, SceneObject button) where T : Component
    {
        Assert.True(button.IsActive);
        game.Click(button);
        game.World.Run(1);
        return Assert.IsType<T>(game.World.Scenes.FindAny<T>());
    }

    /// <summary>Leaves every reward window and chest by the back key, and answers how many there were.</summary>
    public static int Dismiss(this Launch game)
    {
        var shows = 0;
        for (; game.World.RunUntil(static () => Rewards.IsShowing, atMost: 6); shows++)
        {
            Assert.InRange(shows, 0, 20);
            game.World.Run(2);
            game.PressBack();
            game.World.Run(0.5);
        }

        return shows;
    }
}
