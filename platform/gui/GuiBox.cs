namespace Zintaro.Platform;

/// <summary>A part of the window, in points from its top left corner.</summary>
public readonly record struct GuiBox(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;

    public float Bottom => Y + Height;

    public bool Contains(float x, float y) => x >= X && x < Right && y >= Y && y < Bottom;
}
