using System.Diagnostics;

namespace Zintaro.Bench;

/// <summary>Counts the frames while the map is scrolled and levels are played without a pause. Each frame is one step.</summary>
/// <param name="window">What the table calls the window, if it is not the usual one.</param>
sealed class FramesWindow(string window = "") : LateGame
{
    /// <summary>The first frames of a scene compile what the others run.</summary>
    const int Uncounted = 120, Counted = 360, FramesOfScroll = 60;

    /// <summary>What the framework's own loop allocates around each update and drawing.</summary>
    const int BytesOfFramework = 72;

    /// <summary>A frame that took longer than this came too late for the monitor.</summary>
    static readonly TimeSpan Late = TimeSpan.FromSeconds(1.5 / Budget.FramesOfSecond);

    protected override IEnumerator<Wait> Measure()
    {
        yield return Wait.Run(Count($"{window}late player's map", frame => World.Input.TurnWheel(frame / FramesOfScroll % 2 - 0.5f)));
        yield return Wait.Run(JudgeBytes($"{window}late player's map"));
        foreach (var level in Budget.CrowdedLevels.Prepend(Budget.OrdinaryLevel))
        {
            yield return Wait.Run(Enter(level));
            yield return Wait.Run(Count($"{window}{Budget.NameOf(level)}", static _ =>
            {
                if (CanMove)
                    Move();
            }));
        }
    }

    /// <summary>What most frames of a still picture allocate. A countdown writes a new text once a second.</summary>
    static IEnumerator<Wait> JudgeBytes(string subject)
    {
        var bytes = new long[Uncounted + Counted];
        for (var frame = 0; frame < bytes.Length; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            yield return Wait.Frame;
            bytes[frame] = GC.GetAllocatedBytesForCurrentThread() - before - BytesOfFramework;
        }

        Array.Sort(bytes);
        Budget.Judge("draw", subject, bytes[bytes.Length / 2] <= 0, $"{bytes[bytes.Length / 2]} bytes in a frame while still");
    }

    static IEnumerator<Wait> Count(string subject, Action<int> act)
    {
        var times = new List<TimeSpan>();
        for (var frame = 0; frame < Uncounted + Counted; frame++)
        {
            var began = Stopwatch.GetTimestamp();
            act(frame);
            yield return Wait.Frame;
            if (frame >= Uncounted)
                times.Add(Stopwatch.GetElapsedTime(began));
        }

        var rate = Math.Round(Counted / times.Sum(time => time.TotalSeconds));
        Budget.Judge("draw", subject, rate >= Budget.FramesOfSecond,
            $"{rate} frames a second, {times.Count(time => time > Late)} of {Counted} late");
    }
}
