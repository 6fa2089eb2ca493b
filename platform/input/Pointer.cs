using System.Numerics;

namespace Zintaro.Platform;

/// <summary>The mouse or the first finger, as it is in this step.</summary>
public readonly record struct Pointer
{
    /// <summary>The place in the window, in pixels from its bottom left corner.</summary>
    public Vector2 Position { get; init; }

    /// <summary>The button that is held or was just let go: 0 left or finger, 1 right, 2 middle.</summary>
    public int Button { get; init; }

    public bool IsDown { get; init; }

    /// <summary>True in the step in which the button went down.</summary>
    public bool Pressed { get; init; }

    /// <summary>True in the step in which the button was let go; a quick click has both in one step.</summary>
    public bool Released { get; init; }

    /// <summary>How far the wheel turned in this step, in notches; up is positive.</summary>
    public float Wheel { get; init; }
}
