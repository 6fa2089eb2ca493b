using System.Collections.Frozen;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>Which of our keys a key symbol of the windowing library stands for.</summary>
static class KeyMap
{
    /// <summary>Keys that type no character are numbered by their place on the keyboard, with this bit set.</summary>
    const int Place = 1 << 30;

    static readonly FrozenDictionary<int, Key> Keys = new Dictionary<int, Key>(
    [
        .. Row('a', Key.A, 26), .. Row('0', Key.D0, 10), .. Row(Place | 89, Key.D1, 9), .. Row(Place | 58, Key.F1, 12),
        new(27, Key.Back), new(Place | 270, Key.Back),
        new(13, Key.Enter), new(Place | 88, Key.Enter),
        new(' ', Key.Space), new(9, Key.Tab), new(8, Key.Backspace), new(127, Key.Delete),
        new(Place | 73, Key.Insert), new(Place | 74, Key.Home), new(Place | 75, Key.PageUp), new(Place | 77, Key.End), new(Place | 78, Key.PageDown),
        new(Place | 79, Key.Right), new(Place | 80, Key.Left), new(Place | 81, Key.Down), new(Place | 82, Key.Up),
        new(Place | 224, Key.Control), new(Place | 225, Key.Shift), new(Place | 226, Key.Alt), new(Place | 227, Command),
        new(Place | 228, Key.Control), new(Place | 229, Key.Shift), new(Place | 230, Key.Alt), new(Place | 231, Command),
        new('+', Key.Plus), new('=', Key.Plus), new(Place | 87, Key.Plus), new('-', Key.Minus), new(Place | 86, Key.Minus),
        new(',', Key.Comma), new('.', Key.Period), new(Place | 98, Key.D0),
    ]).ToFrozenDictionary();

    /// <summary>A Mac makes shortcuts with the command key.</summary>
    static Key Command => OperatingSystem.IsMacOS() ? Key.Control : Key.None;

    public static Key Find(int symbol) => Keys.GetValueOrDefault(symbol);

    /// <summary>Whether a key goes to the full screen and back: F11, or Enter together with Alt.</summary>
    public static bool IsFullScreen(int symbol, ushort modifiers)
    {
        const ushort alt = 0x0300;
        return Find(symbol) switch { Key.F11 => true, Key.Enter => (modifiers & alt) != 0, _ => false };
    }

    public static bool IsLeftControl(int symbol) => symbol is (Place | 224) or (Place | 227) && Find(symbol) == Key.Control;

    static IEnumerable<KeyValuePair<int, Key>> Row(int symbol, Key first, int count) =>
        Enumerable.Range(0, count).Select(i => KeyValuePair.Create(symbol + i, (Key)((int)first + i)));
}
