using System.Globalization;
using Zintaro.Platform;
using Zintaro.Window;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

using var world = new World(new WorldOptions { Seed = Environment.TickCount });
using var window = new WorldWindow(world);
window.Run();
return 0;
