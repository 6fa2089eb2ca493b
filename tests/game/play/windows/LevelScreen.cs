namespace Zintaro.Tests;

/// <summary>Brings a level to each of the windows that interrupt or end it, and presses their buttons.</summary>
static class LevelScreen
{
    /// <summary>Late enough for paid offers and for win streaks.</summary>
    public const int Late = 30;

    public static TripleEngineData Data => TripleEngineData.instance;

    /// <summary>Starts the player's newest level.</summary>
    public static Play Newest(int number = Late, int coins = 0, Action? prepare = null)
    {
        var play = new Play(number, seed: 1, prepare: () =>
        {
            Configure.instance.level = number;
            Data.SaveOpendedLevel(number);
            Data.SavePlayerCoin(coins, updateUI: false);
            prepare?.Invoke();
        });
        play.KeepOffersOpen();
        return play;
    }

    public static void SetStreak(int wins) => ActivityData.Instance.winningStreakData.curWinningStreak = wins;

    /// <summary>Waits until a window is open and stands still.</summary>
    public static T Await<T>(this Play play) where T : class
    {
        Assert.True(play.World.RunUntil(() => play.Open<T>() is not null, 30), $"No {typeof(T).Name} opens.");
        var window = play.Open<T>()!;
        play.World.Run(0.3);
        return window;
    }

    public static T? Open<T>(this Play play) where T : class => play.World.Scenes.FindAll<T>().FirstOrDefault();

    public static LoadingBoard RunOut(this Play play)
    {
        HeaderMoves.current!.SetMoves(0);
        play.Loop.CheckNoMoreMoves();
        return play.Await<LoadingBoard>();
    }

    public static LevelEndWindow Lose(this Play play)
    {
        play.RunOut();
        play.PressBack();
        return play.Await<LevelEndWindow>();
    }

    public static LevelEndWindow WinToWindow(this Play play)
    {
        play.Win();
        return play.Await<LevelEndWindow>();
    }

    public static LevelLost_1Control AskToQuit(this Play play)
    {
        Header.current!.ShowPauseMenu();
        play.Await<PauseControl>();
        play.Press("IDS_PAUSE_GIVE_UP");
        return play.Await<LevelLost_1Control>();
    }

    public static void PressBack(this Play play)
    {
        play.World.Input.Press(Key.Back);
        play.World.Step();
        play.World.Input.Release(Key.Back);
        play.World.Step();
    }

    /// <summary>Clicks with the mouse on the topmost text of that key.</summary>
    public static void Press(this Play play, string key) =>
        play.Click(play.World.Scenes.FindAll<LocalizationText>().Last(text => text.KeyString == key).Object);

    public static void Click(this Play play, SceneObject thing)
    {
        var world = play.World;
        world.Input.MovePointer(world.Drawing.Camera.ToScreen(new Vector2(thing.Position.X, thing.Position.Y)));
        world.Step();
        world.Input.PressPointer();
        world.Step();
        world.Input.ReleasePointer();
        world.Step();
    }

    /// <summary>Waits for the end of the level's scene, and answers the name of the next.</summary>
    public static string NextScene(this Play play, GameManager old)
    {
        Assert.True(play.World.RunUntil(() => old.IsDestroyed, 10), "The level is not left.");
        play.World.Run(2);
        return play.World.Scenes.Current;
    }

    public static int Held(propsType type) => TripleGameData.Instance.GetProp(type)!.count;
}
