using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>The textures of the controls by number: the page of letters, and each picture in the size that it is shown in.</summary>
/// <remarks>The GPU would skip most pixels of a picture that it draws at a quarter of its size. The copy takes their mean.</remarks>
sealed class GuiPictures(GraphicsDevice device) : IDisposable
{
    /// <summary>Beyond this many, all copies are made anew: each return to a tool's scene may load its pictures again.</summary>
    const int MostCopies = 4096;

    readonly List<Texture2D?> _textures = [null];
    readonly Dictionary<(Sprite, int), int> _numbers = [];
    readonly HashSet<Platform.Texture> _read = [];

    public Texture2D? this[nint number] => _textures[(int)number];

    public void SetLetters(ReadOnlySpan<byte> pixels, int width, int height)
    {
        _textures[0]?.Dispose();
        _textures[0] = Upload(pixels.ToArray(), width, height);
    }

    /// <summary>The number of a square of <paramref name="size"/> pixels with the picture in its middle.</summary>
    public nint Number(Sprite picture, int size)
    {
        if (_numbers.TryGetValue((picture, size), out var number))
            return number;
        _read.Add(picture.Texture);
        _textures.Add(Upload(Fit(picture, size), size, size));
        return _numbers[(picture, size)] = _textures.Count - 1;
    }

    public void BeginFrame()
    {
        foreach (var page in _read)
            if (page.Reader is not null)
                page.Pixels = null;
        _read.Clear();
        if (_textures.Count < MostCopies)
            return;
        _textures.Skip(1).ToList().ForEach(copy => copy!.Dispose());
        _textures.RemoveRange(1, _textures.Count - 1);
        _numbers.Clear();
    }

    public void Dispose() => _textures.ForEach(texture => texture?.Dispose());

    Texture2D Upload(byte[] pixels, int width, int height)
    {
        var texture = new Texture2D(device, width, height);
        texture.SetData(pixels);
        return texture;
    }

    /// <summary>Gives straight alpha, as the letters have.</summary>
    static byte[] Fit(Sprite picture, int size)
    {
        var copy = new byte[size * size * 4];
        if (picture.Texture.Pixels is not { } page)
            return copy;

        var (source, trim) = (picture.Source, picture.Trim);
        var pixelsPerUnit = source.Width / (picture.Size.X - trim.X - trim.Z);
        var whole = picture.Size * pixelsPerUnit;
        var step = Math.Max(whole.X, whole.Y) / size;
        var corner = new Vector2(source.X, source.Y) - new Vector2(trim.X, trim.W) * pixelsPerUnit - (new Vector2(size * step) - whole) / 2;
        for (var i = 0; i < size * size; i++)
        {
            var sum = Sum(corner + new Vector2(i % size, i / size) * step);
            if (sum.W <= 0)
                continue;
            var color = Vector4.Min((sum * (255 / sum.W)) with { W = sum.W / (step * step) }, new Vector4(255));
            for (var part = 0; part < 4; part++)
                copy[4 * i + part] = (byte)MathF.Round(color[part]);
        }

        return copy;

        // Each pixel of the page counts as much as the square covers of it.
        Vector4 Sum(Vector2 from)
        {
            var sum = Vector4.Zero;
            var (left, right) = (Math.Max(from.X, source.X), Math.Min(from.X + step, source.X + source.Width));
            var (top, bottom) = (Math.Max(from.Y, source.Y), Math.Min(from.Y + step, source.Y + source.Height));
            for (var y = (int)top; y < bottom && top < bottom; y++)
                for (var x = (int)left; x < right && left < right; x++)
                {
                    var share = (Math.Min(x + 1, right) - Math.Max(x, left)) * (Math.Min(y + 1, bottom) - Math.Max(y, top));
                    var at = 4 * (y * picture.Texture.Width + x);
                    sum += share * new Vector4(page[at], page[at + 1], page[at + 2], page[at + 3]);
                }

            return sum;
        }
    }
}
