using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zintaro.Platform;

/// <content>Pictures from files and to files.</content>
public sealed partial class Texture
{
    SKImageInfo Info => new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>Reads a PNG or JPEG file.</summary>
    /// <exception cref="InvalidDataException">The file holds no picture.</exception>
    public static Texture Load(string file) => Decode(Path.GetFileNameWithoutExtension(file), File.ReadAllBytes(file));

    /// <summary>Reads the content of a PNG or JPEG file.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture.</exception>
    public static Texture Decode(string name, byte[] file)
    {
        using var codec = SKCodec.Create(new SKMemoryStream(file)) ?? throw new InvalidDataException($"{name} is no picture.");
        var texture = new Texture(name, codec.Info.Width, codec.Info.Height);
        var pixels = new byte[texture.Info.BytesSize];
        var pinned = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        try
        {
            if (codec.GetPixels(texture.Info, pinned.AddrOfPinnedObject()) is var result and not SKCodecResult.Success)
                throw new InvalidDataException($"{name} is a damaged picture ({result}).");
        }
        finally
        {
            pinned.Free();
        }

        texture.Pixels = pixels;
        return texture;
    }

    /// <summary>The pixels as a PNG file.</summary>
    public byte[] ToPng()
    {
        using var image = SKImage.FromPixelCopy(Info, Pixels ?? throw new InvalidOperationException($"{Name} keeps no pixels."));
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    /// <summary>The colour of a pixel, counted from the top left corner.</summary>
    public Color Pixel(int x, int y)
    {
        if (Pixels is null || x < 0 || y < 0 || x >= Width || y >= Height)
            return Color.Clear;
        var at = Pixels.AsSpan((y * Width + x) * 4, 4);
        return at[3] == 0 ? Color.Clear : new Color((float)at[0] / at[3], (float)at[1] / at[3], (float)at[2] / at[3], at[3] / 255f);
    }

    /// <summary>The whole page as one picture.</summary>
    public Sprite ToSprite(float pixelsPerUnit) => new(Name, this)
    {
        Source = (0, 0, Width, Height),
        Size = new System.Numerics.Vector2(Width, Height) / pixelsPerUnit,
    };
}
