using System.Numerics;

namespace Zintaro.Platform;

/// <content>What is made of the background: the bars beside the picture in a window of another shape, and curtains.</content>
public sealed partial class DrawList
{
    /// <summary>The background in the bars is multiplied by these: at the edge of the picture, and a whole picture away from it.</summary>
    static readonly Color NearShade = Color.Hex("#7C78B0"), FarShade = Color.Hex("#2E2868");

    /// <summary>The background must cover this much of the picture; the rest is left to rounding.</summary>
    const float Covered = 0.99f;

    /// <summary>Widens a finished frame to <paramref name="whole"/>, and fills what is new with a dark mirror image of its background.</summary>
    /// <remarks>The background is whatever was drawn first, from one page, until the picture was covered. So no scene has to name it.</remarks>
    public void AddBars(in Rect whole)
    {
        var picture = Seen;
        var quads = CountBackground();
        Seen = whole;
        AddBar(quads, -Vector2.UnitX, -picture.Left, picture.Left - whole.Left, picture.Width);
        AddBar(quads, Vector2.UnitX, picture.Right, whole.Right - picture.Right, picture.Width);
        AddBar(quads, -Vector2.UnitY, -picture.Bottom, picture.Bottom - whole.Bottom, picture.Height);
        AddBar(quads, Vector2.UnitY, picture.Top, whole.Top - picture.Top, picture.Height);
    }

    /// <summary>Lays the background over all that is drawn so far. If nothing shines through, all but the background is dropped.</summary>
    internal void RepeatBackground(float alpha)
    {
        var quads = CountBackground();
        if (quads == 0 || alpha <= 0)
            return;
        if (alpha >= 1)
        {
            (_cornerCount, _batchCount, _batches[0]) = (quads * 4, 1, _batches[0] with { QuadCount = quads });
            return;
        }

        Span<Vertex> faded = stackalloc Vertex[4];
        for (var quad = 0; quad < quads; quad++)
        {
            for (var i = 0; i < 4; i++)
            {
                var corner = _corners[quad * 4 + i];
                faded[i] = new Vertex(corner.Position, corner.Texture, Tinted(corner.Color, Color.White.WithAlpha(alpha)));
            }

            Add(_batches[0].Texture, faded, Bounds(faded));
        }
    }

    /// <summary>How many of the first quads are the background; 0 when the frame has none.</summary>
    int CountBackground()
    {
        var missing = Seen.Width * Seen.Height * Covered;
        for (var quad = 0; _batchCount > 0 && quad < _batches[0].QuadCount; quad++)
        {
            var bounds = Bounds(_corners.AsSpan(quad * 4, 4));
            missing -= bounds.Width * bounds.Height;
            if (missing <= 0)
                return quad + 1;
        }

        return 0;
    }

    /// <summary>Mirrors the background at one edge of the picture. The three lengths are measured along <paramref name="outward"/>.</summary>
    void AddBar(int quads, Vector2 outward, float edge, float bar, float picture)
    {
        if (bar <= 0)
            return;

        var stretch = Math.Max(1, bar / picture);
        Span<Vertex> mirrored = stackalloc Vertex[4];
        for (var quad = 0; quad < quads; quad++)
        {
            for (var i = 0; i < 4; i++)
            {
                var corner = _corners[quad * 4 + i];
                var inside = edge - Vector2.Dot(corner.Position, outward);
                var shade = Color.Lerp(NearShade, FarShade, inside / picture);
                mirrored[i] = new Vertex(corner.Position + outward * inside * (1 + stretch), corner.Texture, Tinted(corner.Color, shade));
            }

            Add(_batches[0].Texture, mirrored, Bounds(mirrored));
        }
    }
}
