namespace Zintaro.Platform;

/// <summary>A picture: a part of a page, its size in cells and the point that lies on its object's place.</summary>
public sealed record Sprite(string Name, Texture Texture)
{
    /// <summary>The part of the page, in pixels from its top left corner.</summary>
    public required (float X, float Y, float Width, float Height) Source { get; init; }

    /// <summary>The size in world units.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>The point on the object's place: (0, 0) is the bottom left corner, (1, 1) the top right one.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    /// <summary>What keeps its size when the picture is stretched, in world units: left, bottom, right, top.</summary>
    public Vector4 Border { get; init; }

    /// <summary>Empty edges that the page leaves out, though they are part of the size, in world units: left, bottom, right, top.</summary>
    public Vector4 Trim { get; init; }

    /// <summary>The same picture, packed for places where it is drawn much smaller. Its name ends in "_tiny".</summary>
    public Sprite? Tiny { get; init; }
}
