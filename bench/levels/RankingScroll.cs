using System.Diagnostics;
using System.Reflection;
using VoZurovaRevevo.Core;
using Zintaro.Platform;
using Zintaro.Tests;

namespace Zintaro.Bench;

/// <summary>Opens a ranking of 1,000 rows and scrolls through it, and times all that the processor does for it.</summary>
static class RankingScroll
{
    const int Rows = 1000, Openings = 5, FramesToOpen = 3, MostDrawCalls = 11;
    const float ScrolledInAFrame = 100;
    const double Frame = 1000.0 / 60;

    /// <summary>Whether it opens within three frames from the second time on, and scrolls within a frame's time and draw calls.</summary>
    public static bool KeepsItsBudgets()
    {
        var content = typeof(RankingScroll).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "PackedContent");
        using var world = new World(new WorldOptions { ContentFolder = content.Value! });
        world.Widgets.LaysOut = true;
        StartUp.Run();
        Canvases.Create();
        SampleRankings.Tell(Rows, ownRank: Rows / 2);
        var (list, holds) = (new DrawList(), true);
        for (var opening = 1; opening <= Openings; opening++)
        {
            var start = Stopwatch.GetTimestamp();
            var template = world.Templates.Find(CrownRankingDlgControl.Window);
            var window = PopupCreate.Instance.OpenPopup(template)!.Get<CrownRankingDlgControl>()!;
            EventSystem.Instance.PushEvent(EventNames.EVENT_GET_STARRANKING_COMPLETE);
            var steps = 0;
            for (; steps < 60 && window.Object.GetBelow<CrownRankingItemControl>() is null; steps++)
                TimeFrame();
            var opened = Stopwatch.GetElapsedTime(start).TotalMilliseconds;

            world.Run(1);
            var (scroll, times, calls) = (window.StarList.Scroll, new List<double>(), 0);
            while (scroll.Distance < scroll.Farthest)
            {
                scroll.JumpTo(scroll.Distance + ScrolledInAFrame);
                times.Add(TimeFrame());
                calls = Math.Max(calls, list.Batches.Length);
            }

            var slow = times.Order().ElementAt(times.Count * 99 / 100);
            Console.WriteLine($"Opening {opening}: rows after {steps} steps and {opened:0.0} ms. "
                + $"Scrolling: {times.Average():0.00} ms a frame, 99 in 100 within {slow:0.00} ms, up to {calls} draw calls.");
            holds &= opening == 1 || (steps <= FramesToOpen && opened < FramesToOpen * Frame && slow < Frame && calls <= MostDrawCalls);
            window.Get<Popup>()!.Close();
            world.Run(1);
        }

        return holds;

        double TimeFrame()
        {
            var start = Stopwatch.GetTimestamp();
            world.Step();
            world.Drawing.Draw(list);
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
