namespace Zintaro.Platform;

/// <summary>A letter that is one round stroke. All measures are hundredths of a text's size.</summary>
/// <param name="Width">The room that its middle line takes across, beginning at 0.</param>
/// <param name="Line">The way of the pen, as in an SVG path.</param>
/// <param name="Stroke">How thick the pen is.</param>
readonly record struct DrawnLetter(char Character, float Width, string Line, float Stroke = DrawnTypeface.UsualStroke);
