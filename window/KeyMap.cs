using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>Which of our keys a key symbol of the windowing library stands for.</summary>
static class KeyMap
{
    /// <summary>Keys that type no character are numbered by their place on the keyboard, with this bit set.</summary>
    const int Place = 1 << 30;

    [ProcessWide("Which key is which is the same in all worlds.")]
    static readonly Dictionary<int, Key> Keys = new()
    {
        [27] = Key.Back, [Place | 270] = Key.Back,
        [13] = Key.Enter, [Place | 88] = Key.Enter,
        [' '] = Key.Space, [9] = Key.Tab, [8] = Key.Backspace, [127] = Key.Delete,
        [Place | 73] = Key.Insert, [Place | 74] = Key.Home, [Place | 75] = Key.PageUp, [Place | 77] = Key.End, [Place | 78] = Key.PageDown,
        [Place | 79] = Key.Right, [Place | 80] = Key.Left, [Place | 81] = Key.Down, [Place | 82] = Key.Up,
        [Place | 224] = Key.Control, [Place | 225] = Key.Shift, [Place | 226] = Key.Alt,
        [Place | 228] = Key.Control, [Place | 229] = Key.Shift, [Place | 230] = Key.Alt,
        ['+'] = Key.Plus, ['='] = Key.Plus, [Place | 87] = Key.Plus, ['-'] = Key.Minus, [Place | 86] = Key.Minus,
        [','] = Key.Comma, ['.'] = Key.Period, [Place | 98] = Key.D0,
    };

    static KeyMap()
    {
        Add('a', Key.A, 26);
        Add('0', Key.D0, 10);
        Add(Place | 89, Key.D1, 9);
        Add(Place | 58, Key.F1, 12);
        // Shortcuts are made with the command key there.
        if (OperatingSystem.IsMacOS())
            Keys[Place | 227] = Keys[Place | 231] = Key.Control;
    }

    public static Key Find(int symbol) => Keys.GetValueOrDefault(symbol);

    static void Add(int symbol, Key first, int count)
    {
        for (var i = 0; i < count; i++)
            Keys[symbol + i] = (Key)((int)first + i);
    }
}
