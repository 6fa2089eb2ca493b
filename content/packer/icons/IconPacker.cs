using System.Text;
using SkiaSharp;

namespace Zintaro.Content;

/// <summary>Makes the editor's list of tabs and its tree of icons from the catalogue and the art. No two icons may be the same.</summary>
static class IconPacker
{
    const string TabFile = "Tool/secondfolder.txt", Gray = "_gray";

    static readonly string Maker = Key.Of(Key.OfMaker("icons"), ArtPacker.Maker);

    public static Product Product(string sources, string fonts, Cache cache)
    {
        var (art, palette) = (Path.Combine(sources, "art"), Path.Combine(sources, "palette"));
        var key = Key.Of(Maker, Key.OfFolder(art), Key.OfFolder(palette), Key.OfFile(Path.Combine(sources, IconList.Catalogue)));
        return new Product("content/palette", key, () => Pack(new IconList(sources), art, fonts, cache));
    }

    static List<PackedFile> Pack(IconList list, string art, string fonts, Cache cache)
    {
        var drawings = ArtList.Drawings(art);
        var pictures = ArtList.Read(art, drawings.Keys).ToDictionary(picture => picture.Name);
        using var typeface = SKTypeface.FromStream(new MemoryStream(FontPackage.Read(fonts).Bytes));
        var files = list.Icons.Select(icon => new PackedFile(icon.File, Paint(icon))).ToList();
        cache.Sweep();

        if (files.GroupBy(file => Key.Of(file.Bytes)).FirstOrDefault(same => same.Count() > 1) is { } twins)
            throw Fault($"{string.Join(" and ", twins.Select(file => file.Name))} look alike; turn one, or give it a badge");
        return [new PackedFile(TabFile, Encoding.UTF8.GetBytes(string.Concat(list.Tabs.Select(tab => $"{tab.Key}\t{tab.Value}\n")))), .. files];

        byte[] Paint(Icon icon)
        {
            var settings = icon.Pictures.Append(icon.Sign).OfType<string>().Select(Source).Select(it => it.Picture.Settings + it.Svg);
            var key = Key.Of([Maker, icon.Badge, icon.Sign, $"{icon.Turn}", icon.Tone, .. settings]);
            return cache.Get(key, () => IconPainter.Paint(icon, Source, typeface));
        }

        (Picture Picture, string Svg) Source(string name) => (Find(name), File.ReadAllText(drawings[Find(name).Drawing]));

        Picture Find(string name) => pictures.GetValueOrDefault(name)
            ?? (name.EndsWith(Gray) ? Find(name[..^Gray.Length]) with { Gray = true } : throw Fault($"there is no picture '{name}'"));
    }

    static FaultException Fault(string sentence) => new($"content/{IconList.IconSheet}", 0, sentence);
}
