using System.Collections.Concurrent;

namespace Zintaro.Content;

/// <summary>Brings a folder of packed files up to date with the sources.</summary>
public static class Packer
{
    public static IReadOnlyList<Fault> Pack(string sources, string packed, string? fonts = null)
    {
        var faults = new ConcurrentBag<Fault>();
        using var folder = new PackedFolder(packed);
        var cache = Path.TrimEndingDirectorySeparator(packed) + ".cache";
        IEnumerable<Product> products =
        [
            .. PlainFiles(sources, "files", ""), .. Levels(sources),
            .. Tables(sources), .. TextSheet(sources), .. Fonts(fonts), .. Art(sources, cache), .. Sounds(sources),
        ];
        Parallel.ForEach(products, product =>
        {
            try
            {
                folder.Take(product);
            }
            catch (FaultException e)
            {
                foreach (var fault in e.Faults)
                    faults.Add(fault);
            }
        });
        folder.Finish();
        return [.. faults.OrderBy(fault => fault.File, StringComparer.Ordinal).ThenBy(fault => fault.Line)];
    }

    /// <summary>What lies in some folders ships as it is.</summary>
    static IEnumerable<Product> PlainFiles(string sources, string folder, string shippedFolder) => Find(sources, folder, "*").Select(path =>
    {
        var name = NameIn(Path.Combine(sources, folder), path);
        return new Product($"content/{folder}/{name}", Key.OfFile(path), () => [new PackedFile(shippedFolder + name, File.ReadAllBytes(path))]);
    });

    /// <summary>Levels ship as they are, and their list of properties also gives the table of their moves.</summary>
    static IEnumerable<Product> Levels(string sources) => PlainFiles(sources, "levels", "Levels/").Select(level =>
        level.Source != $"content/levels/{LevelMoves.List}" ? level : level with
        {
            Key = Key.Of(Key.OfMaker("tables"), level.Key),
            Make = () => [.. level.Make(), PackTable("GameData/LoopLevelMove.data", LevelMoves.Read(File.ReadAllText(Path.Combine(sources, "levels", LevelMoves.List))))],
        });

    static IEnumerable<Product> Tables(string sources)
    {
        var maker = Key.OfMaker("tables");
        return Find(sources, "tables", "*.csv").Select(path =>
        {
            var name = NameIn(Path.Combine(sources, "tables"), path);
            var source = "content/tables/" + name;
            return new Product(source, Key.Of(maker, Key.OfFile(path)), () =>
                [PackTable(Path.ChangeExtension(name, ".data"), TableCompiler.Read(File.ReadAllText(path), source))]);
        });
    }

    static IEnumerable<Product> TextSheet(string sources)
    {
        const string source = "content/texts.csv";
        return Find(sources, "", "texts.csv").Select(path => new Product(source, Key.Of(Key.OfMaker("tables"), Key.OfFile(path)), () =>
            Texts.Read(File.ReadAllText(path), source).Select(language => PackTable($"GameData/{language.Key}.data", language.Value))));
    }

    static IEnumerable<Product> Fonts(string? package) => package is null
        ? []
        : [new Product(Path.GetFileNameWithoutExtension(package), Key.Of(Key.OfMaker("fonts"), Key.OfFile(package)), () => FontPackage.Read(package))];

    static IEnumerable<Product> Art(string sources, string cache) =>
        Directory.Exists(Path.Combine(sources, "art")) ? [ArtPacker.Product(Path.Combine(sources, "art"), new Cache(Path.Combine(cache, "art")))] : [];

    static IEnumerable<Product> Sounds(string sources) =>
        Directory.Exists(Path.Combine(sources, "sound")) ? [SoundPacker.Product(Path.Combine(sources, "sound"))] : [];

    static PackedFile PackTable(string name, Table table) =>
        new(name, table.ToBytes(), ContentSources.Runs([.. table.Rows.Select(row => row.Line)]));

    static IEnumerable<string> Find(string sources, string folder, string pattern)
    {
        var path = Path.Combine(sources, folder);
        var depth = folder.Length > 0 ? SearchOption.AllDirectories : SearchOption.TopDirectoryOnly;
        return Directory.Exists(path) ? Directory.EnumerateFiles(path, pattern, depth) : [];
    }

    static string NameIn(string folder, string path) => Path.GetRelativePath(folder, path).Replace('\\', '/');
}
