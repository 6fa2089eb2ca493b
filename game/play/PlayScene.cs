/// <summary>Builds the scene in which levels are played.</summary>
public static class PlayScene
{
    /// <summary>The level begins in the next step.</summary>
    public static void Build()
    {
        var scene = PlayNewSceneObjs.Build(Landscape.Of(QvGameData.CurrentLevel).Play);
        scene.mainCanvs = Canvases.Create();
        Header.AddTo(scene);
        scene.noPossibleMoves = OnCanvas(NoMovesSign.Key);
        scene.LevelClearedMessageObj = OnCanvas(LevelClearedMessage.Key);
        scene.quickEnd = OnCanvas(QuickEndButton.Key);
        LevelEndWindow.AddTo(scene);
        scene.HintHandObj = SceneObject.From(scene.World.Templates.Find(HintHand.Key));

        new SceneObject(nameof(BackgroundMusic)).Add<BackgroundMusic>(music => music.curBgmType = BackgroundMusic.bgmType.play);
        Add<ManagerGoWithLife>();
        Add<ControlKit>();
        Add<GameProps>();
        Add<FlyGoManager>();
        Add<PopDlgManager>();
        Add<BannerAdClose>();
        Add<LevelEventProcess>();
        // The controller hears each event before the turn loop does.
        Add<GameManagerSplit>();
        Add<GameManager>();

        SceneObject? OnCanvas(string key) => SceneObject.From(scene.World.Templates.Find(key), scene.mainCanvs.Object);
    }

    static void Add<T>() where T : Component, new() => new SceneObject(typeof(T).Name).Add<T>();
}
