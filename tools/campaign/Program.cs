using System.CommandLine;
using System.Globalization;
using ZintaroTools.Campaign;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

var root = new RootCommand("Composes, tunes and shows the levels of Zintaro.")
{
    LibraryCommands.Show(),
    LibraryCommands.Outlines(),
    LibraryCommands.Check(),
    ComposeCommands.Compose(),
    ComposeCommands.Remake(),
    ComposeCommands.Rules(),
    ComposeCommands.Sheets(),
    TuneCommands.Play(),
    TuneCommands.Tune(),
    TuneCommands.Prove(),
    TuneCommands.WriteTables(),
};
try
{
    using var world = new LevelWorld();
    return root.Parse(args).Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false });
}
catch (Exception fault) when (fault is SourceException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
