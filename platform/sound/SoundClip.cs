namespace Zintaro.Platform;

/// <summary>A sound that can be played. Its length is known at once; its samples may come later, from another thread.</summary>
public sealed class SoundClip(string name, float length)
{
    public string Name { get; } = name;

    /// <summary>Seconds from start to end. Rules wait for it, so it needs no sound device.</summary>
    public float Length { get; } = length;

    /// <summary>What is heard; null while it is not there yet.</summary>
    public SoundSamples? Samples { get; set; }

    /// <summary>The window's own copy.</summary>
    public object? Device { get; set; }

    public override string ToString() => Name;
}
