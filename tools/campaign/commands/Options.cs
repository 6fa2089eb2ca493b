using System.CommandLine;

namespace ZintaroTools.Campaign;

/// <summary>The options that several commands have.</summary>
static class Options
{
    public static Option<int> Seed { get; } = new("--seed")
    { Description = "Another seed gives other boards", DefaultValueFactory = _ => 1 };

    public static Option<string> Out { get; } = new("--out")
    { Description = "The folder for pictures", DefaultValueFactory = _ => Folders.Sheets };

    public static Option<string> Trial { get; } = new("--trial") { Description = "Work on a copy of the levels in this folder" };

    public static Option<int> Threads { get; } = Count("--threads", "So many plays run side by side", Environment.ProcessorCount);

    public static LevelStore StoreOf(ParseResult given) => given.GetValue(Trial) is { } folder ? LevelStore.Trial(folder) : LevelStore.Sources;

    /// <summary>A number from 1 on.</summary>
    public static Option<int> Count(string name, string description, int usual) => new(name)
    {
        Description = description,
        DefaultValueFactory = _ => usual,
        CustomParser = given =>
        {
            if (int.TryParse(given.Tokens[0].Value, out var number) && number >= 1)
                return number;
            given.AddError($"{name} takes a whole number from 1 on, not '{given.Tokens[0].Value}'.");
            return usual;
        },
    };

    /// <summary>Numbers, each alone or as 41-100.</summary>
    public static Argument<string[]> Ranges(string name, string description) => new(name) { Description = description };

    /// <summary>The numbers that were named, ascending; all up to the last if none were.</summary>
    public static IEnumerable<int> Numbers(ParseResult given, Argument<string[]> ranges, int last) =>
        (given.GetValue(ranges) ?? []).DefaultIfEmpty($"1-{last}").SelectMany(range =>
            range.Split('-') is { Length: <= 2 } ends && int.TryParse(ends[0], out var from) && int.TryParse(ends[^1], out var to)
            && from >= 1 && from <= to && to <= last
                ? Enumerable.Range(from, to - from + 1)
                : throw new SourceException($"\"{range}\" is no number or range within 1-{last}.")).Distinct().Order();
}
