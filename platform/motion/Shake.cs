namespace Zintaro.Platform;

/// <summary>How an object is shaken.</summary>
/// <param name="Seconds">How long.</param>
/// <param name="X">How far to the left and right.</param>
/// <param name="Y">How far up and down.</param>
public readonly record struct Shake(float Seconds, float X, float Y)
{
    /// <summary>The jolts in a second.</summary>
    public int Count { get; init; } = 10;

    /// <summary>By how many degrees a jolt may stray from the way straight back; 0 shakes along one line.</summary>
    public float Randomness { get; init; } = 90;

    /// <summary>Whether the shake grows weaker to its end.</summary>
    public bool Fades { get; init; } = true;
}
