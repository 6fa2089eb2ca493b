using System.Runtime.InteropServices;

namespace Zintaro.Tests;

/// <summary>Measures the shipped sounds, and holds them against the table of the sound sheet.</summary>
public class LoudnessTests
{
    /// <summary>The table's figures are whole decibels.</summary>
    const double Rounding = 0.5;

    static readonly Dictionary<string, (double Least, double Most, double Peak)> Kinds = new()
    {
        ["ui"] = (-27, -25, -12),
        ["land"] = (-26, -26, -16),
        ["move"] = (-22, -19, -7),
        ["hit"] = (-19, -17, -5),
        ["flight"] = (-20, -17, -8),
        ["break"] = (-17, -14, -5),
        ["reward"] = (-19, -15, -6),
        ["special"] = (-18, -16, -7),
        ["combo"] = (-15, -13, -7),
        ["praise"] = (-17, -14, -5),
        ["blast"] = (-18, -13, -6.5),
        ["fanfare"] = (-18, -13, -6),
        ["music"] = (-22, -19, -8),
    };

    [Fact]
    public void Every_sound_is_as_loud_as_its_kind()
    {
        using var test = new TestWorld();
        var (library, origins, faults) = (test.World.Get<SoundLibrary>(), Origins(), new List<string>());
        Assert.Equal(origins.Keys.Order(), library.Names.Order());
        foreach (var name in library.Names)
        {
            var kind = name;
            while (origins.TryGetValue(kind, out var origin))
                kind = origin;
            var (wanted, samples) = (Kinds[kind], Samples(library.Find(name)!));
            var (loudness, peak) = (Loudness(samples), Peak(samples));
            if (loudness < wanted.Least - Rounding || loudness > wanted.Most + Rounding || peak > wanted.Peak + Rounding)
                faults.Add($"{name} has {loudness:0.0} dB and a peak of {peak:0.0}; {kind} has {wanted}");
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>A full sine has -3.01 dB, and at 997 Hz the filters add 0.69.</summary>
    [Fact]
    public void The_meter_reads_true()
    {
        short[] sine = [.. Enumerable.Range(0, Synth.Rate).Select(t => (short)(short.MaxValue * Math.Sin(Math.Tau * 997 * t / Synth.Rate)))];
        Assert.Equal(-2.32, Loudness(new SoundSamples(MemoryMarshal.AsBytes(sine.AsSpan()).ToArray(), Synth.Rate, 1)), 0.1);
    }

    /// <summary>The kind, or the other sound, that each recipe starts from.</summary>
    static Dictionary<string, string> Origins() => Directory.GetFiles(Path.Combine(BuildTests.Known("Root"), "content", "sound"), "*.sound")
        .SelectMany(File.ReadLines).Where(line => line.StartsWith("sound "))
        .Select(line => line.Replace(" like ", " ").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        .ToDictionary(words => words[1], words => words[2]);

    static SoundSamples Samples(SoundClip clip)
    {
        if (clip.Reader is { } read)
            return read()!;
        using var music = clip.OpenMusic!()!;
        var whole = new SoundSamples(new byte[(int)(clip.Length * Synth.Rate) * music.Channels * sizeof(short)], Synth.Rate, music.Channels);
        music.Read(whole.Bytes);
        return whole;
    }

    static double Peak(SoundSamples samples)
    {
        var peak = 0;
        foreach (int sample in MemoryMarshal.Cast<byte, short>(samples.Bytes))
            peak = Math.Max(peak, Math.Abs(sample));
        return 20 * Math.Log10((double)peak / short.MaxValue);
    }

    static double Loudness(SoundSamples samples)
    {
        var wave = MemoryMarshal.Cast<byte, short>(samples.Bytes);
        var sides = new float[samples.Channels][];
        for (var side = 0; side < sides.Length; side++)
        {
            sides[side] = new float[wave.Length / sides.Length];
            for (var t = 0; t < sides[side].Length; t++)
                sides[side][t] = (float)wave[t * sides.Length + side] / short.MaxValue;
        }

        return LoudnessMeter.Loudest(sides);
    }
}
