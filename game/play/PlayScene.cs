/// <summary>Builds the scene in which levels are played.</summary>
public static class PlayScene
{
    public static void Build()
    {
        var scene = PlayNewSceneObjs.Build();
        scene.mainCanvs = Canvas.Create("Canvas");
        scene.noPossibleMoves = SceneObject.From(scene.World.Templates.Find(NoMovesSign.Key), scene.mainCanvs.Object);
        new SceneObject(nameof(BackgroundMusic)).Add<BackgroundMusic>(music => music.curBgmType = BackgroundMusic.bgmType.play);
        new SceneObject(nameof(ManagerGoWithLife)).Add<ManagerGoWithLife>();
        new SceneObject(nameof(ControlKit)).Add<ControlKit>();
        new SceneObject(nameof(Referee)).Add<Referee>();
        scene.HintHandObj = new SceneObject(nameof(HintHand)) { Active = false };
        scene.HintHandObj.Add<HintHand>();
        new SceneObject(nameof(GameManager)).Add<GameManager>();
        scene.mainCanvs.Object.Add<PlainHeader>();
    }
}
