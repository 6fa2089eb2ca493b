namespace Zintaro.Platform;

/// <summary>Shows a part of something long, which the player pulls, throws or rolls along.</summary>
public class ScrollView : Touchable, ISettles
{
    /// <summary>The time in which a throw loses two thirds of its speed.</summary>
    const float GlideTime = 0.35f;

    /// <summary>The time in which content beyond its end comes two thirds of the way back.</summary>
    const float ReturnTime = 0.07f;

    /// <summary>How much of a pull arrives when the content is beyond its end.</summary>
    const float Stretch = 0.4f;

    /// <summary>Units a notch of the wheel moves.</summary>
    const float Notch = 160;

    /// <summary>Slower than this, in units a second, the content rests.</summary>
    const float SlowestGlide = 8;

    ClipArea _clip = null!;
    float _distance;
    float _speed;
    float _grip;
    float _gripDistance;
    float _shortestThumb;
    bool _isHeld;
    Tween? _glide;

    /// <summary>Whether the content runs from left to right instead of from the top down.</summary>
    public bool IsHorizontal
    {
        get;
        set
        {
            field = value;
            HoldContent();
        }
    }

    /// <summary>What is scrolled. Its length is its own; across it is as wide as the view.</summary>
    public Frame Content => field ??= (Object.Child("content") ?? new SceneObject("content", Object)).GetOrAdd<Frame>();

    /// <summary>Shows which part is seen, on the track that is its parent. It never gets shorter than it was when it was set.</summary>
    /// <remarks>The track is hidden while all is seen.</remarks>
    public Frame? Thumb
    {
        get;
        set
        {
            field = value;
            _shortestThumb = value is null ? 0 : Along(value.Size);
        }
    }

    /// <summary>How far the content has moved from its beginning.</summary>
    public float Distance
    {
        get => _distance;
        set
        {
            _distance = value;
            Content.Offset = IsHorizontal ? new Vector2(-value, 0) : new Vector2(0, value);
        }
    }

    /// <summary>How far it can move.</summary>
    public float Farthest => MathF.Max(0, Along(Content.Size) - Along(Frame.Size));

    /// <summary>Whether the content glides or is held.</summary>
    public bool IsMoving => _isHeld || _speed != 0;

    protected internal override bool CanBePulled => true;

    /// <summary>Comes to rest at a place at once, and no farther than the content goes.</summary>
    public void JumpTo(float distance)
    {
        _speed = 0;
        _glide?.Stop();
        Distance = Math.Clamp(distance, 0, Farthest);
    }

    /// <summary>Glides to a place, and no farther than the content goes.</summary>
    public Tween ScrollTo(float distance, float seconds)
    {
        _speed = 0;
        _glide?.Stop();
        return _glide = Object.Change(Distance, Math.Clamp(distance, 0, Farthest), seconds, value => Distance = value);
    }

    public void Settle()
    {
        _clip.Area = Frame.Area;
        var across = IsHorizontal ? Content.Size with { Y = Frame.Size.Y } : Content.Size with { X = Frame.Size.X };
        if (Content.Size != across)
            Content.Size = across;
        if (Thumb?.Object.Parent?.Get<Frame>() is not { } track)
            return;

        track.Object.Active = Farthest > 0;
        var share = Along(Frame.Size) / MathF.Max(Along(Content.Size), Along(Frame.Size));
        var length = MathF.Max(_shortestThumb, Along(track.Size) * share);
        var moved = Farthest > 0 ? Math.Clamp(Distance / Farthest, 0, 1) : 0;
        var (place, size) = IsHorizontal
            ? (new Vector2(moved, Anchor.Center.Y), Thumb.Size with { X = length })
            : (new Vector2(Anchor.Center.X, 1 - moved), Thumb.Size with { Y = length });
        if (place != Thumb.Grip || size != Thumb.Size)
            Thumb.Hold(place, size);
    }

    protected internal override void OnWake()
    {
        base.OnWake();
        _clip = Object.GetOrAdd<ClipArea>();
        HoldContent();
    }

    protected internal override void OnEnabled() => World.Widgets.Join(this);

    protected internal override void OnDisabled()
    {
        World.Widgets.Leave(this);
        _isHeld = false;
        _speed = 0;
    }

    protected internal override void OnPressed()
    {
        _glide?.Stop();
        _speed = 0;
        _isHeld = true;
        _grip = Pointer;
        _gripDistance = Distance;
    }

    protected internal override void OnPulled()
    {
        var next = _gripDistance + (IsHorizontal ? _grip - Pointer : Pointer - _grip);
        var nearest = Math.Clamp(next, 0, Farthest);
        next = nearest + (next - nearest) * Stretch;
        // Halfway to what this step says: a hand that stops for one step has not stopped.
        _speed = (_speed + (next - Distance) / Clock.StepTime) / 2;
        Distance = next;
    }

    protected internal override void OnReleased() => _isHeld = false;

    protected internal override void OnStep()
    {
        if (_isHeld)
            return;

        var nearest = Math.Clamp(Distance, 0, Farthest);
        if (nearest != Distance)
        {
            _speed = 0;
            var left = (Distance - nearest) * MathF.Exp(-Clock.StepTime / ReturnTime);
            Distance = MathF.Abs(left) < 0.5f ? nearest : nearest + left;
        }
        else if (_speed != 0)
        {
            Distance += _speed * Clock.StepTime;
            _speed *= MathF.Exp(-Clock.StepTime / GlideTime);
            if (MathF.Abs(_speed) < SlowestGlide)
                _speed = 0;
        }
    }

    /// <summary>Reacts to the mouse wheel, when the pointer is over the view.</summary>
    protected internal virtual void Roll()
    {
        var end = World.Input.Pointer.Wheel < 0 ? Farthest : 0;
        if (Distance != end)
            _speed -= World.Input.Pointer.Wheel * Notch / GlideTime;
    }

    /// <summary>Lets the content begin in the upper left corner and reach across the view.</summary>
    void HoldContent()
    {
        if (Object is null)
            return;
        Content.Grip = Anchor.TopLeft;
        (Content.AnchorLow, Content.AnchorHigh) = IsHorizontal ? (Anchor.BottomLeft, Anchor.TopLeft) : (Anchor.TopLeft, Anchor.TopRight);
    }

    /// <summary>The pointer's place along the view, in its units.</summary>
    float Pointer => Along(Object.ToLocal(World.Widgets.PointerPlace));

    float Along(Vector2 size) => IsHorizontal ? size.X : size.Y;
}
