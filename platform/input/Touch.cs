namespace Zintaro.Platform;

/// <summary>A finger on the screen; its place is in pixels from the window's bottom left corner.</summary>
public readonly record struct Touch(int Id, Vector2 Position);
