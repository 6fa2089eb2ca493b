using System.Numerics;

namespace Zintaro.Platform;

/// <summary>Calls when it is clicked, and gives way under the finger.</summary>
public class Button : Touchable
{
    const float PressedScale = 0.94f, PressTime = 0.05f;
    const float ReboundScale = 1.04f, ReboundTime = 0.07f;

    Vector2 _restingScale;
    Tween? _motion;
    bool _isDown;

    public event Action? Clicked;

    /// <summary>Whether it answers. One that does not still keeps the click from what lies beneath.</summary>
    public bool Clickable { get; set; } = true;

    protected internal override void OnPressed()
    {
        if (!Clickable)
            return;
        if (_motion is null or { IsDone: true })
            _restingScale = Object.LocalScale;
        _isDown = true;
        Scale(PressedScale, PressTime);
    }

    protected internal override void OnReleased()
    {
        if (!_isDown)
            return;
        _isDown = false;
        Scale(ReboundScale, ReboundTime).Then(() => Scale(1, ReboundTime));
    }

    protected internal override void OnClicked()
    {
        if (Clickable)
            Clicked?.Invoke();
    }

    protected internal override void OnDisabled()
    {
        if (!_isDown && _motion is null or { IsDone: true })
            return;
        _isDown = false;
        _motion?.Stop();
        Object.LocalScale = _restingScale;
    }

    Tween Scale(float scale, float seconds)
    {
        _motion?.Stop();
        return _motion = Object.ScaleTo(_restingScale * scale, seconds).Unscaled();
    }
}
