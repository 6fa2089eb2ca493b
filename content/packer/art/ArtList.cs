using System.Globalization;
using System.IO.Enumeration;

namespace Zintaro.Content;

/// <summary>Reads the list that says what becomes of each drawing.</summary>
static class ArtList
{
    public const string FileName = "art.txt";

    /// <summary>All pictures that <paramref name="list"/> asks for from <paramref name="drawings"/>, which are named folder/name.</summary>
    public static IReadOnlyList<Picture> Read(string list, string fileName, IEnumerable<string> drawings)
    {
        var pictures = drawings.Order(StringComparer.Ordinal).Select(path => new Picture(path, path)).ToList();
        foreach (var (index, line) in list.Split('\n').Index())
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
                throw new FaultException(fileName, index + 1, e.Message);
            }
        }

        var variants = pictures.SelectMany(Variants).Select(picture => picture with { Name = picture.Name[(picture.Name.IndexOf('/') + 1)..] }).ToList();
        return variants.CountBy(picture => picture.Name).FirstOrDefault(name => name.Value > 1) is { Key: { } twice }
            ? throw new FaultException(fileName, 0, $"there are two pictures '{twice}'")
            : variants;
    }

    static void Apply(List<Picture> pictures, string[] words)
    {
        if (words is [var name, "like", var other, .. var changes])
        {
            var model = pictures.Find(picture => picture.Name == other) ?? throw new FormatException($"there is no picture '{other}'");
            pictures.Add(changes.Aggregate(model with { Name = name }, Set));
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
        ["scale", var number] => picture with { Scale = Numbers(number, 1)[0] },
        ["border", var sides] => picture with { Border = Numbers(sides, 4) },
        ["pivot", var point] => picture with { Pivot = Numbers(point, 2) },
        ["colours", var answer] => picture with { Colours = answer == "yes" },
        ["gray", var answer] => picture with { Gray = answer == "yes" },
        ["only", var groups] => picture with { Only = groups.Split(',') },
        ["without", var groups] => picture with { Without = groups.Split(',') },
        _ => throw new FormatException($"there is no setting '{setting}'"),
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
        foreach (var tint in picture.Colours ? Tint.All : [])
            yield return plain with { Name = $"{picture.Name}_{tint.Name}", Tint = tint };
    }
}
