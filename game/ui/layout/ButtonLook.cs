namespace Zintaro.UI;

/// <summary>How a button with a text looks. A window has one green button: the next step.</summary>
public sealed record ButtonLook(string Picture, Lettering Lettering)
{
    /// <summary>The height of a button whose <see cref="Scale"/> is 1.</summary>
    public const float Height = 179;

    const float SecondScale = 1.1f / 1.4f, SmallScale = 0.85f / 1.4f;

    public static readonly ButtonLook Green = new("button_green", Letterings.OnGreen);

    /// <summary>The second choice.</summary>
    public static readonly ButtonLook Blue = new("button_blue", Letterings.OnBlue) { Scale = SecondScale, TextSize = 66 };

    /// <summary>Gives something up.</summary>
    public static readonly ButtonLook Red = Blue with { Picture = "button_red", Lettering = Letterings.OnRed };

    /// <summary>Leads to an offer.</summary>
    public static readonly ButtonLook Yellow = Blue with { Picture = "button_yellow", Lettering = Letterings.OnGold };

    public float Scale { get; init; } = 1;

    public float TextSize { get; init; } = 84;

    /// <summary>The width of a button with a short text.</summary>
    public float Width { get; init; } = 520;

    /// <summary>Where the text begins to shrink instead of making the button wider.</summary>
    public float LongestText { get; init; } = 576;

    /// <summary>From each end to the text. A main button can afford more.</summary>
    public float Margin => Scale < 1 ? 60 * Scale : 72 * Scale;

    /// <summary>Whether the click is left to what the button calls.</summary>
    public bool IsSilent { get; init; }

    /// <summary>The same button in the size for a row of a list or a card.</summary>
    public ButtonLook Small() => this with { Scale = SmallScale, TextSize = 50, Width = 260, LongestText = 240 };
}
