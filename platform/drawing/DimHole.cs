namespace Zintaro.Platform;

/// <summary>Lets the light through a <see cref="DimView"/>. It grows with its object; holes that touch become one.</summary>
public sealed class DimHole : Component
{
    /// <summary>The size in the object's units, around its place.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    internal Rect Area => Rect.Around(Vector2.Zero, Size).Placed(Object.ToWorld);
}
