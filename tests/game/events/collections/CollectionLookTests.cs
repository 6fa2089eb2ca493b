using System.Reflection;
using Zintaro.Gallery;

namespace Zintaro.Tests.Collecting;

public sealed class CollectionLookTests
{
    static readonly Vector2 Low = WindowTextTests.Screens[0], Tall = WindowTextTests.Screens[^1];

    public static TheoryData<string> States => [.. typeof(Collections).GetMethods(BindingFlags.Public | BindingFlags.Static).Select(scene => scene.Name)];

    [Theory]
    [MemberData(nameof(States))]
    public void Every_state_fits_in_every_language(string state)
    {
        var faults = new List<string>();
        foreach (var (language, screen) in Localization.Names.SelectMany(name => new[] { (name, Low), (name, Tall) }))
        {
            using var test = new TestWorld();
            PrefsWrap.SetLanguage(language);
            StartUp.Run();
            test.World.Drawing.Screen = screen;
            typeof(Collections).GetMethod(state)!.Invoke(null, [test.World]);
            test.World.Run(0.7);
            WindowTextTests.Measure(PopupManager.Instance.Top!.Object, language, faults);
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }
}
