namespace Zintaro.Platform;

/// <content>Pictures, whole, stretched or in parts.</content>
public sealed partial class DrawList
{
    /// <summary>Whether <see cref="Sprite.Tiny"/> copies are drawn, where there are any. At less than half of its size a picture looks torn.</summary>
    public bool IsTiny { get; set; }

    /// <summary>Where <see cref="White"/> lies on its page.</summary>
    Vector2 MiddleOfWhite
    {
        get
        {
            var (x, y, width, height) = White.Source;
            return new Vector2((x + width / 2) / White.Texture.Width, (y + height / 2) / White.Texture.Height);
        }
    }

    /// <summary>Adds a picture in its own size, its pivot on the origin.</summary>
    public void Picture(Sprite sprite, Color color, Blend blend = Blend.Normal)
    {
        var corner = -sprite.Pivot * sprite.Size;
        Stretched(sprite, new Rect(corner.X, corner.Y, corner.X + sprite.Size.X, corner.Y + sprite.Size.Y), color.Premultiplied(), blend, Rect.Endless);
    }

    /// <summary>Adds a picture that fills <paramref name="area"/>; its border keeps its size. Only what lies in <paramref name="shown"/> is drawn.</summary>
    public void Picture(Sprite sprite, in Rect area, Color color, Blend blend = Blend.Normal, Rect? shown = null)
    {
        var part = shown ?? Rect.Endless;
        if (sprite.Border == Vector4.Zero || area.Size == sprite.Size)
            Stretched(sprite, area, color.Premultiplied(), blend, part);
        else
            Sliced(sprite, area, color.Premultiplied(), blend, part);
    }

    /// <summary>Adds a rectangle of one colour.</summary>
    public void Plain(in Rect area, Color color, Blend blend = Blend.Normal) => Plain(
        new Vector2(area.Left, area.Bottom), new Vector2(area.Right, area.Bottom), new Vector2(area.Right, area.Top), new Vector2(area.Left, area.Top), color, blend);

    /// <summary>Adds a piece of one colour with four corners.</summary>
    public void Plain(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Color color, Blend blend = Blend.Normal)
    {
        var (middle, packed) = (MiddleOfWhite, color.Premultiplied());
        Quad(White.Texture, blend, new Vertex(a, middle, packed), new Vertex(b, middle, packed), new Vertex(c, middle, packed), new Vertex(d, middle, packed));
    }

    void Stretched(Sprite sprite, in Rect area, uint color, Blend blend, in Rect shown)
    {
        if (IsTiny && sprite.Tiny is { } tiny)
            sprite = tiny;
        var (x, y, width, height) = sprite.Source;
        Piece(sprite.Texture, sprite.Trim == Vector4.Zero ? area : Filled(sprite, area), new Rect(x, y + height, x + width, y), color, blend, shown);
    }

    /// <summary>The part of an area that is not empty.</summary>
    static Rect Filled(Sprite sprite, in Rect area)
    {
        var (trim, stretch) = (sprite.Trim, area.Size / sprite.Size);
        return new Rect(
            area.Left + trim.X * stretch.X, area.Bottom + trim.Y * stretch.Y, area.Right - trim.Z * stretch.X, area.Top - trim.W * stretch.Y);
    }

    void Sliced(Sprite sprite, in Rect area, uint color, Blend blend, in Rect shown)
    {
        var border = sprite.Border;
        var (x, y, width, height) = sprite.Source;
        var pixels = new Vector2(width, height) / sprite.Size;

        // Where the area is narrower than the borders, they shrink together.
        var across = MathF.Min(1, area.Width / MathF.Max(border.X + border.Z, float.Epsilon));
        var up = MathF.Min(1, area.Height / MathF.Max(border.Y + border.W, float.Epsilon));
        ReadOnlySpan<float> columns = [area.Left, area.Left + border.X * across, area.Right - border.Z * across, area.Right];
        ReadOnlySpan<float> rows = [area.Bottom, area.Bottom + border.Y * up, area.Top - border.W * up, area.Top];
        ReadOnlySpan<float> fromColumns = [x, x + border.X * pixels.X, x + width - border.Z * pixels.X, x + width];
        ReadOnlySpan<float> fromRows = [y + height, y + height - border.Y * pixels.Y, y + border.W * pixels.Y, y];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                Piece(
                    sprite.Texture,
                    new Rect(columns[column], rows[row], columns[column + 1], rows[row + 1]),
                    new Rect(fromColumns[column], fromRows[row], fromColumns[column + 1], fromRows[row + 1]),
                    color, blend, shown);
    }

    /// <summary>Adds an upright piece; <paramref name="from"/> is counted in pixels of the page, whose rows run downward.</summary>
    void Piece(Texture texture, in Rect at, in Rect from, uint color, Blend blend, in Rect shown)
    {
        var seen = at.Within(shown);
        if (seen.Width <= 0 || seen.Height <= 0)
            return;

        var perUnit = from.Size / at.Size;
        var page = new Vector2(texture.Width, texture.Height);
        var low = new Vector2(from.Left + (seen.Left - at.Left) * perUnit.X, from.Bottom + (seen.Bottom - at.Bottom) * perUnit.Y) / page;
        var high = new Vector2(from.Right + (seen.Right - at.Right) * perUnit.X, from.Top + (seen.Top - at.Top) * perUnit.Y) / page;
        Quad(
            texture, blend,
            new Vertex(new Vector2(seen.Left, seen.Bottom), low, color),
            new Vertex(new Vector2(seen.Right, seen.Bottom), new Vector2(high.X, low.Y), color),
            new Vertex(new Vector2(seen.Right, seen.Top), high, color),
            new Vertex(new Vector2(seen.Left, seen.Top), new Vector2(low.X, high.Y), color));
    }
}
