namespace Zintaro.Platform;

/// <summary>Hides what lies outside a rectangle, for all views on its object and below it.</summary>
public sealed class ClipArea : Component
{
    /// <summary>The rectangle, in the object's own units. It stays upright when the object turns.</summary>
    public Rect Area { get; set; }
}
