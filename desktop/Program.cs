using System.Globalization;
using Zintaro.Desktop;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
Terminal.Join();

// A player's start has no arguments, and does not wait for the parser to load.
return (int)(args.Length == 0 ? new GameRun().Run() : CommandLine.Run(args));
