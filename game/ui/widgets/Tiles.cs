namespace Zintaro.UI;

/// <summary>Repeats a picture over its frame, from the middle of the upper edge on. It keeps clicks from all that lies beneath.</summary>
public sealed class Tiles : Widget
{
    public required Sprite Sprite { get; init; }

    public static Tiles On(SceneObject parent, string picture)
    {
        var tiles = new Tiles { Sprite = parent.World.Get<Pictures>().Find(picture)! };
        new SceneObject(picture, parent).Add(tiles);
        return tiles;
    }

    protected override bool Covers(Vector2 point) => Frame.Area.Contains(point);

    protected override void Draw(DrawList list)
    {
        list.Place = Matrix3x2.CreateScale(Image.UnitsPerCell) * list.Place;
        var (area, size) = (Frame.Area / Image.UnitsPerCell, Sprite.Size);
        var first = area.Center.X - size.X * (MathF.Ceiling(area.Width / 2 / size.X - 0.5f) + 0.5f);
        for (var top = area.Top; top > area.Bottom; top -= size.Y)
            for (var left = first; left < area.Right; left += size.X)
                list.Picture(Sprite, new Rect(left, top - size.Y, left + size.X, top), Color, Blend, area);
    }
}
