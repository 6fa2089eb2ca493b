using System.Diagnostics;

namespace Zintaro.Desktop;

/// <summary>The program once more, with a collector that suits many worlds side by side.</summary>
/// <remarks>
/// With the game's own small young generation, eight players stand still for much of their time. Its size is read when a process starts.
/// The second process stops when its input is closed, so it never outlives the first.
/// </remarks>
static class RoomyProcess
{
    const string Mark = "ZINTARO_ROOMY";
    const int YoungGeneration = 256 << 20;

    /// <summary>Each world makes arrays that are large by the usual measure, and those set off a full collection every few plays.</summary>
    const int LargeObject = 2 << 20;

    public static bool IsThis => Environment.GetEnvironmentVariable(Mark) is not null;

    /// <summary>Runs it with the same arguments, to its end.</summary>
    public static ExitCode Run()
    {
        var (host, arguments) = (Environment.ProcessPath!, Environment.GetCommandLineArgs());
        // The first argument is the program's library, which only the general host has to be told.
        var start = new ProcessStartInfo(host, Path.GetFileNameWithoutExtension(host) == "dotnet" ? arguments : arguments[1..])
        {
            RedirectStandardInput = true,
            Environment =
            {
                [Mark] = "1",
                ["DOTNET_GCgen0size"] = $"{YoungGeneration:X}",
                ["DOTNET_GCgen0MaxBudget"] = $"{YoungGeneration:X}",
                // The young generation gets at most half a segment.
                ["DOTNET_GCSegmentSize"] = $"{2 * YoungGeneration:X}",
                ["DOTNET_GCLOHThreshold"] = $"{LargeObject:X}",
                ["DOTNET_GCConserveMemory"] = "0",
                ["DOTNET_gcConcurrent"] = "0",
            },
        };
        using var second = Process.Start(start)!;
        OnCtrlC(second.StandardInput.Close);
        second.WaitForExit();
        return (ExitCode)second.ExitCode;
    }

    /// <summary>In the second process: tells when Ctrl+C was pressed, or the first has gone.</summary>
    public static CancellationToken WatchForStop()
    {
        var stop = new CancellationTokenSource();
        OnCtrlC(stop.Cancel);
        new Thread(() =>
        {
            Console.OpenStandardInput().CopyTo(Stream.Null);
            stop.Cancel();
        })
        { IsBackground = true }.Start();
        return stop.Token;
    }

    static void OnCtrlC(Action stop) => Console.CancelKeyPress += (_, press) =>
    {
        press.Cancel = true;
        stop();
    };
}
