namespace Zintaro.Platform;

/// <summary>The mouse or the first finger, as it is in this step.</summary>
/// <remarks>A step has at most one press or release, so that even the quickest click is seen as two steps.</remarks>
public readonly record struct Pointer
{
    /// <summary>The place in the window, in pixels from its bottom left corner.</summary>
    public Vector2 Position { get; init; }

    /// <summary>The button that went down or up last: 0 left or finger, 1 right, 2 middle.</summary>
    public int Button { get; init; }

    /// <summary>Whether any button is held.</summary>
    public bool IsDown => Held != 0;

    /// <summary>True in the step in which <see cref="Button"/> went down.</summary>
    public bool Pressed { get; init; }

    /// <summary>True in the step in which <see cref="Button"/> was let go.</summary>
    public bool Released { get; init; }

    /// <summary>How far the wheel turned in this step, in notches; up is positive.</summary>
    public float Wheel { get; init; }

    /// <summary>The held buttons, one bit each.</summary>
    internal int Held { get; init; }

    public bool IsHeld(int button) => (Held & 1 << button) != 0;
}
