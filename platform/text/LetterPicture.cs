namespace Zintaro.Platform;

/// <summary>A letter on its page, in pixels, and the way from its place on the baseline to its top left corner.</summary>
readonly record struct LetterPicture(Texture? Page, int X, int Y, int Width, int Height, int Left, int Top);
