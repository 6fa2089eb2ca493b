namespace Zintaro.Platform;

/// <summary>How a text is painted. All widths are shares of its size.</summary>
public sealed record Lettering
{
    /// <summary>White with a rim and its shadow, for texts on coloured surfaces.</summary>
    public static Lettering Rimmed(Color rim) => new() { Rim = rim, Spacing = 0.03f };

    /// <summary>One colour without a rim, for texts on paper.</summary>
    public static Lettering Plain(Color color) => new() { Top = color, Bottom = color };

    /// <summary>The colour at the top of a capital; it turns into <see cref="Bottom"/> towards the line.</summary>
    public Color Top { get; init; } = Color.White;

    public Color Bottom { get; init; } = Color.White;

    /// <summary>The colour around the letters and just below them.</summary>
    public Color? Rim { get; init; }

    public float RimWidth { get; init; } = 0.08f;

    /// <summary>How far the rim reaches further down, as a shadow.</summary>
    public float Drop { get; init; } = 0.03f;

    /// <summary>The width of the round stroke that makes the letters fuller and softer.</summary>
    public float Stroke { get; init; } = 0.04f;

    /// <summary>Added between two letters.</summary>
    public float Spacing { get; init; }

    /// <summary>Whether the slim 1 takes as much room as the other digits, so that a running time stands still.</summary>
    public bool EvenFigures { get; init; }

    /// <summary>From one line to the next.</summary>
    public float LineHeight { get; init; } = 1.2f;
}
