namespace Zintaro.Platform;

/// <summary>A side of a rectangle.</summary>
public enum Side : byte
{
    Left,
    Right,
    Bottom,
    Top,
}
