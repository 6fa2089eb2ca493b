namespace VoZurovaRevevo.Triple;

/// <summary>The look of a dart in flight: it points where it goes.</summary>
public sealed class Dart : Component
{
    Vector3 _before;

    /// <summary>Leaves only the trail to be seen.</summary>
    public void Hide()
    {
        foreach (var picture in Object.GetAllBelow<SpriteView>())
            picture.Object.Active = false;
    }

    protected override void OnEnabled() => _before = Position;

    protected override void OnLateStep()
    {
        if (Position != _before)
            Object.LocalRotation += Object.BearingOf(2 * Position - _before);
        _before = Position;
    }
}
