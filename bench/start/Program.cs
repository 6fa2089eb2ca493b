using System.Diagnostics;
using System.Reflection;
using Zintaro.Bench;

// dotnet run --project bench/start
// The game may take twice the time of an empty window. On a busy machine the work tells more: it is the time of all processors together.
// With --play it only counts the frames of the game in play: 60 a second, also without a graphics card.
// With --level it only takes the time from the first frame to the first picture of a level: under 2 s.
// With --level --silent-server the same, while calls and reports go to a server that never answers.
// With --pages it shows and leaves every atlas page fifty times: memory must not grow.
// With --chapters it goes through all chapters of the map: memory must not grow either.
// With --rounds it opens every window of the map and wins a level, ten times: no more memory in the last round than in the second.
// Memory has to stay under 300 MB. Without a graphics card its share, some 100 MB of pictures and drawing code, counts too.
const int Runs = 9;
const int SecondsOfPlay = 20;

if (args is ["--empty"])
{
    using var window = new EmptyWindow();
    window.Run();
    return;
}

if (args is ["--play"])
{
    PlayWindow.Run();
    return;
}

if (args is ["--level"] or ["--level", "--silent-server"])
{
    Environment.ExitCode = FirstLevelWindow.Run(silentServer: args.Length > 1) ? 0 : 1;
    return;
}

if (args is ["--pages"])
{
    Environment.ExitCode = PagesWindow.Run() ? 0 : 1;
    return;
}

if (args is ["--chapters"])
{
    Environment.ExitCode = ChaptersWindow.Run() ? 0 : 1;
    return;
}

if (args is ["--rounds"])
{
    Environment.ExitCode = RoundsWindow.Run() ? 0 : 1;
    return;
}

var game = Assembly.GetExecutingAssembly().GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "Zintaro").Value!;
var (own, empty) = (new Start[Runs], new Start[Runs]);
// By turns, so that whatever else the machine does slows both.
for (var i = 0; i < Runs; i++)
{
    empty[i] = Measure(Environment.ProcessPath!, "--empty");
    own[i] = Measure(game, "--first-frame");
}

Compare("time", start => start.Time);
Compare("work", start => start.Work);
Console.WriteLine($"The game says: {own[^1].Said}");
Console.WriteLine($"After {SecondsOfPlay} s it holds {MemoryInPlay()} MB.");
PlayWindow.Run();

void Compare(string what, Func<Start, double> value)
{
    var (ours, least) = (own.Select(value).Order().ElementAt(Runs / 2), empty.Select(value).Order().ElementAt(Runs / 2));
    Console.WriteLine($"Until the first frame, {what}: {ours:0} ms, an empty window {least:0} ms: {ours / least:0.00} times as much.");
}

static Start Measure(string program, string argument)
{
    var start = Stopwatch.GetTimestamp();
    using var running = Process.Start(new ProcessStartInfo(program, argument) { RedirectStandardOutput = true })!;
    var said = running.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"{program} showed no frame.");
    var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    running.WaitForExit();
    return new Start(time, double.Parse(said[(said.LastIndexOf(' ') + 1)..]), said);
}

long MemoryInPlay()
{
    var folder = Directory.CreateTempSubdirectory("zintaro-").FullName;
    // On Linux this is where the game stores: it begins as for a new player.
    using var running = Process.Start(new ProcessStartInfo(game) { Environment = { ["XDG_DATA_HOME"] = folder } })!;
    Thread.Sleep(TimeSpan.FromSeconds(SecondsOfPlay));
    running.Refresh();
    var memory = running.WorkingSet64 >> 20;
    running.Kill();
    running.WaitForExit();
    Directory.Delete(folder, recursive: true);
    return memory;
}

sealed record Start(double Time, double Work, string Said);
