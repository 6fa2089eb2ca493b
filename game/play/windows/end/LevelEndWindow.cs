using System.Numerics;

/// <summary>Greets the player when a level has ended, and leads on to the next try or the next level.</summary>
public sealed class LevelEndWindow : Component
{
    const float GreetingTime = 1.4f, GreetingHeight = 620;

    public GameFunc.interstitialsType interstitialsType { get; set; }

    public static void AddTo(PlayNewSceneObjs scene)
    {
        scene.levelEndDlg = new SceneObject("LevelEndWindow(Clone)", scene.mainCanvs!.Object) { Active = false };
        scene.levelEndDlg.Add<Frame>();
        scene.levelEndDlg.Add<LevelEndWindow>();
    }

    protected override void OnStart()
    {
        var isWon = GameManagerSplit.current?.Result == GameEnum.levelResult.suc;
        var greeting = Layout.PictureOn(Object, isWon ? "hero_happy" : "hero_sad", Anchor.Center, GreetingHeight).Object;
        greeting.LocalScale = Vector2.Zero;
        greeting.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
        if (isWon)
            QvGameData.CurrentLevel = TripleEngineData.instance.openedLevel;
        After(GreetingTime, static () => Transition.LoadLevel(GameScenes.Play));
    }
}
