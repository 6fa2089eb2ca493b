using System.Collections.Concurrent;
using SkiaSharp;

namespace Zintaro.Platform;

/// <summary>The fonts of the player's system, which have the letters that the game's own font lacks.</summary>
static class SystemTypefaces
{
    static readonly string[] Folders =
    [
        "/usr/share/fonts", "/usr/local/share/fonts",
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".fonts"),
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "fonts"),
    ];

    [ProcessWide("Remembers what was found in font files, which never change.")]
    static readonly ConcurrentDictionary<(int, string), FontTypeface?> Found = new();

    [ProcessWide("The system's answers by name, so that all characters of a font share one typeface.")]
    static readonly ConcurrentDictionary<string, FontTypeface> ByName = new();

    [ProcessWide("Font files are opened one by one, until a character is found, and stay open.")]
    static readonly List<List<FontTypeface>> Opened = [];

    static readonly Lazy<string[]> Files = new(ListFiles);

    public static FontTypeface? Find(int character, string language) =>
        Found.GetOrAdd((character, language), static key => AskSystem(key.Item1, key.Item2) ?? SearchFiles(key.Item1, Region(key.Item2)));

    static FontTypeface? AskSystem(int character, string language)
    {
        var match = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, language.Length > 0 ? [language] : null, character);
        return match is null ? null : ByName.GetOrAdd(match.FamilyName, static (_, letters) => new FontTypeface(letters), match);
    }

    /// <summary>Where the system can't be asked, as on a Linux without its font service, its files are looked through.</summary>
    static FontTypeface? SearchFiles(int character, string region)
    {
        lock (Opened)
        {
            for (var i = 0; i < Files.Value.Length; i++)
            {
                if (i == Opened.Count)
                    Opened.Add(Open(Files.Value[i]));
                var having = Opened[i].FindAll(face => face.Has(character));
                if (having.Count > 0)
                    return having.Find(face => face.Name.EndsWith(region, StringComparison.Ordinal)) ?? having[0];
            }
        }

        return null;
    }

    /// <summary>All typefaces of a file; a collection holds several.</summary>
    static List<FontTypeface> Open(string path)
    {
        var all = new List<FontTypeface>();
        while (SKTypeface.FromFile(path, all.Count) is { } letters)
        {
            all.Add(new FontTypeface(letters));
            if (!path.EndsWith(".ttc", StringComparison.OrdinalIgnoreCase))
                break;
        }

        return all;
    }

    static string[] ListFiles() =>
    [
        .. Folders.Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*.?t?", new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true }))
            .Where(path => Path.GetExtension(path).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc")
            .OrderBy(Strangeness).ThenBy(path => path, StringComparer.Ordinal),
    ];

    /// <summary>Small for bold letters without serifs and with many characters, which go best with the game's own.</summary>
    static int Strangeness(string path)
    {
        var name = Path.GetFileName(path);
        return (Holds("CJK") ? 0 : 8) + (Holds("Sans") ? 0 : 4) + (Holds("Bold") ? 0 : 2) + (Holds("Mono") || Holds("Italic") || Holds("Oblique") ? 1 : 0);

        bool Holds(string part) => name.Contains(part, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>How the families of a collection name the form that their Chinese characters have.</summary>
    static string Region(string language) => language switch
    {
        "ja" => "JP",
        "ko" => "KR",
        "zh-Hant" => "TC",
        _ => "SC",
    };
}
