using System.Reflection;

namespace ZintaroTools.Campaign;

/// <summary>Where the sources lie. They are read in place, so a changed library or level needs no build.</summary>
public static class Folders
{
    public static readonly string PackedContent = Metadata("PackedContent");
    public static readonly string Levels = Path.Combine(Metadata("Sources"), "content", "levels");
    public static readonly string Tables = Path.Combine(Metadata("Sources"), "content", "tables", "GameData");
    public static readonly string Campaign = Path.Combine(Metadata("Sources"), "tools", "campaign");
    public static readonly string Library = Path.Combine(Campaign, "library");

    /// <summary>For pictures that are only looked at.</summary>
    public static readonly string Sheets = Path.Combine(Metadata("Sources"), "artifacts", "sheets");

    static string Metadata(string key) =>
        typeof(Folders).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(entry => entry.Key == key).Value!;
}
