using System.Globalization;
using System.IO.Enumeration;

namespace Zintaro.Content;

/// <summary>Reads the lists that say what becomes of each drawing: one in every folder of drawings.</summary>
static class ArtList
{
    const string FileName = "art.txt";

    /// <summary>All pictures that the lists below <paramref name="art"/> ask for from <paramref name="drawings"/>, which are named folder/name.</summary>
    public static IReadOnlyList<Picture> Read(string art, IEnumerable<string> drawings)
    {
        var pictures = drawings.Order(StringComparer.Ordinal).GroupBy(path => path[..(path.LastIndexOf('/') + 1)])
            .SelectMany(folder => ReadFolder(art, folder.Key, folder)).ToList();
        List<Fault> faults =
        [
            .. pictures.Where(picture => picture.Page == "").DistinctBy(picture => picture.Drawing)
                .Select(picture => new Fault(picture.File, 0, $"the drawing has no page; give it one in the {FileName} of its folder")),
            .. pictures.GroupBy(picture => picture.Name).Where(twins => twins.Count() > 1)
                .Select(twins => new Fault(twins.Last().File, 0, $"there is a picture '{twins.Key}' already, made from {twins.First().File}")),
        ];
        return faults.Count == 0 ? pictures : throw new FaultException(faults);
    }

    /// <summary>The files of all drawings, by their folder and name: "jewels/jewel_red".</summary>
    public static Dictionary<string, string> Drawings(string art) => Directory.EnumerateFiles(art, "*.svg", SearchOption.AllDirectories)
        .ToDictionary(path => Path.ChangeExtension(Path.GetRelativePath(art, path), null).Replace('\\', '/'));

    static IEnumerable<Picture> ReadFolder(string art, string folder, IEnumerable<string> drawings)
    {
        var pictures = drawings.Select(path => new Picture(path[folder.Length..], path)).ToList();
        var list = Path.Combine(art, folder, FileName);
        foreach (var (index, line) in (File.Exists(list) ? File.ReadAllLines(list) : []).Index())
        {
            var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || words[0][0] == '#')
                continue;
            try
            {
                Apply(pictures, words);
            }
            catch (FormatException e)
            {
                throw new FaultException($"content/art/{folder}{FileName}", index + 1, e.Message);
            }
        }

        return pictures.SelectMany(Variants);
    }

    static void Apply(List<Picture> pictures, string[] words)
    {
        if (words is [var name, "like", var other, .. var changes])
        {
            var models = pictures.FindAll(picture => FileSystemName.MatchesSimpleExpression(other, picture.Name, ignoreCase: false));
            if (models.Count == 0)
                throw new FormatException($"there is no picture '{other}'");
            // The star of the new name stands for the same as that at the end of the other.
            pictures.AddRange(models.Select(model => changes.Aggregate(model with { Name = name.Replace("*", model.Name[(other.Length - 1)..]), IsPacked = true }, Set)));
            return;
        }

        var found = false;
        for (var i = 0; i < pictures.Count; i++)
        {
            if (!FileSystemName.MatchesSimpleExpression(words[0], pictures[i].Name, ignoreCase: false))
                continue;
            pictures[i] = words.Skip(1).Aggregate(pictures[i], Set);
            found = true;
        }

        if (!found)
            throw new FormatException($"there is no picture '{words[0]}'");
    }

    static Picture Set(Picture picture, string setting) => setting.Split('=') switch
    {
        ["page", var name] => picture with { Page = name },
        ["packed", var answer] => picture with { IsPacked = answer == "yes" },
        ["scale", var number] => picture with { Scale = Numbers(number, 1)[0] },
        ["border", var sides] => picture with { Border = Numbers(sides, 4) },
        ["pivot", var point] => picture with { Pivot = Numbers(point, 2) },
        ["colours", var answer] => picture with { Colours = Tints(answer) },
        ["gray", var answer] => picture with { Gray = answer == "yes" },
        ["soft", var answer] => picture with { Soft = answer == "yes" },
        ["only", var groups] => picture with { Only = groups.Split(',') },
        ["without", var groups] => picture with { Without = groups.Split(',') },
        _ => throw new FormatException($"there is no setting '{setting}'"),
    };

    static Tint[] Tints(string answer) => answer switch
    {
        "yes" => Tint.All,
        "no" => [],
        _ => [.. answer.Split(',').Select(name => Array.Find(Tint.All, tint => tint.Name == name) ?? throw new FormatException($"there is no colour '{name}'"))],
    };

    static float[] Numbers(string text, int count)
    {
        var parts = text.Split(',');
        var numbers = new float[count];
        for (var i = 0; i < count; i++)
        {
            if (parts.Length != count || !float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                throw new FormatException(count == 1 ? $"'{text}' is no number" : $"'{text}' should be {count} numbers with commas between them");
        }

        return numbers;
    }

    static IEnumerable<Picture> Variants(Picture picture)
    {
        var plain = picture with { Gray = false };
        yield return plain;
        if (picture.Gray)
            yield return picture with { Name = picture.Name + "_gray" };
        foreach (var tint in picture.Colours)
            yield return plain with { Name = $"{picture.Name}_{tint.Name}", Tint = tint };
    }
}
