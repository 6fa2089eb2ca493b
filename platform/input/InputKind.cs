namespace Zintaro.Platform;

enum InputKind : byte
{
    PointerMoved,
    PointerPressed,
    PointerReleased,
    WheelTurned,
    KeyPressed,
    KeyReleased,
    Typed,
    TouchMoved,
    TouchEnded,
    AllReleased,
}
