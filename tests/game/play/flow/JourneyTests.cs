using VoZurovaRevevo.Core;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests;

/// <summary>A new player's first levels, through the scenes and windows of the program.</summary>
public class JourneyTests
{
    static TripleEngineData Data => TripleEngineData.instance;

    static bool MayMove => !Transition.IsUnderWay && GameManager.current is { GameMode: GameModes.Play } && QvMapData.Instance.isTurnOver;

    static (int Opened, int LivesMissing, int Failures) State =>
        (Data.openedLevel, Configure.instance.GetMaxLife() - Configure.instance.life, Configure.instance.curMaxLevelFail);

    [Fact]
    public void Four_wins_a_loss_and_a_level_given_up_are_known_in_the_next_run()
    {
        using var game = new Launch();
        var scores = new List<int>();
        for (var level = 1; level <= 4; level++)
        {
            Enter(game, level);
            foreach (var target in GameManager.current!.level.targetInfoDict.Values)
                target.currentNum = 0;
            GameManager.current.IsLevelCompleted();
            var window = Await<LevelEndWindow>(game);
            scores.Add(QvMapData.Instance.score);
            Assert.Equal((level + 1, 0, 0), State);
            window.LevelEndWindowClickMap();
        }

        Enter(game, 5);
        HeaderMoves.current!.SetMoves(0);
        GameManager.current!.CheckNoMoreMoves();
        Await<LoadingBoard>(game).CloseWin();
        var lost = Await<LevelEndWindow>(game);
        Assert.Equal((5, 1, 1), State);

        lost.LevelEndWindowClickMap();
        Enter(game, 5);
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_QUIT_MAP, levelResult.quit);
        Await<MapScene>(game);

        game.Restart();
        Assert.Equal(GameScenes.FirstChapter, game.Arrive());
        Assert.Equal((5, 2, 1), State);
        Assert.Equal(scores, Enumerable.Range(1, 4).Select(Data.GetLevelScore));
        Assert.All(Enumerable.Range(1, 4), level => Assert.InRange(Data.GetLevelStar(level), 1, 3));
    }

    /// <summary>Presses what leads into the level, wherever the game has gone.</summary>
    static void Enter(Launch game, int level)
    {
        for (var second = 0; second < 30 && !MayMove; second++)
        {
            game.World.Run(1);
            if (Transition.IsUnderWay)
                continue;
            if (game.World.Scenes.FindAny<ObjectivesNewControl>() is { } window)
                window.PlayGameClick();
            else
                game.World.Scenes.FindAny<MapScene>()?.ObjectivesNewButtonClick(level);
        }

        Assert.Equal((true, level), (MayMove, QvGameData.CurrentLevel));
    }

    static T Await<T>(Launch game) where T : Component
    {
        Assert.True(game.World.RunUntil(() => game.World.Scenes.FindAny<T>() is { IsRunning: true }), typeof(T).Name);
        game.World.Run(4);
        return game.World.Scenes.FindAny<T>()!;
    }
}
