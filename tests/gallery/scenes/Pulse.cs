using System.Diagnostics;

namespace Zintaro.Gallery;

/// <summary>Says the machine's time after every so many steps or frames. A test waits for that, where a player would wait a moment.</summary>
sealed class Pulse
{
    const int Length = 20;

    int _count;

    public void Count()
    {
        if (++_count % Length == 0)
            World.Current.Log.Info($"beat {Stopwatch.GetTimestamp()}");
    }
}
