using System.Buffers.Binary;
using SkiaSharp;

namespace Zintaro.Tests;

/// <summary>A virtual screen at one moment, from the dump that its server keeps.</summary>
sealed class Sight(byte[] dump)
{
    const int BytesPerColour = 12, BytesPerPixel = 4;

    int Width => Field(4);

    int Height => Field(5);

    int BytesPerRow => Field(12);

    int FirstPixel => Field(0) + Field(19) * BytesPerColour;

    /// <summary>The colour of a small square as a whole; <see cref="Hue.None"/> if it is pale, dimmed or another.</summary>
    public Hue At(int x, int y, int reach = 2)
    {
        var (red, green, blue, count) = (0, 0, 0, 0);
        for (var row = y - reach; row <= y + reach; row++)
            for (var column = x - reach; column <= x + reach; column++)
            {
                var at = FirstPixel + row * BytesPerRow + column * BytesPerPixel;
                red += dump[at + 2];
                green += dump[at + 1];
                blue += dump[at];
                count++;
            }

        new SKColor((byte)(red / count), (byte)(green / count), (byte)(blue / count)).ToHsv(out var hue, out var saturation, out var value);
        return saturation < 50 || value < 65 ? Hue.None : hue switch
        {
            < 15 or > 345 => Hue.Red,
            > 105 and < 140 => Hue.Green,
            > 205 and < 225 => Hue.Blue,
            > 310 and < 340 => Hue.Pink,
            _ => Hue.None,
        };
    }

    public void Save(string path)
    {
        using var image = SKImage.FromPixelCopy(
            new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque), dump.AsSpan(FirstPixel), BytesPerRow);
        using var png = image.Encode();
        File.WriteAllBytes(path, png.ToArray());
    }

    int Field(int index) => BinaryPrimitives.ReadInt32BigEndian(dump.AsSpan(index * sizeof(int)));

    public enum Hue
    {
        None,
        Red,
        Green,
        Blue,
        Pink,
    }
}
