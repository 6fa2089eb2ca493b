using System.Globalization;
using System.Text;

namespace Zintaro.Platform;

/// <summary>The list of all pictures, one a line: name, page and its size, then the numbers of the sprite in the order of its properties.</summary>
public static class PictureIndex
{
    public static string Write(IEnumerable<Sprite> sprites)
    {
        var text = new StringBuilder();
        foreach (var sprite in sprites.OrderBy(sprite => sprite.Name, StringComparer.Ordinal))
        {
            var (page, source, border, trim) = (sprite.Texture, sprite.Source, sprite.Border, sprite.Trim);
            text.Append(CultureInfo.InvariantCulture, $"{sprite.Name} {page.Name} {page.Width} {page.Height}");
            foreach (var number in (ReadOnlySpan<float>)
                [
                    source.X, source.Y, source.Width, source.Height, sprite.Size.X, sprite.Size.Y, sprite.Pivot.X, sprite.Pivot.Y,
                    border.X, border.Y, border.Z, border.W, trim.X, trim.Y, trim.Z, trim.W,
                ])
                text.Append(CultureInfo.InvariantCulture, $" {number}");
            text.Append('\n');
        }

        return text.ToString();
    }

    /// <summary>Reads the list; <paramref name="page"/> gives the page of a name, a width and a height.</summary>
    public static Dictionary<string, Sprite> Read(string text, Func<string, int, int, Texture> page) =>
        Lines(Encoding.UTF8.GetBytes(text)).ToDictionary(line => line.Key, line => ReadLine(line.Value, page));

    /// <summary>The lines by the names of their pictures. They stay bytes of the file, for most are never read.</summary>
    internal static Dictionary<string, ReadOnlyMemory<byte>> Lines(ReadOnlyMemory<byte> file)
    {
        var lines = new Dictionary<string, ReadOnlyMemory<byte>>(file.Span.Count((byte)'\n'));
        foreach (var range in file.Span.Split((byte)'\n'))
            if (file[range] is { IsEmpty: false } line)
                lines.Add(Encoding.UTF8.GetString(line.Span[..line.Span.IndexOf((byte)' ')]), line);
        return lines;
    }

    internal static Sprite ReadLine(ReadOnlyMemory<byte> line, Func<string, int, int, Texture> page)
    {
        var words = Encoding.UTF8.GetString(line.Span).Split(' ');
        var n = Array.ConvertAll(words[2..], word => float.Parse(word, CultureInfo.InvariantCulture));
        return new Sprite(words[0], page(words[1], (int)n[0], (int)n[1]))
        {
            Source = (n[2], n[3], n[4], n[5]),
            Size = new Vector2(n[6], n[7]),
            Pivot = new Vector2(n[8], n[9]),
            Border = new Vector4(n[10], n[11], n[12], n[13]),
            Trim = new Vector4(n[14], n[15], n[16], n[17]),
        };
    }
}
