using System.Reflection;
using Zintaro.Gallery;

namespace Zintaro.Tests;

/// <summary>Measures the windows of a level and of the tower in each state that the gallery shows. <see cref="WindowTextTests"/> sees only what a template shows by itself.</summary>
public class WindowStateTextTests
{
    public static TheoryData<string> Names => [.. Scenes.Keys];

    static Dictionary<string, MethodInfo> Scenes => new[] { typeof(PreLevel), typeof(LevelEnds), typeof(Towers), typeof(Races) }
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.NonPublic))
        .Where(method => method.IsDefined(typeof(GallerySceneAttribute)))
        // The light of a chest leaves the screen.
        .Where(method => method.GetCustomAttribute<GallerySceneAttribute>()!.Name != "tower-chest")
        .ToDictionary(method => method.GetCustomAttribute<GallerySceneAttribute>()!.Name);

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_text_fits(string name)
    {
        var (scene, faults) = (Scenes[name], new List<string>());
        foreach (var language in Localization.Names)
        {
            using var test = new TestWorld();
            var world = test.World;
            Errors.Allow("9999");
            PrefsWrap.SetLanguage(language);
            StartUp.Run();
            Pupil.KnowsAll();
            scene.Invoke(null, [world]);
            world.Run(scene.DeclaringType == typeof(PreLevel) ? 1 : name.StartsWith("won") ? 9 : 6);
            foreach (var size in WindowTextTests.Screens)
            {
                world.Drawing.Screen = size;
                world.Run(0.05);
                WindowTextTests.Measure(Panel(PopupManager.Instance.Top!), $"{language} at {size.X} x {size.Y}", faults);
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>The end of a level fills the screen, and its light and confetti may leave it.</summary>
    static SceneObject Panel(Popup window) => window.Get<LevelEndWindow>() switch
    {
        null => window.Object,
        { SucceedPic.Active: true } end => end.SucceedPic.Child("sheet/panel")!,
        var end => end.FaildPic.Child("panel")!,
    };
}
