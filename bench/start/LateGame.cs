using Zintaro.Tests;
using Zintaro.Window;

namespace Zintaro.Bench;

/// <summary>Plays the late player's game in a window, from its start.</summary>
abstract class LateGame : Component
{
    protected const float LookingTime = 0.5f;

    /// <summary>In seconds: nothing that is waited for takes longer.</summary>
    const float Patience = 120;

    double _lastProgress;

    protected static bool CanMove =>
        !Transition.IsUnderWay && GameManager.current is { GameMode: GameModes.Play } && QvMapData.Instance.isTurnOver;

    /// <param name="size">720 x 1280 when none is given.</param>
    public static void Run(LateGame game, bool drawsEachStep = false, (int, int)? size = null)
    {
        using var profile = new Profile(silentServer: false);
        using var world = LatePlayer.Load(profile);
        var options = new WindowOptions { Size = size ?? (Budget.Width, Budget.Height), RunsInBackground = true, DrawsEachStep = drawsEachStep };
        using var window = new WorldWindow(world, options);
        GameScenes.Begin(world);
        new SceneObject("measure") { Survives = true }.Add(game);
        window.Run();
    }

    protected abstract IEnumerator<Wait> Measure();

    protected override void OnStart() => StartRoutine(Play());

    protected override void OnStep()
    {
        if (Clock.Real.TotalSeconds - _lastProgress < Patience)
            return;
        Console.WriteLine($"FAIL  Stuck in '{World.Scenes.Current}', below {PopupManager.Instance.Top?.Object}.");
        Environment.ExitCode = 1;
        World.End();
    }

    protected static IEnumerator<Wait> Enter(int level)
    {
        QvGameData.CurrentLevel = Configure.instance.level = level;
        Transition.LoadLevel(GameScenes.Play);
        yield return Wait.Until(static () => CanMove);
    }

    protected static void Move()
    {
        var move = GameManager.current!.level.GetHint();
        GameManager.current.SwipeJewels(move.jewels![0]!, move.jewels[1]!, glove: false);
    }

    /// <summary>Waits for the map, and closes all that opens by itself.</summary>
    protected IEnumerator<Wait> ClearMap()
    {
        yield return Wait.Until(static () => MapScene.instance is not null && !Transition.IsUnderWay);
        do
        {
            yield return Wait.Run(CloseAll());
            yield return Wait.Seconds(LookingTime);
        }
        while (!LatePlayer.SeesNoWindow || MapScene.instance!.WaitingFor() != "");
    }

    protected IEnumerator<Wait> CloseAll()
    {
        const float betweenPresses = 0.3f;
        while (!LatePlayer.SeesNoWindow)
        {
            LatePlayer.CloseWindow();
            yield return Wait.Seconds(betweenPresses);
        }

        _lastProgress = Clock.Real.TotalSeconds;
    }

    IEnumerator<Wait> Play()
    {
        yield return Wait.Run(ClearMap());
        MapScene.instance!.OpenEvents(SampleEvents.All);
        yield return Wait.Run(ClearMap());
        yield return Wait.Run(Measure());
        World.End();
    }
}
