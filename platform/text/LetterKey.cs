namespace Zintaro.Platform;

/// <summary>Names a drawn letter: its shape, its size in pixels, and how much is added around it.</summary>
/// <param name="Stroke">The width of the stroke around the outline, in quarters of a pixel.</param>
/// <param name="Drop">How far it reaches further down, in quarters of a pixel.</param>
readonly record struct LetterKey(Typeface Face, ushort Id, short Size, short Stroke, short Drop);
