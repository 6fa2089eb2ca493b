namespace Zintaro.Platform;

/// <summary>A page of pixels that pictures are cut from. The window keeps its copy on the graphics card.</summary>
public sealed partial class Texture(string name, int width, int height)
{
    public string Name { get; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Red, green, blue, alpha, premultiplied, from the top row down; null when only the window has them.</summary>
    public byte[]? Pixels
    {
        get => field ??= Reader?.Invoke();
        set;
    }

    /// <summary>Gets the pixels of a shipped page whenever they are needed; nobody keeps them once the window has its copy.</summary>
    public Func<byte[]>? Reader { get; init; }

    /// <summary>Rises with each change of the pixels, so that the window knows when its copy is old.</summary>
    public int Version { get; set; }

    /// <summary>The window's own copy.</summary>
    public object? Device { get; set; }
}
