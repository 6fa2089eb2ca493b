using SkiaSharp;

namespace Zintaro.Gallery;

/// <summary>Simple pictures for scenes that show what the ground can do with any picture.</summary>
static class Samples
{
    const int Cell = 128;

    /// <summary>A cut stone in the given tones.</summary>
    public static Sprite Stone(string light, string deep, string rim) => Draw("stone", Cell, Cell, canvas =>
    {
        using var face = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new(40, 8), new(90, 120), [SKColor.Parse(light), SKColor.Parse(deep)], SKShaderTileMode.Clamp),
        };
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 6, Color = SKColor.Parse(rim) };
        using var shine = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round, Color = SKColors.White };
        canvas.DrawRoundRect(12, 12, 104, 104, 26, 26, face);
        canvas.DrawRoundRect(12, 12, 104, 104, 26, 26, line);
        canvas.DrawLine(28, 44, 44, 28, shine);
    });

    /// <summary>A panel with a rim, to be stretched in nine slices.</summary>
    public static Sprite Panel() => Draw("panel", 96, 96, canvas =>
    {
        using var face = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#6650E0") };
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 6, Color = SKColor.Parse("#FFCB4A") };
        canvas.DrawRoundRect(4, 4, 88, 88, 30, 30, face);
        canvas.DrawRoundRect(4, 4, 88, 88, 30, 30, line);
    }) with
    { Border = new(36f / Cell) };

    /// <summary>The paper band that groups the content of a window.</summary>
    public static Sprite Band() => Draw("band", 96, 96, canvas =>
    {
        using var edge = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#E9CFA2") };
        using var face = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#F7E6C6") };
        canvas.DrawRoundRect(0, 0, 96, 96, 40, 40, edge);
        canvas.DrawRoundRect(0, 4, 96, 92, 40, 40, face);
    }, 112) with
    { Border = new(40f / 112) };

    public static Sprite Draw(string name, int width, int height, Action<SKCanvas> draw, int cell = Cell)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
            draw(canvas);
        return new Texture(name, width, height) { Pixels = bitmap.GetPixelSpan().ToArray() }.ToSprite(cell);
    }
}
