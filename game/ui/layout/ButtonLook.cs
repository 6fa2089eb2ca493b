namespace Zintaro.UI;

/// <summary>How a button with a text looks. A window has one green button: the next step.</summary>
public sealed record ButtonLook(string Picture, Color Rim, Color Shade)
{
    /// <summary>The size of a button with a short text.</summary>
    public const float Width = 520, Height = 179;

    /// <summary>Where the text begins to shrink instead of making the button wider.</summary>
    public const float LongestText = 600;

    const float SecondScale = 1.1f / 1.4f;

    public static readonly ButtonLook Green = new("button_green", Color.Hex("#0C5030"), Color.Hex("#F4FFD8"));

    public static readonly ButtonLook Blue = new("button_blue", Color.Hex("#0A2070"), Color.Hex("#DDF2FF")) { Scale = SecondScale, TextSize = 66 };

    public float Scale { get; init; } = 1;

    public float TextSize { get; init; } = 84;
}
