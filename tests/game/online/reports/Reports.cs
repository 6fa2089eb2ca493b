using System.Text.Json.Nodes;

namespace Zintaro.Tests;

/// <summary>Reads what the current world has written to its file of reports.</summary>
static class Reports
{
    public static string FilePath => Path.Combine(World.Current.Files.DataFolder, ReportLog.FileName);

    public static string[] Lines => File.Exists(FilePath) ? File.ReadAllLines(FilePath) : [];

    /// <summary>The cloud events, each as its name and parameters: <c>m4_exception id=7</c>. Texts stand in single quotes.</summary>
    public static List<string> Events => EventsOf(Lines);

    /// <inheritdoc cref="Events"/>
    public static List<string> EventsOf(IEnumerable<string> lines) =>
    [
        .. from line in lines.Select(Parse)
           where line["event"] is not null
           let parameters = line["parameters"]!.AsArray().Select(one => $" {one!["name"]}={one["value"]!.ToJsonString()}")
           select line["event"] + string.Concat(parameters).Replace('"', '\''),
    ];

    public static List<JsonNode> Records(string message) => [.. Lines.Select(Parse).Where(line => (string?)line["message"] == message)];

    /// <summary>The values of some fields, with a space between them.</summary>
    public static string Of(this JsonNode record, string fields) =>
        string.Join(' ', fields.Split(' ').Select(name => (string)record[name]!));

    public static JsonNode Parse(string json) => JsonNode.Parse(json)!;
}
