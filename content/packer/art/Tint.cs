namespace Zintaro.Content;

/// <summary>The four tones that make a drawing red, green and so on. Drawings name their stops after them.</summary>
sealed record Tint(string Name, string Light, string Base, string Dark, string Rim)
{
    public static readonly Tint[] All =
    [
        new("red", "#FF9A86", "#F2203A", "#B80434", "#680222"),
        new("green", "#B6F88A", "#24C448", "#06904A", "#044A2E"),
        new("blue", "#8FDCFF", "#1F86FA", "#0C46CC", "#0A2070"),
        new("pink", "#FFBCE2", "#FA48B0", "#CC1892", "#7A0660"),
        new("yellow", "#FFF59A", "#FFC814", "#F09000", "#8A4600"),
        new("orange", "#FFD08A", "#FF7C0C", "#DC4200", "#7C1E00"),
    ];

    /// <summary>The stops of a drawing and the tones that they take.</summary>
    public IEnumerable<(string Stop, string Tone)> Stops => [("tint_light", Light), ("tint_base", Base), ("tint_dark", Dark), ("tint_rim", Rim)];
}
