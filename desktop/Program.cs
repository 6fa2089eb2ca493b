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

using var world = new World(new WorldOptions { Seed = Environment.TickCount });
using var window = new WorldWindow(world);
window.Run();
return 0;
