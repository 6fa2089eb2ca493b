using System.Diagnostics;
using System.Reflection;
using Zintaro.Bench;

const int Runs = 9;

if (args is ["--empty"])
{
    using var window = new EmptyWindow();
    window.Run();
    return;
}

var game = Assembly.GetExecutingAssembly().GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "Zintaro").Value!;
var (own, empty) = (new double[Runs], new double[Runs]);
var said = "";
// By turns, so that whatever else the machine does slows both.
for (var i = 0; i < Runs; i++)
{
    (empty[i], _) = TimeToFirstFrame(Environment.ProcessPath!, "--empty");
    (own[i], said) = TimeToFirstFrame(game, "--first-frame");
}

Array.Sort(own);
Array.Sort(empty);
Console.WriteLine($"The game's first frame after {own[Runs / 2]:0} ms, an empty window's after {empty[Runs / 2]:0} ms: {own[Runs / 2] / empty[Runs / 2]:0.00} times as long.");
Console.WriteLine($"The game says: {said}");

static (double Milliseconds, string Said) TimeToFirstFrame(string program, string argument)
{
    var start = Stopwatch.GetTimestamp();
    using var running = Process.Start(new ProcessStartInfo(program, argument) { RedirectStandardOutput = true })!;
    var said = running.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"{program} showed no frame.");
    var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    running.WaitForExit();
    return (time, said);
}
