using System.Buffers.Binary;

namespace Zintaro.Platform;

/// <summary>CRC-32C, which the processor computes at several gigabytes a second. It finds damage, not forgery.</summary>
static class Checksum
{
    /// <summary>The checksum of the bytes; with <paramref name="before"/>, that of earlier bytes followed by these.</summary>
    public static uint Of(ReadOnlySpan<byte> bytes, uint before = 0)
    {
        var sum = ~before;
        for (; bytes.Length >= 8; bytes = bytes[8..])
            sum = BitOperations.Crc32C(sum, BinaryPrimitives.ReadUInt64LittleEndian(bytes));
        foreach (var b in bytes)
            sum = BitOperations.Crc32C(sum, b);
        return ~sum;
    }

    public static uint OfFile(string path)
    {
        using var file = File.OpenRead(path);
        var buffer = new byte[1 << 16];
        var sum = 0u;
        while (file.Read(buffer) is > 0 and var length)
            sum = Of(buffer.AsSpan(0, length), sum);
        return sum;
    }
}
