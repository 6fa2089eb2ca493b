using System.Runtime.InteropServices;
using Zintaro.Platform;

namespace Zintaro.Tests;

/// <summary>Measures the shipped sounds with a meter of its own, and holds them against the table of the sound sheet.</summary>
public class LoudnessTests
{
    /// <summary>The table's figures are whole decibels.</summary>
    const double Rounding = 0.5;

    static readonly Dictionary<string, (double Least, double Most, double Peak)> Kinds = new()
    {
        ["ui"] = (-35, -33, -20),
        ["land"] = (-32, -32, -22),
        ["move"] = (-28, -25, -13),
        ["hit"] = (-24, -22, -10),
        ["flight"] = (-24, -21, -12),
        ["break"] = (-21, -18, -9),
        ["reward"] = (-23, -19, -10),
        ["special"] = (-20, -18, -9),
        ["combo"] = (-19, -17, -11),
        ["praise"] = (-20, -17, -8),
        ["blast"] = (-19, -14, -7.5),
        ["fanfare"] = (-21, -16, -9),
        ["music"] = (-28, -25, -14),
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

    /// <summary>The power of the loudest tenth of a second, behind the two filters of ITU-R BS.1770 for 44,100 samples a second.</summary>
    static double Loudness(SoundSamples samples)
    {
        const int window = Synth.Rate / 10;
        var wave = MemoryMarshal.Cast<byte, short>(samples.Bytes);
        var power = new double[wave.Length / samples.Channels];
        for (var side = 0; side < samples.Channels; side++)
        {
            var head = new Biquad(1.53084123, -2.65097999, 1.16907908, -1.66365511, 0.71259543);
            var bass = new Biquad(1, -2, 1, -1.98916967, 0.98919904);
            for (var t = 0; t < power.Length; t++)
            {
                var heard = bass.Run(head.Run((double)wave[t * samples.Channels + side] / short.MaxValue));
                power[t] += heard * heard;
            }
        }

        double sum = 0, loudest = 0;
        for (var t = 0; t < power.Length; t++)
            loudest = Math.Max(loudest, sum += power[t] - (t < window ? 0 : power[t - window]));
        return 10 * Math.Log10(loudest / window);
    }

    sealed class Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        double _first, _second;

        public double Run(double sample)
        {
            var result = b0 * sample + _first;
            (_first, _second) = (b1 * sample - a1 * result + _second, b2 * sample - a2 * result);
            return result;
        }
    }
}
