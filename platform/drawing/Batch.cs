namespace Zintaro.Platform;

/// <summary>Neighbours in the order of drawing that share a page: one call to the graphics card.</summary>
/// <param name="Bounds">The part of the world that they lie in.</param>
public readonly record struct Batch(Texture Texture, int FirstQuad, int QuadCount, Rect Bounds);
