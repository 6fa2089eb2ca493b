using System.Globalization;
using System.Text;

namespace Zintaro.Content;

/// <summary>Plays all effects and packs their samples. Music stays a recipe: a loop takes 14 MB as samples and a moment to play.</summary>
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
        var recipes = new StringBuilder();
        foreach (var path in Directory.EnumerateFiles(folder, "*.sound").OrderBy(path => Path.GetFileName(path) != Shared).ThenBy(Path.GetFileName, StringComparer.Ordinal))
        {
            var text = File.ReadAllText(path);
            book.Read("content/sound/" + Path.GetFileName(path), text);
            recipes.AppendLine(text);
        }

        var synth = new Synth(book);
        var names = book.Names.Order(StringComparer.Ordinal).ToArray();
        var samples = new SoundSamples?[names.Length];
        try
        {
            Parallel.For(0, names.Length, i => samples[i] = IsMusic(synth, names[i]) ? null : synth.Render(names[i]));
        }
        catch (AggregateException e) when (e.InnerExceptions.All(inner => inner is FaultException))
        {
            throw new FaultException([.. e.InnerExceptions.SelectMany(inner => ((FaultException)inner).Faults)]);
        }

        var index = new StringBuilder();
        using var effects = new MemoryStream();
        foreach (var (name, wave) in names.Zip(samples))
        {
            index.Append(CultureInfo.InvariantCulture, $"{name} {wave?.Length ?? synth.LoopLength(name)}");
            if (wave is not null)
                index.Append(CultureInfo.InvariantCulture, $" {wave.Channels} {effects.Length} {wave.Bytes.Length}");
            index.Append('\n');
            effects.Write(wave?.Bytes);
        }

        return
        [
            new PackedFile(SoundLibrary.IndexFile, Encoding.UTF8.GetBytes(index.ToString())),
            new PackedFile(SoundLibrary.EffectsFile, effects.ToArray()),
            new PackedFile(SoundLibrary.RecipesFile, Encoding.UTF8.GetBytes(recipes.ToString())),
        ];
    }

    static bool IsMusic(Synth synth, string name) => synth.Loops(name) && synth.LoopLength(name) > LongestEffect;
}
