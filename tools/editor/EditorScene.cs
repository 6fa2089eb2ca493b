using Zintaro.Qa;

namespace ZintaroTools;

/// <summary>What stands in the scene "LevelEditor", and the kind of build that the editor is.</summary>
public static class EditorScene
{
    /// <summary>Beside the player's folder: a test play changes nobody's game.</summary>
    public static string DataFolder => Files.PlayersFolder + "Editor";

    /// <summary>Makes a fresh world a build for testers that reaches no server. Call it before anything reads a setting.</summary>
    public static void Prepare(World world)
    {
        TestersBuild.Prepare(world);
        TestersBuild.Override(world, BuildSettings.FileName, "\nserver=off\nlog=off\nremoteConfig=off\nsocial=off"u8);
    }

    public static void Begin(World world)
    {
        world.Device.Window.MayClose = LevelTool.MayClose;
        world.Scenes.Define(Workbench.EditorScene, Build);
        world.Scenes.Open(Workbench.EditorScene);
    }

    static void Build()
    {
        // First: the game's start-up reads the two lists of levels only once.
        Add<LevelToolConfig>();
        StartUp.Run();
        // On this platform the automatic player opens its results when a run ends.
        QvGameData.gamePlatfom = GameEnum.GamePlatform.PLATFORM_WIN;
        World.Current.Drawing.Background = EditorLayout.BoardGround;
        Add<Camera>().Object.Add<BoardFitting>();
        Add<LevelAsset>();
        Add<MsgBoxManager>();
        Add<Tool_GameDisplay>();
        Add<Tool_FilterCtrl>();
        Add<ItemConfigViewController>();
        Add<Tool_ItemView>();
        Add<CurSelCellInfoCtrl>();
        Add<AllTarget>();
        Add<BasicConfigWinCtrl>();
        Add<MulDisplayView>();
        Add<DetailViewCtrl>();
        Add<LevelToolUIDisplay>();
        Add<MsgViewCtrl>();
        // Last: it finds the others as it wakes.
        Add<LevelTool>();
    }

    static T Add<T>() where T : Component, new() => new SceneObject(typeof(T).Name).Add<T>();
}
