using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>Turns what the player's hands do into actions. It knows no board, only where a gesture began.</summary>
public sealed class ControlKit : Component
{
    /// <summary>Two taps that follow each other faster are one action.</summary>
    const float DoubleTapDelay = 0.3f;

    /// <summary>A finger must cross this part of the screen's width to swipe.</summary>
    const int WidthsPerSwipe = 25;

    double _lastTap = double.NegativeInfinity;
    double _began;
    bool _byFinger;
    bool _isDone = true;

    /// <summary>The one of the scene.</summary>
    public static ControlKit? current => World.Current.Scenes.FindAny<ControlKit>();

    /// <summary>Who hears of the actions.</summary>
    public Action<Actions>? OnSwipe { get; set; }

    /// <summary>Where the last gesture began, in pixels.</summary>
    public Vector2 TouchPosition { get; private set; }

    /// <summary>The speed from which a finger swipes, in pixels a second.</summary>
    public float minimumVelocity { get; set; }

    protected override void OnWake()
    {
        minimumVelocity = Engine.Instance.engineConfig.Get(Tunables.swipeMinVelocity);
        DebugWrap.Log($"minimumVelocity is:{minimumVelocity}", debugLogColor.yellow);
    }

    protected override void OnStep()
    {
        if (World.Input.IsPressed(Key.Back))
            OnSwipe?.Invoke(Actions.Escape);

        var pointer = World.Input.Pointer;
        if (World.Input.Touches.Count > 1)
            _isDone = true;
        else if (pointer is { Pressed: true, Button: 0 })
            Begin(pointer.Position);
        else if (!_isDone && pointer is { Released: true, Button: 0 })
            End(pointer.Position);
        else if (!_isDone && _byFinger && pointer.IsDown)
            Move(pointer.Position);
    }

    void Begin(Vector2 place)
    {
        TouchPosition = place;
        _began = Clock.UnscaledNow;
        _byFinger = World.Input.Touches.Count > 0;
        _isDone = false;
        OnSwipe?.Invoke(Actions.Touch);
    }

    /// <summary>A finger swipes as soon as it is fast and far enough.</summary>
    void Move(Vector2 place)
    {
        var way = place - TouchPosition;
        var speed = way.Length() / (Clock.UnscaledNow - _began);
        if (speed > minimumVelocity && way.Length() > World.Drawing.Screen.X / WidthsPerSwipe)
            Swipe(way);
    }

    /// <summary>The mouse swipes when it is let go elsewhere.</summary>
    void End(Vector2 place)
    {
        if (_byFinger || place == TouchPosition)
            Tap();
        else
            Swipe(place - TouchPosition);
    }

    void Swipe(Vector2 way)
    {
        _isDone = true;
        _lastTap = double.NegativeInfinity;
        OnSwipe?.Invoke(Math.Abs(way.X) > Math.Abs(way.Y)
            ? way.X > 0 ? Actions.Right : Actions.Left
            : way.Y > 0 ? Actions.Up : Actions.Down);
    }

    void Tap()
    {
        _isDone = true;
        var isSecond = Clock.UnscaledNow - _lastTap < DoubleTapDelay;
        _lastTap = isSecond ? double.NegativeInfinity : Clock.UnscaledNow;
        OnSwipe?.Invoke(isSecond ? Actions.DoubleTap : Actions.Tap);
    }
}
