using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Zintaro.Window;

/// <summary>Puts a picture out of focus: it is halved, and then laid over itself again and again, each time a little aside.</summary>
sealed class Defocus(GraphicsDevice device, int width, int height) : IDisposable
{
    /// <summary>How far the copies lie aside, as a share of the height.</summary>
    const float Reach = 0.036f;

    const int Copies = 24;

    /// <summary>Turns that never meet spread the copies evenly over a disc.</summary>
    const float GoldenAngle = 2.39996f;

    readonly RenderTarget2D _half = new(device, width, height), _soft = new(device, width, height);
    readonly SpriteBatch _sprites = new(device);

    /// <summary>The page on which the sharp picture is painted, twice as large as the soft one.</summary>
    public RenderTarget2D Sharp { get; } = new(device, width * 2, height * 2);

    public Texture2D Soften()
    {
        device.SetRenderTarget(_half);
        _sprites.Begin(samplerState: SamplerState.LinearClamp);
        _sprites.Draw(Sharp, new Rectangle(0, 0, width, height), Color.White);
        _sprites.End();

        device.SetRenderTarget(_soft);
        _sprites.Begin(samplerState: SamplerState.LinearClamp);
        for (var copy = 0; copy < Copies; copy++)
        {
            var (sin, cos) = MathF.SinCos(copy * GoldenAngle);
            var aside = new Vector2(cos, sin) * (MathF.Sqrt((float)copy / Copies) * Reach * height);
            // So each has the same weight in the end.
            _sprites.Draw(_half, aside, Color.White * (1f / (copy + 1)));
        }

        _sprites.End();
        return _soft;
    }

    public void Dispose()
    {
        _sprites.Dispose();
        Sharp.Dispose();
        _half.Dispose();
        _soft.Dispose();
    }
}
