using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Zintaro.Platform;

/// <summary>Reads a packed loop piece by piece, round and round. Whole it would take 14 MB of memory.</summary>
/// <remarks>The file holds by how much each sample differs from the line through the two before it: small numbers, which deflate well.</remarks>
public sealed class MusicReader(Stream file, int channels) : IDisposable
{
    readonly (short Last, short Slope)[] _lines = new (short, short)[channels];
    DeflateStream _round = Unpack(file);

    public int Channels => _lines.Length;

    public static byte[] Pack(SoundSamples music)
    {
        var samples = MemoryMarshal.Cast<byte, short>(music.Bytes.AsSpan()).ToArray();
        for (var pass = 0; pass < 2; pass++)
            for (var i = samples.Length - 1; i >= music.Channels; i--)
                samples[i] -= samples[i - music.Channels];

        using var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, new ZLibCompressionOptions { CompressionStrategy = ZLibCompressionStrategy.HuffmanOnly }))
            deflate.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
        return packed.ToArray();
    }

    /// <summary>Fills a buffer with what comes next, as in <see cref="SoundSamples"/>. It must hold as many samples of each channel.</summary>
    public void Read(Span<byte> wave)
    {
        while (!wave.IsEmpty)
        {
            var count = _round.ReadAtLeast(wave, wave.Length, throwOnEndOfStream: false);
            if (count == 0)
                count = BeginAgain(wave);
            Restore(MemoryMarshal.Cast<byte, short>(wave[..count]));
            wave = wave[count..];
        }
    }

    public void Dispose()
    {
        _round.Dispose();
        file.Dispose();
    }

    static DeflateStream Unpack(Stream file) => new(file, CompressionMode.Decompress, leaveOpen: true);

    int BeginAgain(Span<byte> wave)
    {
        _round.Dispose();
        file.Position = 0;
        _round = Unpack(file);
        Array.Clear(_lines);
        var first = wave[..(Channels * sizeof(short))];
        _round.ReadExactly(first);
        return first.Length;
    }

    void Restore(Span<short> samples)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            ref var line = ref _lines[i % Channels];
            line.Slope += samples[i];
            samples[i] = line.Last += line.Slope;
        }
    }
}
