/// <summary>Scrolls a chapter. The wheel counts wherever the pointer is, unless a window is open.</summary>
public sealed class MapScroll : ScrollView
{
    /// <summary>About the rise from one level to the next.</summary>
    public const float Notch = 130;

    const float NotchTime = 0.3f;

    Tween? _glide;
    float _goal;

    /// <summary>The player has taken hold of the map or turned the wheel.</summary>
    public event Action? Touched;

    /// <summary>The content's y as the map counts it: 0 at the chapter's lower end, and negative above.</summary>
    public float ContentY
    {
        get => Distance - Farthest;
        set => JumpTo(Farthest + value);
    }

    // OnStep answers the wheel, also over what is no part of this view.
    protected override void Roll()
    {
    }

    protected override void OnPressed()
    {
        base.OnPressed();
        Touched?.Invoke();
    }

    protected override void OnStep()
    {
        base.OnStep();
        var pointer = World.Input.Pointer;
        if (pointer.Wheel == 0 || pointer.IsHeld(0) || Transition.IsUnderWay || !PopupManager.Instance.NothingIsShowing())
            return;

        Touched?.Invoke();
        var way = -pointer.Wheel * Notch;
        var goesOn = _glide is { IsDone: false } && (_goal - Distance) * way > 0;
        _goal = Math.Clamp((goesOn ? _goal : Distance) + way, 0, Farthest);
        _glide = ScrollTo(_goal, NotchTime).Ease(Ease.OutCubic);
    }
}
