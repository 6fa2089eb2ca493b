using System.Numerics;

namespace Zintaro.Platform;

/// <content>Pictures, whole or in parts.</content>
public sealed partial class DrawList
{
    /// <summary>Adds a picture in its own size, its pivot on the origin.</summary>
    public void Picture(Sprite sprite, Color color, Blend blend = Blend.Normal)
    {
        var corner = -sprite.Pivot * sprite.Size;
        Picture(sprite, new Rect(corner.X, corner.Y, corner.X + sprite.Size.X, corner.Y + sprite.Size.Y), color, blend);
    }

    /// <summary>Adds a picture that fills <paramref name="area"/>.</summary>
    public void Picture(Sprite sprite, in Rect area, Color color, Blend blend = Blend.Normal)
    {
        var packed = color.Premultiplied();
        var page = new Vector2(sprite.Texture.Width, sprite.Texture.Height);
        var from = new Vector2(sprite.Source.X, sprite.Source.Y) / page;
        var to = new Vector2(sprite.Source.X + sprite.Source.Width, sprite.Source.Y + sprite.Source.Height) / page;
        Quad(
            sprite.Texture, blend,
            new Vertex(new Vector2(area.Left, area.Bottom), new Vector2(from.X, to.Y), packed),
            new Vertex(new Vector2(area.Right, area.Bottom), to, packed),
            new Vertex(new Vector2(area.Right, area.Top), new Vector2(to.X, from.Y), packed),
            new Vertex(new Vector2(area.Left, area.Top), from, packed));
    }
}
