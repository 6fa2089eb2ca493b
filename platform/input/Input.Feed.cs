namespace Zintaro.Platform;

/// <summary>What a host, or a test, tells about the player's hands.</summary>
public partial class Input
{
    public void MovePointer(Vector2 position) => _waiting.Add(new InputEvent(InputKind.PointerMoved, position));

    public void PressPointer(int button = 0) => _waiting.Add(new InputEvent(InputKind.PointerPressed, Number: button));

    public void ReleasePointer(int button = 0) => _waiting.Add(new InputEvent(InputKind.PointerReleased, Number: button));

    public void TurnWheel(float notches) => _waiting.Add(new InputEvent(InputKind.WheelTurned, new Vector2(0, notches)));

    /// <summary>The key went down, or repeats.</summary>
    public void Press(Key key) => _waiting.Add(new InputEvent(InputKind.KeyPressed, Number: (int)key));

    public void Release(Key key) => _waiting.Add(new InputEvent(InputKind.KeyReleased, Number: (int)key));

    public void Type(string text) => _waiting.Add(new InputEvent(InputKind.Typed, Text: text));

    /// <summary>A finger came, or moved.</summary>
    public void MoveTouch(int id, Vector2 position) => _waiting.Add(new InputEvent(InputKind.TouchMoved, position, id));

    public void EndTouch(int id) => _waiting.Add(new InputEvent(InputKind.TouchEnded, Number: id));

    /// <summary>Lets go of everything that is held: a window that loses the focus hears of no release.</summary>
    public void ReleaseAll() => _waiting.Add(new InputEvent(InputKind.AllReleased));
}
