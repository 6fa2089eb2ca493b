namespace Zintaro.Platform;

/// <summary>A cut across a strip: its two ends, and how often the picture was repeated up to here.</summary>
public readonly record struct StripSection(Vector2 Left, Vector2 Right, float Along);
