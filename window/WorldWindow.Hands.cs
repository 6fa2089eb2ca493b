using System.Numerics;
using System.Runtime.InteropServices;
using Zintaro.Platform;
using Mouse = Microsoft.Xna.Framework.Input.Mouse;
using MouseCursor = Microsoft.Xna.Framework.Input.MouseCursor;

namespace Zintaro.Window;

/// <content>
/// What the player's hands do. Each event is passed on as it comes: asking for the mouse once a frame would miss a quick click.
/// </content>
public partial class WorldWindow
{
    /// <summary>The id under which the left button is reported as a finger.</summary>
    const int MouseFinger = int.MinValue;

    Sdl.Watch _watch = null!;
    bool _mouseIsFinger, _mouseIsHand;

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
            case SdlKind.Quit:
            case SdlKind.Window when e.WindowChange == SdlEvent.Closed:
                _world.Device.Window.IsClosing = true;
                break;
            case var _ when _isOnlyWatched:
                break;
            case SdlKind.Window when e.WindowChange == SdlEvent.Left && !_mouseIsFinger:
                input.MovePointer(Vector2.Zero);
                break;
            case SdlKind.MouseMotion:
                TakeMouse(e, null);
                break;
            case SdlKind.MouseDown or SdlKind.MouseUp:
                TakeMouse(e, e.Kind == SdlKind.MouseDown);
                break;
            case SdlKind.MouseWheel when Gui?.TakeWheel(e.Wheel) != true:
                input.TurnWheel(e.Wheel);
                break;
            case SdlKind.KeyDown when _options.KeepsPlace && KeyMap.IsFullScreen(e.KeySymbol, e.Modifiers):
                _switchesFullScreen |= e.Repeats == 0;
                break;
            case SdlKind.KeyDown or SdlKind.KeyUp when KeyMap.Find(e.KeySymbol) is not Key.None and var key:
                TakeKey(key, e.Kind == SdlKind.KeyDown);
                if (KeyMap.IsLeftControl(e.KeySymbol))
                    TakeKey(Key.LeftControl, e.Kind == SdlKind.KeyDown);
                break;
            case SdlKind.TextInput when Marshal.PtrToStringUTF8(happened + SdlEvent.Text) is { } text && Gui?.TakeText(text) != true:
                input.Type(text);
                break;
            case SdlKind.FingerDown or SdlKind.FingerMotion:
                input.MoveTouch((int)e.Finger, ToPicture(e.FingerX * Window.ClientBounds.Width, e.FingerY * Window.ClientBounds.Height));
                break;
            case SdlKind.FingerUp:
                input.EndTouch((int)e.Finger);
                break;
        }
    }

    void TakeMouse(in SdlEvent e, bool? pressed)
    {
        var input = _world.Input;
        var button = ButtonNumber(e.Button);
        var place = ToPicture(e.X, e.Y);
        input.MovePointer(place);
        var isForGui = Gui?.TakePointer(new Vector2(e.X, e.Y) * PixelsPerUnit, button, pressed) == true;
        NotePointer();

        // The game is made for a finger, which swaps while it moves. A touch screen has reported its finger itself.
        if (pressed is { } down && button == 0 && e.Mouse != SdlEvent.TouchScreen)
            _mouseIsFinger = down && !isForGui;
        if (_mouseIsFinger)
            input.MoveTouch(MouseFinger, place);
        else if (pressed == false)
            input.EndTouch(MouseFinger);

        if (isForGui)
            return;
        if (pressed == true)
            input.PressPointer(button);
        else if (pressed == false)
            input.ReleasePointer(button);
        // A finger that is lifted points at nothing.
        if (pressed == false && e.Mouse == SdlEvent.TouchScreen)
            input.MovePointer(Vector2.Zero);
    }

    /// <summary>The mouse is a hand over what can be pressed.</summary>
    void ShapeMouse()
    {
        if (_mouseIsHand == (_world.Widgets.Hovered is not null))
            return;
        _mouseIsHand = !_mouseIsHand;
        Mouse.SetCursor(_mouseIsHand ? MouseCursor.Hand : MouseCursor.Arrow);
    }

    void ReleaseHands()
    {
        _mouseIsFinger = false;
        _guiHost?.ReleaseKeys();
        _world.Input.ReleaseAll();
    }

    void TakeKey(Key key, bool down)
    {
        if (Gui?.TakeKey(key, down) == true)
            return;
        if (down)
            _world.Input.Press(key);
        else
            _world.Input.Release(key);
    }

    /// <summary>More than 1 on a high-density screen, where the system counts in larger units than pixels.</summary>
    float PixelsPerUnit => (float)GraphicsDevice.PresentationParameters.BackBufferWidth / Window.ClientBounds.Width;

    /// <summary>From the system's units, counted from the window's top left corner, to pixels from the picture's bottom left one.</summary>
    Vector2 ToPicture(float x, float y) => new(x * PixelsPerUnit - Picture.Left, Picture.Bottom - y * PixelsPerUnit);

    /// <summary>The library counts left, middle, right from 1.</summary>
    static int ButtonNumber(int button) => button switch { 1 => 0, 3 => 1, 2 => 2, _ => button - 1 };
}
