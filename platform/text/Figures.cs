namespace Zintaro.Platform;

/// <summary>The game's own figures, as round as its jewels, and the signs that stand among them.</summary>
static class Figures
{
    /// <summary>All digits but the slim 1 are equally wide, so that a number does not jump while it counts.</summary>
    public static readonly DrawnTypeface Face = new(
        new('0', 37, "M18.5 0C31 0 37 12 37 30S31 60 18.5 60 0 48 0 30 6 0 18.5 0Z"),
        new('1', 21, "M2 9L16 0V60"),
        new('2', 37, "M1 18A17.5 18 0 1 1 31 31L1 60H37"),
        new('3', 37, "M5 10A14.5 14 0 1 1 17 28A18 16 0 1 1 1 48"),
        new('4', 37, "M30 60V0L-3 46H40"),
        new('5', 37, "M33 0H8L5 27.9A18.5 18.5 0 1 1 1 49.8"),
        new('6', 37, "M27 0L3.8 30.2A18.5 18.5 0 1 0 33.2 52.8A18.5 18.5 0 1 0 3.8 30.2"),
        new('7', 37, "M1 0H36L14 60"),
        new('8', 37, "M18.5 28A15 14 0 1 1 18.6 28A18.5 16 0 1 1 18.5 28"),
        new('9', 37, "M10 60L33.2 29.8A18.5 18.5 0 1 0 3.8 7.2A18.5 18.5 0 1 0 33.2 29.8"),
        new('+', 30, "M0 33H30M15 18V48"),
        new('-', 22, "M0 33H22"),
        new('x', 31, "M-1 27L30 61M30 27L-1 61", Stroke: 11),
        new(':', 0, "M0 22h.1M0 56h.1"),
        new('/', 24, "M24 -3L0 63"),
        new('%', 56, "M44 0L12 60M11 0A11 12 0 1 1 10.9 0ZM45 36A11 12 0 1 1 44.9 36Z", Stroke: 9),
        new(',', 4, "M4 58L0 69"),
        new('.', 0, "M0 60h.1"));

    /// <summary>Whether a character is a digit, or a sign beside one.</summary>
    public static bool Has(string text, int index) =>
        IsDigit(text, index) || (Face.Has(text[index]) && (IsDigit(text, index - 1) || IsDigit(text, index + 1)));

    /// <summary>Gives each 1 the room of the other digits, and puts it in the middle of that.</summary>
    public static void MakeEven(Span<Letter> letters)
    {
        var missing = Face.WidthOf('0') - Face.WidthOf('1');
        foreach (ref var letter in letters)
            if (letter.Face == Face && letter.Id == '1')
                letter = letter with { Width = letter.Width + missing, Offset = letter.Offset with { X = missing / 2 } };
    }

    static bool IsDigit(string text, int index) => index >= 0 && index < text.Length && char.IsAsciiDigit(text[index]);
}
