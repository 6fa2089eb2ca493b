namespace Zintaro.Platform;

/// <summary>Looks straight at the scene from the place of its object. The youngest one that runs is the one in use.</summary>
public sealed class Camera : Component
{
    Rect _seenBefore;
    long _rememberedAt = -1;

    /// <summary>Half of the height that is seen, in world units.</summary>
    public float Size { get; set; } = 8;

    /// <summary>The size of the picture in pixels.</summary>
    public Vector2 Screen => World.Drawing.Screen;

    /// <summary>The part of the world that is seen.</summary>
    public Rect Seen => Rect.Around(Center, 2 * Size * new Vector2(Screen.X / Screen.Y, 1));

    public float PixelsPerUnit => Screen.Y / (2 * Size);

    // As it is seen, so that shaking the camera shakes the picture.
    Vector2 Center => Object.ToWorld.Translation;

    /// <summary>From pixels, counted from the bottom left corner, to the world.</summary>
    public Vector2 ToWorld(Vector2 pixel) => Center + (pixel - Screen / 2) / PixelsPerUnit;

    /// <summary>From the world to pixels.</summary>
    public Vector2 ToScreen(Vector2 world) => (world - Center) * PixelsPerUnit + Screen / 2;

    /// <summary>From shares of the window, (0, 0) being the bottom left corner and (1, 1) the top right one, to the world.</summary>
    public Vector2 FromWindow(Vector2 share) => ToWorld(share * Screen);

    /// <summary>From the world to shares of the window.</summary>
    public Vector2 ToWindow(Vector2 world) => ToScreen(world) / Screen;

    protected internal override void OnEnabled() => World.Drawing.Use(this);

    internal void Remember(long step)
    {
        _seenBefore = Seen;
        _rememberedAt = step;
    }

    /// <summary>Whether the last step put this camera in use, or moved a corner of its picture farther than a view glides.</summary>
    internal bool HasJumped(long step)
    {
        var now = Seen;
        var farthest = Vector2.Abs(now.Center - _seenBefore.Center) + Vector2.Abs(now.Size - _seenBefore.Size) / 2;
        return _rememberedAt != step - 1 || farthest.Length() > View.Jump;
    }

    /// <summary>What is seen when the frame falls between two steps.</summary>
    internal Rect SeenBetween(float between)
    {
        var now = Seen;
        if (between >= 1)
            return now;
        var center = Vector2.Lerp(_seenBefore.Center, now.Center, between);
        return Rect.Around(center, Vector2.Lerp(_seenBefore.Size, now.Size, between));
    }
}
