namespace Zintaro.Platform;

/// <summary>Hides what lies outside a rectangle, for all views on its object and below it.</summary>
/// <remarks>Between two steps it moves along only if its object has a view, which remembers the place before.</remarks>
public sealed class ClipArea : Component
{
    /// <summary>The rectangle, in the object's own units. It stays upright when the object turns.</summary>
    public Rect Area { get; set; }
}
