using System.Globalization;
using System.Text;

namespace Zintaro.Content;

/// <summary>Plays all recipes and packs their samples: the effects into one file, each piece of music into its own.</summary>
static class SoundPacker
{
    /// <summary>Longer loops are music.</summary>
    const float LongestEffect = 10;

    /// <summary>The kinds and instruments that all others are made from.</summary>
    const string Shared = "instruments.sound";

    public static Product Product(string folder) =>
        new("content/sound", Key.Of(Key.OfMaker("sound"), Key.OfFolder(folder)), () => Pack(folder));

    static IEnumerable<PackedFile> Pack(string folder)
    {
        var book = new RecipeBook();
        foreach (var path in Directory.EnumerateFiles(folder, "*.sound").OrderBy(path => Path.GetFileName(path) != Shared).ThenBy(Path.GetFileName, StringComparer.Ordinal))
            book.Read("content/sound/" + Path.GetFileName(path), File.ReadAllText(path));

        var synth = new Synth(book);
        var names = book.Names.Order(StringComparer.Ordinal).ToArray();
        var samples = new SoundSamples[names.Length];
        try
        {
            Parallel.For(0, names.Length, i => samples[i] = synth.Render(names[i]));
        }
        catch (AggregateException e) when (e.InnerExceptions.All(inner => inner is FaultException))
        {
            throw new FaultException([.. e.InnerExceptions.SelectMany(inner => ((FaultException)inner).Faults)]);
        }

        var index = new StringBuilder();
        using var effects = new MemoryStream();
        List<PackedFile> music = [];
        foreach (var (name, wave) in names.Zip(samples))
        {
            index.Append(CultureInfo.InvariantCulture, $"{name} {wave.Length} {wave.Channels}");
            var packed = WaveReader.Pack(wave);
            if (synth.Loops(name) && wave.Length > LongestEffect)
            {
                music.Add(new PackedFile(SoundLibrary.MusicFile(name), packed));
            }
            else
            {
                index.Append(CultureInfo.InvariantCulture, $" {effects.Length} {packed.Length}");
                effects.Write(packed);
            }

            index.Append('\n');
        }

        return
        [
            new PackedFile(SoundLibrary.IndexFile, Encoding.UTF8.GetBytes(index.ToString())),
            new PackedFile(SoundLibrary.EffectsFile, effects.ToArray()),
            .. music,
        ];
    }
}
