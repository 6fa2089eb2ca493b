namespace Zintaro.Platform;

/// <summary>All that can be seen in a world, and the order in which it is drawn.</summary>
public sealed class Drawing
{
    /// <summary>The layers by name, from the farthest to the nearest.</summary>
    public List<string> Layers { get; } = ["Default"];
}
