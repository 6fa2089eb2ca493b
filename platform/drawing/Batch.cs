namespace Zintaro.Platform;

/// <summary>Neighbours in the order of drawing that share a page: one call to the graphics card.</summary>
public readonly record struct Batch(Texture Texture, int FirstQuad, int QuadCount);
