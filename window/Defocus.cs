using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Zintaro.Platform;
using Color = Microsoft.Xna.Framework.Color;

namespace Zintaro.Window;

/// <summary>Puts a picture out of focus, by laying it over itself again and again, each time a little aside.</summary>
sealed class Defocus(GraphicsDevice device, int width, int height) : IDisposable
{
    /// <summary>How far the copies lie aside, as a share of the height: first for the look, and then to smooth the coarse pixels.</summary>
    const float Blur = 0.036f, Smoothing = 0.016f;

    /// <summary>Turns that never meet spread the copies evenly over a disc.</summary>
    const float GoldenAngle = 2.39996f;

    readonly RenderTarget2D _half = new(device, width, height), _quarter = new(device, width / 2, height / 2);
    readonly SpriteBatch _sprites = new(device);
    Vertex[] _corners = [];
    int _pages;

    /// <summary>The page on which the sharp picture is painted, twice as large as the soft one.</summary>
    public RenderTarget2D Sharp { get; } = new(device, width * 2, height * 2);

    public RenderTarget2D Soft { get; } = new(device, width, height);

    /// <summary>Answers whether the soft picture has to be painted anew, and remembers the list that it then shows. Most landscapes stand still.</summary>
    public bool IsOutdatedBy(DrawList list)
    {
        var (first, count) = list.Soft;
        var (textures, hasNews) = (new HashCode(), false);
        foreach (ref readonly var batch in list.Batches.Slice(first, count))
        {
            textures.Add(batch.Texture);
            hasNews |= batch.Texture.Changed.Count > 0 || batch.Texture.Device is null;
        }

        var corners = list.Corners[(list.Batches[first].FirstQuad * 4)..(list.Batches[first + count].FirstQuad * 4)];
        var pages = textures.ToHashCode();
        if (!hasNews && pages == _pages && MemoryMarshal.AsBytes(corners).SequenceEqual(MemoryMarshal.AsBytes(_corners.AsSpan())))
            return false;
        if (_corners.Length != corners.Length)
            _corners = new Vertex[corners.Length];
        corners.CopyTo(_corners);
        _pages = pages;
        return true;
    }

    /// <summary>Takes up what was painted on <see cref="Sharp"/>.</summary>
    public void Soften()
    {
        Lay(Sharp, _half, copies: 1, reach: 0);
        Lay(_half, _quarter, copies: 24, Blur);
        Lay(_quarter, Soft, copies: 7, Smoothing);
    }

    public void Dispose()
    {
        _sprites.Dispose();
        Array.ForEach([Sharp, _half, _quarter, Soft], static page => page.Dispose());
    }

    void Lay(Texture2D picture, RenderTarget2D page, int copies, float reach)
    {
        device.SetRenderTarget(page);
        _sprites.Begin(samplerState: SamplerState.LinearClamp);
        for (var copy = 0; copy < copies; copy++)
        {
            var (sin, cos) = MathF.SinCos(copy * GoldenAngle);
            var aside = new Vector2(cos, sin) * (MathF.Sqrt((float)copy / copies) * reach * page.Height);
            // So each has the same weight in the end.
            var weight = Color.White * (1f / (copy + 1));
            _sprites.Draw(picture, aside, null, weight, 0, default, (float)page.Height / picture.Height, default, 0);
        }

        _sprites.End();
    }
}
