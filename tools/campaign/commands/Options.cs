using System.CommandLine;

namespace ZintaroTools.Campaign;

/// <summary>The options that several commands have.</summary>
static class Options
{
    public static Option<int> Seed { get; } = new("--seed") { Description = "Another seed gives other boards", DefaultValueFactory = _ => 1 };

    public static Option<string> Out { get; } = new("--out") { Description = "The folder for pictures", DefaultValueFactory = _ => Folders.Sheets };
}
