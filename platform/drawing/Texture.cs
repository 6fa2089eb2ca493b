using System.Runtime.InteropServices;

namespace Zintaro.Platform;

/// <summary>A page of pixels that pictures are cut from. The window keeps its copy on the graphics card.</summary>
public sealed partial class Texture(string name, int width, int height)
{
    public string Name { get; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Red, green, blue, alpha, premultiplied, from the top row down; null when only the window has them.</summary>
    public byte[]? Pixels
    {
        get => Cover is null ? field ??= ReadAll() : ReadWhite();
        set;
    }

    /// <summary>What a page that is white throughout has in place of <see cref="Pixels"/>: the alpha alone, a quarter of the memory.</summary>
    public byte[]? Cover { get; set; }

    /// <summary>Opens the pixels of a shipped page whenever they are needed; nobody keeps them once the window has its copy.</summary>
    public Func<Stream>? Reader { get; init; }

    /// <summary>The window's own copy.</summary>
    public object? Device { get; set; }

    /// <summary>The first of the rows that the window's copy lacks, and how many there are.</summary>
    public (int First, int Count) Changed { get; set; } = (0, height);

    /// <summary>Has the window renew its copy of these rows, after their pixels have changed.</summary>
    public void Change(int first, int count)
    {
        var end = first + count;
        if (Changed.Count > 0)
            (first, end) = (Math.Min(first, Changed.First), Math.Max(end, Changed.First + Changed.Count));
        Changed = (first, end - first);
    }

    /// <summary>Writes the pixels of some rows of a white page.</summary>
    public void ReadWhite(int first, int count, Span<byte> pixels)
    {
        const uint eachPart = 0x01010101;
        var cover = Cover.AsSpan(first * Width, count * Width);
        var white = MemoryMarshal.Cast<byte, uint>(pixels)[..cover.Length];
        for (var i = 0; i < white.Length; i++)
            white[i] = cover[i] * eachPart;
    }

    byte[] ReadWhite()
    {
        var pixels = new byte[Width * Height * 4];
        ReadWhite(0, Height, pixels);
        return pixels;
    }

    byte[]? ReadAll()
    {
        using var stream = Reader?.Invoke();
        if (stream is null)
            return null;
        var pixels = new byte[Width * Height * 4];
        stream.ReadExactly(pixels);
        return pixels;
    }
}
