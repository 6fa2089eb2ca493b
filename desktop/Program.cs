using System.Diagnostics;
using System.Globalization;
using Zintaro.Platform;
using Zintaro.Window;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

if (args is ["--check"])
{
    var faults = ContentCheck.Run();
    foreach (var fault in faults)
        Console.Error.WriteLine(fault);
    return faults.Count == 0 ? 0 : 1;
}

// Without it the first window of the game would hold up the picture for several frames. It takes place while the program's own opens.
_ = Task.Run(Rehearsal.Run);

using var world = new World(new WorldOptions { Seed = Environment.TickCount, DataFolder = Files.PlayersFolder });
world.Log.Written += line =>
{
    if (line.Level != LogLevel.Log)
        Console.Error.WriteLine($"{line.Level}: {line.Text}");
};
using var window = new WorldWindow(world);

// One picture of each page that the first level shows: all are read while the tables are, and while the window opens.
var pictures = world.Get<Pictures>();
foreach (var name in (ReadOnlySpan<string>)["background_play", "board_edge", "band"])
    pictures.Find(name);
window.Icon = pictures.Find("icon")?.Texture;
GameScenes.Begin(world);

// For whoever measures: says how long the start took, and how much memory the program holds.
if (args is ["--first-frame"])
    window.Shown += () =>
    {
        using var self = Process.GetCurrentProcess();
        Console.WriteLine($"first frame of {window.Picture.Width} x {window.Picture.Height} after {(DateTime.Now - self.StartTime).TotalMilliseconds:0} ms, {self.WorkingSet64 >> 20} MB, processor ms: {self.TotalProcessorTime.TotalMilliseconds:0}");
        window.Exit();
    };

window.Run();
return 0;
