using System.Text;

namespace Zintaro.Platform;

/// <summary>Reads whole characters, some of which take two places in a text.</summary>
static class Characters
{
    public static int At(string text, int index) => Rune.TryGetRuneAt(text, index, out var rune) ? rune.Value : Rune.ReplacementChar.Value;

    public static int Length(string text, int index) => char.IsSurrogatePair(text, index) ? 2 : 1;
}
