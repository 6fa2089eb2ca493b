namespace Zintaro.Bench;

/// <summary>The levels of <see cref="LevelBench"/> in processor time, which other programs on the machine change less than the time on the clock.</summary>
static class LevelRate
{
    const int Measured = 100;

    public static void Print()
    {
        var bench = new LevelBench();
        Print("lost", () => bench.PlayLevel(9, 9));
        Print("won", bench.WinLevel);
        foreach (var (how, silentServer) in new[] { ("won, with a save and reports", false), ("won, with a silent server", true) })
        {
            using var profile = new Profile(silentServer);
            Print(how, () => bench.WinAndReport(profile));
        }
    }

    static void Print(string how, Func<long> play)
    {
        WarmUp.Run(() => play());
        var (began, steps) = (Environment.CpuUsage.TotalTime, 0L);
        for (var i = 0; i < Measured; i++)
            steps += play();
        var took = Environment.CpuUsage.TotalTime - began;
        Console.WriteLine($"{how}: {Measured / took.TotalSeconds:0.0} levels a second, {steps / Measured} steps each, {took.TotalMicroseconds / steps:0.0} µs a step");
    }
}
