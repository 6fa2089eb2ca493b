using System.Diagnostics;

namespace Zintaro.Bench;

/// <summary>Opens the coin shop again and again, and times all that the processor does for it: building, steps and drawing.</summary>
static class ShopOpening
{
    const int Openings = 12, FramesToAppear = 60;
    const double Frame = 1000.0 / 60;

    /// <summary>Whether the shop opens within a frame from the second time on.</summary>
    public static bool FitsAFrame()
    {
        using var world = new World(new WorldOptions { ContentFolder = Budget.Content });
        world.Widgets.LaysOut = true;
        StartUp.Run();
        Canvases.Create();
        var (list, slowest) = (new DrawList(), 0.0);
        for (var opening = 1; opening <= Openings; opening++)
        {
            var first = TimeFrame(static () => ShopWinControl.Open());
            var later = Enumerable.Range(0, FramesToAppear).Max(_ => TimeFrame());
            Console.WriteLine($"Opening {opening,2}: {first,6:0.0} ms, the slowest frame after it {later,6:0.0} ms, {list.Batches.Length} draw calls.");
            if (opening > 1)
                slowest = Math.Max(slowest, Math.Max(first, later));
            ShopWinControl.Current!.CloseWin();
            world.Run(1);
        }

        return slowest < Frame;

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
