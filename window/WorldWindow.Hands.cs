using System.Numerics;
using System.Runtime.InteropServices;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <content>
/// What the player's hands do. Each event is passed on as it comes: asking for the mouse once a frame would miss a quick click.
/// </content>
public partial class WorldWindow
{
    Sdl.Watch _watch = null!;

    void WatchHands()
    {
        _watch = (_, happened) =>
        {
            Take(Marshal.PtrToStructure<SdlEvent>(happened), happened);
            return 0;
        };
        Sdl.AddWatch(_watch, 0);
    }

    void Take(in SdlEvent e, nint happened)
    {
        var input = _world.Input;
        switch (e.Kind)
        {
            case SdlKind.MouseMotion:
                input.MovePointer(ToPicture(e.X, e.Y));
                break;
            case SdlKind.MouseDown:
                input.MovePointer(ToPicture(e.X, e.Y));
                input.PressPointer(ButtonNumber(e.Button));
                break;
            case SdlKind.MouseUp:
                input.MovePointer(ToPicture(e.X, e.Y));
                input.ReleasePointer(ButtonNumber(e.Button));
                break;
            case SdlKind.MouseWheel:
                input.TurnWheel(e.Wheel);
                break;
            case SdlKind.KeyDown when KeyMap.Find(e.KeySymbol) is not Key.None and var key:
                input.Press(key);
                break;
            case SdlKind.KeyUp when KeyMap.Find(e.KeySymbol) is not Key.None and var key:
                input.Release(key);
                break;
            case SdlKind.TextInput:
                input.Type(Marshal.PtrToStringUTF8(happened + SdlEvent.Text)!);
                break;
            case SdlKind.FingerDown or SdlKind.FingerMotion:
                input.MoveTouch((int)e.Finger, ToPicture(e.FingerX * Window.ClientBounds.Width, e.FingerY * Window.ClientBounds.Height));
                break;
            case SdlKind.FingerUp:
                input.EndTouch((int)e.Finger);
                break;
        }
    }

    /// <summary>From the system's units, counted from the window's top left corner, to pixels from the picture's bottom left one.</summary>
    Vector2 ToPicture(float x, float y)
    {
        var pixels = (float)GraphicsDevice.PresentationParameters.BackBufferWidth / Window.ClientBounds.Width;
        return new Vector2(x * pixels - Picture.Left, Picture.Bottom - y * pixels);
    }

    /// <summary>The library counts left, middle, right from 1.</summary>
    static int ButtonNumber(int button) => button switch { 1 => 0, 3 => 1, 2 => 2, _ => button - 1 };
}
