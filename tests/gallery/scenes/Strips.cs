using System.Numerics;
using SkiaSharp;
using Zintaro.Platform;
using Color = Zintaro.Platform.Color;

namespace Zintaro.Gallery;

/// <summary>A belt that runs along a path with bends, and plain lines.</summary>
static class Strips
{
    [GalleryScene("strips")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#2B2869");
        var arrow = Samples.Draw("arrow", 64, 64, canvas =>
        {
            using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 10, StrokeCap = SKStrokeCap.Round, Color = SKColor.Parse("#FFCB4A") };
            canvas.DrawLine(18, 12, 42, 32, line);
            canvas.DrawLine(42, 32, 18, 52, line);
        });

        Vector2[] path = [new(-3, -4), new(-3, 3), .. Bend(new(-2, 3), 1, 180, 90), new(2, 4), .. Bend(new(2, 3), 1, 90, 0), new(3, -1), new(0, -4)];
        new SceneObject("belt").Add<StripView>(belt =>
        {
            (belt.Sprite, belt.Speed, belt.Fade) = (arrow, 2, 1);
            belt.Follow(path, 0.8f);
        });
        for (var i = 0; i < 5; i++)
            new SceneObject("line") { LocalPosition = new Vector3(-3, -6, 0) }.Add<LineView>(line =>
                (line.To, line.Color, line.Width) = (new Vector2(6, i * 0.3f), Color.Hex("#66F6FF"), 0.02f + 0.02f * i));
    }

    static IEnumerable<Vector2> Bend(Vector2 center, float radius, float from, float to) =>
        Enumerable.Range(0, 9).Select(i => float.DegreesToRadians(from + (to - from) * i / 8))
            .Select(angle => center + radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
}
