namespace Zintaro.Platform;

/// <summary>A line of a text: its letters and its width as a share of the text's size.</summary>
readonly record struct TextLine(int First, int Count, float Width);
