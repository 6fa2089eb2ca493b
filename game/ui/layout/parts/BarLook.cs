namespace Zintaro.UI;

/// <summary>How a progress bar looks.</summary>
/// <param name="End">The width of a round end of the two pictures, which is never stretched.</param>
public sealed record BarLook(string Track, string Fill, float Height, float End, float TextSize)
{
    /// <summary>Gold on violet, for the progress that a window is about.</summary>
    public static readonly BarLook Large = new("bar_track", "bar_fill", Height: 80, End: 45, TextSize: 40);

    /// <summary>Green, for a row of a list.</summary>
    public static readonly BarLook Small = new("progress_track_small", "progress_fill_small", Height: 40, End: 20, TextSize: 28);
}
