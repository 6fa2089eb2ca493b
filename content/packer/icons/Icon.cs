namespace Zintaro.Content;

/// <summary>One icon of the editor to be made; each property is a column of the icon list.</summary>
sealed record Icon(string Tab, string Name, string[] Pictures)
{
    /// <summary>Below the tab's folder; empty for none.</summary>
    public string Folder { get; init; } = "";

    /// <summary>A few letters in the lower right corner.</summary>
    public string Badge { get; init; } = "";

    /// <summary>A small picture in that corner, or null.</summary>
    public string? Sign { get; init; }

    /// <summary>In degrees, clockwise.</summary>
    public int Turn { get; init; }

    /// <summary>Multiplies the colours.</summary>
    public string Tone { get; init; } = "#FFFFFF";

    public string File => string.Join('/', new[] { "Tool/NIcon", Tab, Folder, $"{Name}.png" }.Where(part => part.Length > 0));
}
