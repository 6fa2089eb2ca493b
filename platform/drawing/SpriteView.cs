using System.Numerics;

namespace Zintaro.Platform;

/// <summary>Shows a picture.</summary>
public sealed class SpriteView : View
{
    public Sprite? Sprite { get; set; }

    protected internal override void Draw(DrawList list)
    {
        if (Sprite is { } sprite)
            list.Picture(sprite, Color, Blend);
    }
}
