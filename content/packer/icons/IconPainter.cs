using SkiaSharp;

namespace Zintaro.Content;

/// <summary>Draws an icon of the editor as a PNG file.</summary>
static class IconPainter
{
    /// <summary>In pixels. The editor's board shows an icon of this size as large as a cell.</summary>
    const int Side = 125;

    /// <summary>The side of a cell in a drawing. What has another size is cut to what it shows, and fitted into the icon.</summary>
    const int Cell = 128;

    const float BadgeHeight = 52, LetterSize = 40, WordSize = 32, BadgeRim = 4, SignSide = 64;

    static readonly SKColor BadgeFace = SKColor.Parse("#FFFBEF"), BadgeInk = SKColor.Parse("#251467");
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static byte[] Paint(Icon icon, Func<string, (Picture Picture, string Svg)> find, SKTypeface typeface)
    {
        using var surface = SKSurface.Create(Info(Side, Side));
        using var tone = SKColorFilter.CreateBlendMode(SKColor.Parse(icon.Tone), SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = tone };
        var canvas = surface.Canvas;
        canvas.RotateDegrees(icon.Turn, Side / 2f, Side / 2f);
        foreach (var name in icon.Pictures)
            Lay(name, SKRect.Create(Side, Side));

        canvas.ResetMatrix();
        if (icon.Sign is { } sign)
            Lay(sign, new SKRect(Side - SignSide, Side - SignSide, Side, Side));
        if (icon.Badge.Length > 0)
            DrawBadge(canvas, icon.Badge, typeface);
        using var whole = surface.Snapshot();
        using var png = whole.Encode();
        return png.ToArray();

        void Lay(string name, SKRect room)
        {
            var (picture, svg) = find(name);
            var raster = Draw(picture, svg);
            using var image = SKImage.FromPixelCopy(Info(raster.Width, raster.Height), raster.Pixels);
            canvas.DrawImage(image, room.AspectFit(new SKSize(raster.Width, raster.Height)), Smooth, paint);
        }
    }

    static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    static Raster Draw(Picture picture, string svg)
    {
        var drawing = Drawing.Of(picture, svg);
        var raster = drawing.Size is (Cell, Cell) ? drawing.Draw(Side, Side) : drawing.Draw(drawing.Size.Width, drawing.Size.Height).Trimmed();
        return picture.Gray ? raster.InGray() : raster;
    }

    static void DrawBadge(SKCanvas canvas, string text, SKTypeface typeface)
    {
        using var font = new SKFont(typeface, text.Length > 2 ? WordSize : LetterSize);
        using var paint = new SKPaint { IsAntialias = true, Color = BadgeInk };
        var width = Math.Max(BadgeHeight, font.MeasureText(text) + BadgeHeight / 2);
        var plate = new SKRoundRect(new SKRect(Side - width, Side - BadgeHeight, Side, Side), BadgeHeight / 2);
        canvas.DrawRoundRect(plate, paint);
        plate.Deflate(BadgeRim, BadgeRim);
        paint.Color = BadgeFace;
        canvas.DrawRoundRect(plate, paint);
        paint.Color = BadgeInk;
        canvas.DrawText(text, plate.Rect.MidX, plate.Rect.MidY + font.Metrics.CapHeight / 2, SKTextAlign.Center, font, paint);
    }
}
