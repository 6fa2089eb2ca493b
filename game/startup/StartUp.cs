/// <summary>Makes a fresh world ready for the game. The program, the tests, the benchmarks and the gallery all begin here.</summary>
public static class StartUp
{
    /// <summary>For whoever begins without the start scene: the remote values count at once.</summary>
    public static void Run()
    {
        Prepare();
        SocialManager.current.CheckDependencies();
    }

    /// <summary>Fills the engine's hooks, reads the tables and the player's data. A second call in one world does nothing.</summary>
    internal static void Prepare()
    {
        if (World.Current.Find<GameMain>().Alive() is not null)
            return;
        World.Current.Set(new SceneObject(nameof(GameMain)).Add<GameMain>());
        GameEventProcess.Instance.Create();
        TripleGameDataEventReceiver.Instance.Create();
        ActivityDataEventReceiver.Instance.Create();
        TripleGameData.Instance.Create();
        PluginEventProcess.Instance.Create();
        GameScenes.Define();
        // Last: a new day loads the player's data, and whoever listens to that must be there.
        new SceneObject(nameof(GameDay)) { Survives = true }.Add<GameDay>();
    }
}
