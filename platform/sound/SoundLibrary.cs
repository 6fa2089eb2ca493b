using System.Globalization;
using System.Text;

namespace Zintaro.Platform;

/// <summary>The shipped sounds: an effect is read whole when it is first to be heard, music while it plays.</summary>
/// <remarks>The lengths are known at once. A world that nobody listens to never reads a sample.</remarks>
public sealed class SoundLibrary
{
    /// <summary>One sound a line: name, seconds, channels and, for effects, the place in <see cref="EffectsFile"/>.</summary>
    public const string IndexFile = "Sounds/sounds.txt";

    /// <summary>All effects one after another, each packed as music is.</summary>
    public const string EffectsFile = "Sounds/all.effects";

    readonly World _world = World.Current;
    readonly Dictionary<string, string[]> _index;

    public SoundLibrary() => _index = Encoding.UTF8.GetString(_world.Files.ReadContent(IndexFile) ?? [])
        .Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split(' ')).ToDictionary(words => words[0]);

    public IReadOnlyCollection<string> Names => _index.Keys;

    public static string MusicFile(string name) => $"Sounds/{name}.music";

    public SoundClip? Find(string name)
    {
        if (!_index.TryGetValue(name, out var words))
            return null;
        var (seconds, channels) = (float.Parse(words[1], CultureInfo.InvariantCulture), Whole(words[2]));
        return words is [_, _, _, var start, var length]
            ? new SoundClip(name, seconds) { Reader = () => ReadEffect(name, seconds, channels, Whole(start), Whole(length)) }
            : new SoundClip(name, seconds) { OpenMusic = () => OpenMusic(name, channels) };
    }

    /// <summary>Runs on another thread. A sound that can't be read stays silent and says so in the log.</summary>
    SoundSamples? ReadEffect(string name, float seconds, int channels, int start, int length)
    {
        try
        {
            var packed = _world.Files.ReadContent(EffectsFile, start, length) ?? throw new InvalidDataException($"{EffectsFile} is missing or too short.");
            using var reader = new WaveReader(new MemoryStream(packed), channels);
            var wave = new byte[(int)MathF.Round(seconds * Synth.Rate) * channels * sizeof(short)];
            reader.Read(wave);
            return new SoundSamples(wave, Synth.Rate, channels);
        }
        catch (Exception e)
        {
            _world.Threads.Post(() => _world.Log.Exception(e, name));
            return null;
        }
    }

    WaveReader? OpenMusic(string name, int channels)
    {
        try
        {
            return new WaveReader(File.OpenRead(_world.Files.ContentPath(MusicFile(name))), channels);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _world.Log.ErrorOnce($"{name}: {e.Message}");
            return null;
        }
    }

    static int Whole(string word) => int.Parse(word, CultureInfo.InvariantCulture);
}
