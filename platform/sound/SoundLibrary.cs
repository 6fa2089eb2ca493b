using System.Globalization;
using System.Text;

namespace Zintaro.Platform;

/// <summary>The shipped sounds: effects as samples, music as recipes, which the synthesiser plays when it is first to be heard.</summary>
/// <remarks>The lengths are known at once. A world that nobody listens to never reads a sample.</remarks>
public sealed class SoundLibrary
{
    /// <summary>One sound a line: name, seconds and, for effects, channels and the place in <see cref="EffectsFile"/>.</summary>
    public const string IndexFile = "Sounds/sounds.txt";

    /// <summary>The samples of all effects, one after another.</summary>
    public const string EffectsFile = "Sounds/effects.wave";

    public const string RecipesFile = "Sounds/recipes.sound";

    readonly World _world = World.Current;
    readonly Dictionary<string, string[]> _index;
    readonly Lazy<Synth> _synth;

    public SoundLibrary()
    {
        var files = _world.Files;
        _index = Text(IndexFile).Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split(' ')).ToDictionary(words => words[0]);
        _synth = new Lazy<Synth>(() =>
        {
            var book = new RecipeBook();
            book.Read(RecipesFile, Text(RecipesFile));
            return new Synth(book);
        });

        string Text(string file) => Encoding.UTF8.GetString(files.ReadContent(file) ?? []);
    }

    public IReadOnlyCollection<string> Names => _index.Keys;

    public SoundClip? Find(string name)
    {
        if (!_index.TryGetValue(name, out var words))
            return null;
        return new SoundClip(name, float.Parse(words[1], CultureInfo.InvariantCulture)) { Reader = () => Read(words) };
    }

    /// <summary>Runs on another thread. A sound that can't be read stays silent and says so in the log.</summary>
    SoundSamples? Read(string[] words)
    {
        try
        {
            if (words is not [_, _, var channels, var start, var length])
                return PlayRecipe(words[0]);
            var wave = _world.Files.ReadContent(EffectsFile, Whole(start), Whole(length)) ?? throw new InvalidDataException($"{EffectsFile} is missing or too short.");
            return new SoundSamples(wave, Synth.Rate, Whole(channels));
        }
        catch (Exception e)
        {
            _world.Threads.Post(() => _world.Log.Exception(e, words[0]));
            return null;
        }
    }

    /// <summary>Mixing leaves several times the size of the music behind. Memory that large would wait for minutes to be given back.</summary>
    SoundSamples PlayRecipe(string name)
    {
        var music = _synth.Value.Render(name);
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        return music;
    }

    static int Whole(string word) => int.Parse(word, CultureInfo.InvariantCulture);
}
