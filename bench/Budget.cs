using System.Reflection;

namespace Zintaro.Bench;

/// <summary>The five budgets of the game, and what they are measured on.</summary>
static class Budget
{
    public const int MicrosecondsOfStep = 20, LevelsOfSecond = 14, TimesAnEmptyWindow = 2, DrawCalls = 12, FramesOfSecond = 60;
    public const int Megabytes = 300, Width = 720, Height = 1280;

    /// <summary>Memory rises and falls by about a page, with the moment at which the collector runs.</summary>
    public const int NoiseMegabytes = 16;

    public const int OrdinaryLevel = 58;

    /// <summary>The worst that <c>bench/run scan</c> has found: in draw calls, in the time of a level, and in that of a step.</summary>
    public static readonly IReadOnlyList<int> CrowdedLevels = [1273, 1246, 1508];

    public static string Content { get; } = Metadata("PackedContent");

    public static string NameOf(int level) => $"{(level == OrdinaryLevel ? "ordinary" : "crowded")} level {level}";

    /// <summary>A path that the project file has handed in.</summary>
    public static string Metadata(string key) =>
        typeof(Budget).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(entry => entry.Key == key).Value!;

    /// <summary>Prints a line of the table. A miss becomes the program's exit code.</summary>
    public static void Judge(string budget, string subject, bool holds, string figure)
    {
        Console.WriteLine($"{(holds ? "pass" : "FAIL")}  {budget,-7} {subject,-22} {figure}");
        if (!holds)
            Environment.ExitCode = 1;
    }
}
