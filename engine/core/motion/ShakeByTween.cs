namespace VoZurovaRevevo.Triple;

/// <summary>Shakes its object, one shake or two in a row. What is asked for meanwhile is dropped.</summary>
public sealed class ShakeByTween : Component
{
    /// <summary>The part of a shake that is seen: a usual blast moves the board by some six pixels, and more would tire the eyes.</summary>
    const float Seen = 0.3f;

    Tween? _last;

    public void ShakeScccreen(float _duration, int num, float _x, float _y)
    {
        if (_last is null or { IsDone: true })
            _last = Shake(_duration, num, _x, _y, fades: true);
    }

    /// <summary>Shakes with all its strength first, and then until it has faded.</summary>
    public void ShakeScccreen2(float _duration, int num, float _x, float _y, float _duration2, int num2, float _x2, float _y2)
    {
        if (_last is not null and { IsDone: false })
            return;
        _last = Shake(_duration, num, _x, _y, fades: false).Then(() => _last = Shake(_duration2, num2, _x2, _y2, fades: true));
    }

    Tween Shake(float seconds, int count, float x, float y, bool fades) => Object.Shake(new Shake(seconds, x * Seen, y * Seen)
    {
        Count = count,
        Randomness = Object.LocalPosition.Z,
        Fades = fades,
    });
}
