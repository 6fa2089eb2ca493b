using Zintaro.Window;

namespace Zintaro.Bench;

/// <summary>Goes through the gates of all chapters in a window, scrolls through each, and watches the memory of the process.</summary>
sealed class ChaptersWindow : Component
{
    const int FramesOfChapter = 20;

    readonly List<long> _peaks = [];

    static int Chapters => ConfigManager.Instance.backgroundConfMan.ChapterOf(QvMapData.Instance.maxLevel);

    /// <summary>Whether memory stayed within its budget, and did not grow after the second round through the worlds.</summary>
    public static bool Run()
    {
        using var world = new World(new WorldOptions { ContentFolder = Budget.Content });
        var options = new WindowOptions { Size = (Budget.Width, Budget.Height), RunsInBackground = true, DrawsEachStep = true };
        using var window = new WorldWindow(world, options);
        world.Preferences.Set(Configure.is_first_login, 1);
        world.Preferences.Set(Configure.first_loading, 1);
        world.Preferences.Set(Configure.opened_level, int.MaxValue);
        world.Preferences.Set(Configure.level_gifts_taken, LevelGifts.MarksUpTo(int.MaxValue));
        Configure.instance.SevenDayIsOpened = true;
        GameScenes.Begin(world);
        var watch = new SceneObject("chapters") { Survives = true }.Add<ChaptersWindow>();
        window.Run();
        return watch.Report();
    }

    protected override void OnStart() => StartRoutine(WalkBack());

    IEnumerator<Wait> WalkBack()
    {
        do
        {
            yield return Wait.Until(static () => MapScene.instance is not null && !Transition.IsUnderWay);
            var (map, peak) = (MapScene.instance!, 0L);
            for (var frame = 0; frame < FramesOfChapter; frame++)
            {
                World.Input.TurnWheel(-1);
                peak = Math.Max(peak, Environment.WorkingSet >> 20);
                yield return Wait.Frame;
            }

            _peaks.Add(peak);
            map.MapDeliveryBtn(returnMap: true);
            yield return Wait.Until(() => map.IsDestroyed);
        }
        while (_peaks.Count < Chapters);
        World.End();
    }

    bool Report()
    {
        var rounds = _peaks.Chunk(Landscape.All.Count).Select(round => round.Max()).ToList();
        Console.WriteLine($"{_peaks.Count} chapters. The most memory in each round through the worlds: {string.Join(", ", rounds)} MB.");
        return _peaks.Count == Chapters && rounds.Max() <= Budget.Megabytes && rounds[^1] <= rounds[1] + Budget.NoiseMegabytes;
    }
}
