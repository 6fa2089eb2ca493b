using System.Numerics;

namespace Zintaro.Platform;

/// <summary>What the player's hands do. A host, or a test, feeds it; each step sees what came since the one before.</summary>
public sealed class Input
{
    readonly HashSet<Key> _down = [];
    readonly HashSet<Key> _pressed = [];
    readonly HashSet<Key> _released = [];
    readonly List<Key> _pressedNext = [];
    readonly List<Key> _releasedNext = [];
    Pointer _next;
    string _typedNext = "";

    public Pointer Pointer { get; private set; }

    /// <summary>The text typed in this step.</summary>
    public string Typed { get; private set; } = "";

    public bool IsDown(Key key) => _down.Contains(key);

    public bool IsPressed(Key key) => _pressed.Contains(key);

    public bool IsReleased(Key key) => _released.Contains(key);

    public void MovePointer(Vector2 position) => _next = _next with { Position = position };

    public void PressPointer(int button = 0) => _next = _next with { Button = button, IsDown = true, Pressed = true };

    public void ReleasePointer() => _next = _next with { IsDown = false, Released = true };

    public void TurnWheel(float notches) => _next = _next with { Wheel = _next.Wheel + notches };

    public void Press(Key key) => _pressedNext.Add(key);

    public void Release(Key key) => _releasedNext.Add(key);

    public void Type(string text) => _typedNext += text;

    internal void Advance()
    {
        Pointer = _next;
        _next = _next with { Pressed = false, Released = false, Wheel = 0 };
        Typed = _typedNext;
        _typedNext = "";
        Take(_pressedNext, _pressed);
        Take(_releasedNext, _released);
        _down.UnionWith(_pressed);
        _down.ExceptWith(_released);
    }

    static void Take(List<Key> from, HashSet<Key> to)
    {
        to.Clear();
        foreach (var key in from)
            to.Add(key);
        from.Clear();
    }
}
