namespace Zintaro.Platform;

/// <content>Pieces that are only partly seen are cut here, so that no clipping ever splits a batch.</content>
public sealed partial class DrawList
{
    /// <summary>Each cut adds at most one corner. A piece that has as many is not cut any further.</summary>
    const int MostCorners = 64;

    void AddCut(Texture texture, ReadOnlySpan<Vertex> corners)
    {
        Span<Vertex> rest = stackalloc Vertex[MostCorners];
        Span<Vertex> cut = stackalloc Vertex[MostCorners];
        corners.CopyTo(rest);
        var count = corners.Length;
        count = Keep(rest[..count], cut, Vector2.UnitX, Clip.Left);
        count = Keep(cut[..count], rest, -Vector2.UnitX, -Clip.Right);
        count = Keep(rest[..count], cut, Vector2.UnitY, Clip.Bottom);
        count = Keep(cut[..count], rest, -Vector2.UnitY, -Clip.Top);
        AddMasked(texture, rest[..count]);
    }

    /// <summary>Adds a piece without dents as four corners at a time.</summary>
    void AddPolygon(Texture texture, ReadOnlySpan<Vertex> corners)
    {
        for (var i = 1; i + 1 < corners.Length; i += 2)
        {
            Span<Vertex> piece = [corners[0], corners[i], corners[i + 1], corners[Math.Min(i + 2, corners.Length - 1)]];
            Add(texture, piece, Bounds(piece));
        }
    }

    /// <summary>Copies the part of a piece that lies at least <paramref name="distance"/> along <paramref name="normal"/>, and tells how many corners it has.</summary>
    static int Keep(ReadOnlySpan<Vertex> from, Span<Vertex> to, Vector2 normal, float distance)
    {
        if (from.Length == 0)
            return 0;
        if (float.IsInfinity(distance) || from.Length == to.Length)
        {
            from.CopyTo(to);
            return from.Length;
        }

        var count = 0;
        var last = from[^1];
        var lastOver = Vector2.Dot(last.Position, normal) - distance;
        foreach (ref readonly var next in from)
        {
            var over = Vector2.Dot(next.Position, normal) - distance;
            if (over >= 0 != lastOver >= 0)
                to[count++] = Between(last, next, lastOver / (lastOver - over));
            if (over >= 0)
                to[count++] = next;
            last = next;
            lastOver = over;
        }

        return count;
    }

    static Vertex Between(in Vertex a, in Vertex b, float t) => new(
        Vector2.Lerp(a.Position, b.Position, t), Vector2.Lerp(a.Texture, b.Texture, t), a.Color == b.Color ? a.Color : Mixed(a.Color, b.Color, t));

    static uint Mixed(uint a, uint b, float t)
    {
        var mixed = 0u;
        for (var shift = 0; shift < 32; shift += 8)
        {
            var from = a >> shift & 255;
            mixed |= (uint)(from + ((int)(b >> shift & 255) - (int)from) * t + 0.5f) << shift;
        }

        return mixed;
    }
}
