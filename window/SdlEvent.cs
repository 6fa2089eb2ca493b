using System.Runtime.InteropServices;

namespace Zintaro.Window;

/// <summary>An event as the windowing library lays it out; which fields count depends on the kind.</summary>
[StructLayout(LayoutKind.Explicit, Size = 56)]
readonly struct SdlEvent
{
    /// <summary>Where a typed text begins: up to 32 bytes of UTF-8, ended by a zero.</summary>
    public const int Text = 12;

    /// <summary>The <see cref="Mouse"/> of the events that the library makes up for a finger.</summary>
    public const uint TouchScreen = uint.MaxValue;

    /// <summary>The <see cref="WindowChange"/> that asks to close the window.</summary>
    public const byte Closed = 14;

    /// <summary>The <see cref="WindowChange"/> that tells that the mouse has left the window.</summary>
    public const byte Left = 11;

    [FieldOffset(0)] public readonly SdlKind Kind;
    [FieldOffset(12)] public readonly uint Mouse;
    [FieldOffset(12)] public readonly byte WindowChange;

    /// <summary>Not 0 when a key is only held.</summary>
    [FieldOffset(13)] public readonly byte Repeats;
    [FieldOffset(16)] public readonly byte Button;
    [FieldOffset(20)] public readonly int KeySymbol;
    [FieldOffset(24)] public readonly ushort Modifiers;
    [FieldOffset(20)] public readonly int X;
    [FieldOffset(24)] public readonly int Y;
    [FieldOffset(32)] public readonly float Wheel;
    [FieldOffset(16)] public readonly long Finger;

    /// <summary>The finger's place, as a part of the window.</summary>
    [FieldOffset(24)] public readonly float FingerX;
    [FieldOffset(28)] public readonly float FingerY;
}
