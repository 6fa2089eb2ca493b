using System.Diagnostics;
using Zintaro.Tests;

namespace Zintaro.Bench;

/// <summary>Walks through all chapters and scrolls through each, with every event open: the time to build one, draw calls, and what stays in memory.</summary>
static class ChapterTour
{
    const double ThreeFrames = 3 * 1000.0 / 60;
    const int DrawCallBudget = 12, ScrollFrames = 30, LevelsOfChapter = 20, Megabyte = 1 << 20, EarlyChapter = 9, LateChapter = 73;

    public static bool KeepsItsBudgets()
    {
        using var world = new World(new WorldOptions { ContentFolder = Budget.Content });

        // Pages are read only for a world that is seen.
        world.Drawing.HasWindow = true;
        StartUp.Run();
        world.Scenes.Define(GameScenes.Map, MapScene.Build);
        var (player, pictures, list) = (TripleEngineData.instance, world.Get<Pictures>(), new DrawList());
        player.LevelGiftsTaken = LevelGifts.MarksUpTo(QvMapData.Instance.maxLevel);
        GameGlobalData.Instance.isFirstEnterMapScene = false;

        var (lastLevels, calls) = (ConfigManager.Instance.backgroundConfMan.LevelMapMaxList, 0);
        var builds = new List<double>();
        var memory = new List<(long Pages, long Heap)>();
        for (player.ChooseMap = 1; player.ChooseMap < lastLevels.Length; player.ChooseMap++)
        {
            // The avatar stands in each chapter, between levels that are won and levels that are locked.
            player.SaveOpendedLevel(Configure.instance.level = lastLevels[player.ChooseMap] - builds.Count % LevelsOfChapter);
            Configure.instance.OldPos = default;
            var start = Stopwatch.GetTimestamp();
            world.Scenes.Open(GameScenes.Map);
            world.Step();
            MapScene.instance!.OpenEvents(SampleEvents.All);
            Frame();
            builds.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            world.Input.TurnWheel(-99);
            for (var frame = 0; frame < 2 * ScrollFrames; frame++)
            {
                if (frame >= ScrollFrames)
                    world.Input.TurnWheel(1);
                Frame();
                calls = Math.Max(calls, list.Batches.Length);
            }

            // The same world early and late, once the other threads have read its pages.
            if (builds.Count is not (EarlyChapter or LateChapter))
                continue;
            Thread.Sleep(TimeSpan.FromSeconds(3));
            Frame();
            memory.Add((pictures.Held, GC.GetTotalMemory(forceFullCollection: true)));
        }

        var (early, late) = (memory[0], memory[1]);
        var later = builds.Skip(1).Order().ToList();
        Console.WriteLine($"The first chapter is built in {builds[0]:0.0} ms, the others in {later[later.Count / 2]:0.0} ms, {later[^1]:0.0} at most.");
        Console.WriteLine($"Scrolling takes up to {calls} draw calls.");
        Console.WriteLine($"Pages: {early.Pages / Megabyte} MB early, {late.Pages / Megabyte} MB late. Heap: {early.Heap / Megabyte} and {late.Heap / Megabyte} MB.");
        return later[^1] < ThreeFrames && calls < DrawCallBudget && late.Pages <= early.Pages && late.Heap < early.Heap + Megabyte;

        void Frame()
        {
            world.Step();
            world.Drawing.Draw(list);
            pictures.AfterFrame(list);
        }
    }
}
