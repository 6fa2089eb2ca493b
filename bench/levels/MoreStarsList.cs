using System.Diagnostics;
using System.Reflection;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;

namespace Zintaro.Bench;

/// <summary>Opens the more-stars window on the map of a player who has one star in every level, and scrolls through its list.</summary>
static class MoreStarsList
{
    const int Openings = 8, FramesToScroll = 600, MostDrawCalls = 11, MemorySlack = 1 << 20;
    const double ThreeFrames = 3000.0 / 60;

    /// <summary>The first opening compiles the code, and is only printed. The draw calls of the map behind the window do not count.</summary>
    public static bool KeepsItsBudgets()
    {
        var content = typeof(MoreStarsList).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "PackedContent").Value!;
        using var world = new World(new WorldOptions { ContentFolder = content });
        world.Widgets.LaysOut = true;
        StartUp.Run();
        var (player, last) = (TripleEngineData.instance, QvMapData.Instance.maxLevel);
        for (var level = 1; level < last; level++)
            player.SaveLevelStatistics(level, score: 1000, star: 1, firstPass: true);
        (player.openedLevel, player.ChooseMap) = (last, ConfigManager.Instance.backgroundConfMan.ChapterOf(last));
        (player.LevelGiftsTaken, Configure.instance.SevenDayIsOpened) = (LevelGifts.MarksUpTo(last), true);
        MapScene.Build();
        world.Run(3);

        var (list, holds, memory) = (new DrawList(), true, 0L);
        TimeFrame();
        var ofTheMap = list.Batches.Length;
        for (var opening = 1; opening <= Openings; opening++)
        {
            var opens = TimeFrame(MapScene.instance!.StarMoreButtonClick) + TimeFrame();
            var window = world.Scenes.FindAny<MoreStarControl>()!;
            window.list.ScrollTo(window.list.Count - 1, FramesToScroll / 60f);
            var frames = Enumerable.Range(0, FramesToScroll).Select(_ => (Time: TimeFrame(), Calls: list.Batches.Length)).ToList();
            var calls = frames.Max(frame => frame.Calls);
            Console.Write($"{window.showNum} levels open in {opens,6:0.0} ms; a frame of scrolling takes {frames.Average(frame => frame.Time):0.00} ms ");
            window.Get<Popup>()!.Close();
            world.Run(1);

            var held = GC.GetTotalMemory(forceFullCollection: true);
            Console.WriteLine($"and {calls} draw calls, the map alone {ofTheMap}; {held / 1024} KB are held afterwards.");
            if (opening == 1)
                memory = held;
            else
                holds &= opens < ThreeFrames && calls - ofTheMap <= MostDrawCalls && held < memory + MemorySlack;
        }

        return holds;

        double TimeFrame(Action? begin = null)
        {
            var start = Stopwatch.GetTimestamp();
            begin?.Invoke();
            world.Step();
            world.Drawing.Draw(list);
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
