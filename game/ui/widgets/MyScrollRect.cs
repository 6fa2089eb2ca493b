namespace Framework;

/// <summary>Scrolls by one finger only: while more of them touch the screen it stands still.</summary>
public sealed class MyScrollRect : ScrollView
{
    bool _isDisturbed;

    protected override void OnPressed()
    {
        _isDisturbed = World.Input.Touches.Count > 1;
        if (!_isDisturbed)
            base.OnPressed();
    }

    protected override void OnPulled()
    {
        if (_isDisturbed || World.Input.Touches.Count > 1)
            OnPressed();
        if (!_isDisturbed)
            base.OnPulled();
    }
}
