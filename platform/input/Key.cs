namespace Zintaro.Platform;

/// <summary>The keys that the game and its tools listen to.</summary>
public enum Key : byte
{
    None,

    /// <summary>Escape, and whatever a system uses to go back.</summary>
    Back,
    Enter, Space, Tab, Delete, Backspace, Insert, Home, End, PageUp, PageDown,
    Left, Right, Up, Down,
    Control, Shift, Alt,

    /// <summary>Goes down together with <see cref="Control"/>, which stands for both keys.</summary>
    LeftControl,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    Plus, Minus, Comma, Period,
}
