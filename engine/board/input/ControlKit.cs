namespace VoZurovaRevevo.Triple;

/// <summary>Turns what the player's hands do into actions. It knows no board, only where a gesture began.</summary>
/// <remarks>A gesture that begins on a widget is not heard, unless the widget has <see cref="Widget.LetsGesturesThrough"/>.</remarks>
public sealed class ControlKit : Component
{
    /// <summary>Two taps that follow each other faster are one action.</summary>
    const float DoubleTapDelay = 0.3f;

    /// <summary>To swipe, a finger must cross the width of the screen divided by this.</summary>
    const int WidthsPerSwipe = 25;

    double _lastTap = double.NegativeInfinity;
    double _began;
    bool _byFinger;
    bool _isDone = true;

    /// <summary>The one in the open scene.</summary>
    public static ControlKit? current => World.Current.Scenes.FindAny<ControlKit>();

    /// <summary>Who hears of the actions.</summary>
    public Action<Actions>? OnSwipe { get; set; }

    /// <summary>Where the last gesture began, in pixels.</summary>
    public Vector2 TouchPosition { get; private set; }

    /// <summary>The speed from which a finger swipes, in pixels a second.</summary>
    public float minimumVelocity { get; set; }

    /// <summary>In pixels. Only a tool's window is wider than high, and its board is no wider for that.</summary>
    float MinimumSwipeDistance => Math.Min(World.Drawing.Screen.X, World.Drawing.Screen.Y) / WidthsPerSwipe;

    protected override void OnWake()
    {
        minimumVelocity = Engine.Instance.engineConfig.Get(Tunables.swipeMinVelocity);
        DebugWrap.Log($"minimumVelocity is:{minimumVelocity}", debugLogColor.yellow);
    }

    protected override void OnStep()
    {
        if (World.Input.IsPressed(Key.Back))
            _OnSwipeEvent(Actions.Escape);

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

    void _OnSwipeEvent(Actions action) => OnSwipe?.Invoke(action);

    void Begin(Vector2 place)
    {
        _isDone = World.Widgets.KeepsGesture;
        if (_isDone)
            return;

        TouchPosition = place;
        _began = Clock.UnscaledNow;
        _byFinger = World.Input.Touches.Count > 0;
        _OnSwipeEvent(Actions.Touch);
    }

    void Move(Vector2 place)
    {
        if (IsSwipe(place - TouchPosition))
            Swipe(place - TouchPosition);
    }

    /// <summary>The last movement of a flick comes in the same step as its release, so it is tested here too.</summary>
    void End(Vector2 place)
    {
        if (IsSwipe(place - TouchPosition))
            Swipe(place - TouchPosition);
        else
            Tap();
    }

    /// <summary>A finger must be fast and far enough; for a mouse any distance counts.</summary>
    bool IsSwipe(Vector2 way) => _byFinger
        ? way.Length() > MinimumSwipeDistance && way.Length() / (Clock.UnscaledNow - _began) > minimumVelocity
        : way != Vector2.Zero;

    void Swipe(Vector2 way)
    {
        _isDone = true;
        _lastTap = double.NegativeInfinity;
        _OnSwipeEvent(Math.Abs(way.X) > Math.Abs(way.Y)
            ? way.X > 0 ? Actions.Right : Actions.Left
            : way.Y > 0 ? Actions.Up : Actions.Down);
    }

    void Tap()
    {
        _isDone = true;
        var isSecond = Clock.UnscaledNow - _lastTap < DoubleTapDelay;
        _lastTap = isSecond ? double.NegativeInfinity : Clock.UnscaledNow;
        _OnSwipeEvent(isSecond ? Actions.DoubleTap : Actions.Tap);
    }
}
