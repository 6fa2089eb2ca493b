using ZintaroTools;

namespace Zintaro.Gallery;

/// <summary>The panels of testers, which the editor and the settings of a tester's build open.</summary>
static class Testers
{
    /// <summary>With --help, its help is open too.</summary>
    [GalleryScene("ai-settings")]
    static void Dialog(World world)
    {
        MapScene.Build();
        var dialog = SceneObject.From(world.Templates.Find(Configure.AiUi), world.Scenes.Find(Canvases.Main))!;
        if (Environment.GetCommandLineArgs().Contains("--help"))
            dialog.Get<AI_UIControl>()!.Help_Win_Show();
    }

    [GalleryScene("test-play")]
    static void Overlay(World world)
    {
        new SceneObject(nameof(TestCtrl)) { Survives = true }.Add<TestCtrl>();
        QvGameData.CurrentLevel = TestCtrl.curId = int.Parse(Options.Find("--level") ?? "12");
        TestCtrl.testing = true;
        world.Scenes.Open(GameScenes.Play);
    }
}
