namespace Zintaro.Platform;

/// <summary>Lays a picture along a path, again and again, and can let it run: belts, arrows, beams.</summary>
public sealed class StripView : View
{
    /// <summary>Pieces shorter than this, in repeats, are nothing but rounding errors.</summary>
    const float Shortest = 0.0001f;

    StripSection[] _sections = [];

    /// <summary>The picture, its right end pointing along the path.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>The strip from its start to its end, in the object's units; left and right as seen by somebody who walks along it.</summary>
    public IReadOnlyList<StripSection> Sections
    {
        get => _sections;
        set => _sections = [.. value];
    }

    /// <summary>How many pictures pass a point in a second.</summary>
    public float Speed { get; set; }

    /// <summary>The length at both ends, in repeats, over which the strip appears and vanishes.</summary>
    public float Fade { get; set; }

    /// <summary>Where the seen part begins, in repeats.</summary>
    public float From { get; set; } = float.NegativeInfinity;

    /// <summary>Where the seen part ends, in repeats.</summary>
    public float To { get; set; } = float.PositiveInfinity;

    /// <summary>Lays the strip along <paramref name="path"/>, with the picture in its own proportions.</summary>
    public void Follow(ReadOnlySpan<Vector2> path, float width)
    {
        var proportion = Sprite is { } sprite ? sprite.Size.X / sprite.Size.Y : 1;
        var points = new List<Vector2>(path.Length);
        foreach (var point in path)
            if (points.Count == 0 || Vector2.Distance(point, points[^1]) > width * Shortest)
                points.Add(point);

        var sections = new StripSection[points.Count < 2 ? 0 : points.Count];
        var along = 0f;
        for (var i = 0; i < sections.Length; i++)
        {
            var before = Vector2.Normalize(points[Math.Max(i, 1)] - points[Math.Max(i, 1) - 1]);
            var after = i + 1 < points.Count ? Vector2.Normalize(points[i + 1] - points[i]) : before;
            if (i > 0)
                along += Vector2.Distance(points[i - 1], points[i]) / (width * proportion);

            // At a bend both sides meet on its bisector, farther out the sharper it is; a hairpin would reach to infinity.
            var across = new Vector2(-before.Y - after.Y, before.X + after.X);
            across *= width / MathF.Max(across.LengthSquared(), 0.5f);
            sections[i] = new StripSection(points[i] + across, points[i] - across, along);
        }

        _sections = sections;
    }

    protected internal override void Draw(DrawList list)
    {
        if (Sprite is not { } sprite || _sections.Length < 2)
            return;

        var first = _sections[0].Along;
        var last = _sections[^1].Along;
        var shift = (float)(World.Drawing.Now * Speed % 1);
        for (var i = 1; i < _sections.Length; i++)
        {
            ref readonly var start = ref _sections[i - 1];
            ref readonly var end = ref _sections[i];
            var at = MathF.Max(start.Along, From);
            var until = MathF.Min(end.Along, To);
            while (until - at > Shortest)
            {
                // The picture is one of many on its page and can't repeat by itself: a piece ends where the picture does.
                var picture = MathF.Floor(at - shift + Shortest);
                var next = MathF.Min(until, picture + 1 + shift);
                next = UpTo(next, at, first + Fade);
                next = UpTo(next, at, last - Fade);
                Piece(list, sprite, start, end, at, next, picture + shift, Opacity(at, first, last), Opacity(next, first, last));
                at = next;
            }
        }
    }

    static float UpTo(float next, float at, float bound) => bound > at + Shortest && bound < next ? bound : next;

    float Opacity(float at, float first, float last) => Fade <= 0 ? 1 : Math.Clamp(MathF.Min(at - first, last - at) / Fade, 0, 1);

    void Piece(DrawList list, Sprite sprite, in StripSection start, in StripSection end, float from, float to, float picture, float opacityFrom, float opacityTo)
    {
        // The page leaves out the picture's empty edges: there is nothing to draw in their place.
        var (trim, size) = (sprite.Trim, sprite.Size);
        var first = picture + trim.X / size.X;
        var last = picture + 1 - trim.Z / size.X;
        var (seenFrom, seenTo) = (MathF.Max(from, first), MathF.Min(to, last));
        if (seenTo - seenFrom <= Shortest)
            return;

        // Half a pixel inside, so that no neighbour on the page shines through.
        var (x, y, width, height) = sprite.Source;
        var page = new Vector2(sprite.Texture.Width, sprite.Texture.Height);
        var top = (y + 0.5f) / page.Y;
        var bottom = (y + height - 0.5f) / page.Y;
        var left = (x + 0.5f + (seenFrom - first) / (last - first) * (width - 1)) / page.X;
        var right = (x + 0.5f + (seenTo - first) / (last - first) * (width - 1)) / page.X;

        var before = Faded(float.Lerp(opacityFrom, opacityTo, (seenFrom - from) / (to - from)));
        var after = Faded(float.Lerp(opacityFrom, opacityTo, (seenTo - from) / (to - from)));
        var (upper, lower) = (trim.W / size.Y, 1 - trim.Y / size.Y);
        var (a, b) = (Across(start, end, seenFrom), Across(start, end, seenTo));
        list.Quad(
            sprite.Texture, Blend,
            new Vertex(Vector2.Lerp(a.Left, a.Right, lower), new Vector2(left, bottom), before),
            new Vertex(Vector2.Lerp(b.Left, b.Right, lower), new Vector2(right, bottom), after),
            new Vertex(Vector2.Lerp(b.Left, b.Right, upper), new Vector2(right, top), after),
            new Vertex(Vector2.Lerp(a.Left, a.Right, upper), new Vector2(left, top), before));
    }

    uint Faded(float opacity) => Color.WithAlpha(Color.A * opacity).Premultiplied();

    /// <summary>The cut across the strip at a place between two others.</summary>
    static StripSection Across(in StripSection start, in StripSection end, float along)
    {
        var t = (along - start.Along) / (end.Along - start.Along);
        return new StripSection(Vector2.Lerp(start.Left, end.Left, t), Vector2.Lerp(start.Right, end.Right, t), along);
    }
}
