using System.Diagnostics;
using System.Reflection;
using VoZurovaRevevo;
using Zintaro.Platform;
using Zintaro.Tests;

namespace Zintaro.Bench;

/// <summary>Opens the season's window again and again, and scrolls through all its rows.</summary>
static class PassOpening
{
    const int Openings = 12, FramesToScroll = 300, MostDrawCalls = 11, Items = 60;
    const double Frame = 1000.0 / 60;

    /// <summary>Whether it opens within three frames from the second time on, scrolls within one, and leaves no memory behind.</summary>
    public static bool KeepsItsBudgets()
    {
        const long memoryNoise = 1 << 20;
        var content = typeof(PassOpening).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .First(a => a.Key == "PackedContent").Value!;
        using var world = new World(new WorldOptions { ContentFolder = content });
        world.Widgets.LaysOut = true;
        StartUp.Run();
        Canvases.Create();
        LiveEvents.Open(GameEnum.switchType.season);
        ActivityData.Instance.seasonData.displayItemCount = ActivityData.Instance.seasonData.curItemCount = Items;
        var (list, holds, memory) = (new DrawList(), true, 0L);
        for (var opening = 1; opening <= Openings; opening++)
        {
            var first = TimeFrame(() => PopupCreate.Instance.OpenPopup(world.Templates.Find(SeasonPopupControl.Window)));
            var (window, calls) = (world.Scenes.FindAny<SeasonPopupControl>()!, 0);
            var scrolling = Enumerable.Range(0, FramesToScroll).Average(frame =>
            {
                var time = TimeFrame(() => window.scrollView.JumpTo(window.scrollView.Farthest * frame / FramesToScroll));
                calls = Math.Max(calls, list.Batches.Length);
                return time;
            });
            window.CloseWin();
            world.Run(1);
            var used = GC.GetTotalMemory(forceFullCollection: true);
            Console.WriteLine(
                $"Opening {opening,2}: {first,6:0.0} ms, scrolling {scrolling:0.00} ms a frame, {calls} draw calls, {used >> 10} KB.");
            if (opening == 1)
                memory = used;
            else
                holds &= first < 3 * Frame && scrolling < Frame && calls <= MostDrawCalls && used < memory + memoryNoise;
        }

        return holds;

        double TimeFrame(Action begin)
        {
            var start = Stopwatch.GetTimestamp();
            begin();
            world.Step();
            world.Drawing.Draw(list);
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
