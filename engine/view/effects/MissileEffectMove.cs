using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>Flies in an arc to a place, its head first.</summary>
public sealed class MissileEffectMove : Component
{
    /// <summary>How far the flight swings out, beside the way and in cells.</summary>
    const float Swing = 0.35f, Rise = 1.6f;

    Vector2 _start, _rise, _swing, _target;
    float _seconds, _flown;

    /// <summary>Leaves now and arrives after that time.</summary>
    public void FlyTo(Vector2 target, float seconds)
    {
        (_start, _target, _seconds, _flown) = (new Vector2(Position.X, Position.Y), target, seconds, 0);
        var way = target - _start;
        // To the side on which there is more room to turn into the way.
        var side = way.X > 0 ? 1 : -1;
        _rise = _start + new Vector2(-side * 0.5f, Rise);
        _swing = target + new Vector2(-way.Y, way.X) * (Swing * side) + new Vector2(0, 0.6f);
        Object.LocalRotation = 90;
    }

    /// <summary>Vanishes; the pool may use it again.</summary>
    public void End() => Object.Active = false;

    protected override void OnDisabled() => _seconds = 0;

    protected override void OnStep()
    {
        if (_seconds <= 0)
            return;
        _flown = Math.Min(_flown + Clock.Step, _seconds);

        // It hangs for a moment, and then gets faster and faster.
        var part = _flown / _seconds;
        part = 0.35f * part + 0.65f * part * part * part;
        var (place, way) = At(part);
        Position = new Vector3(place, Position.Z);
        Object.LocalRotation = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
    }

    /// <summary>The place on the arc, and where it leads from there.</summary>
    (Vector2 Place, Vector2 Way) At(float t)
    {
        var rest = 1 - t;
        var place = rest * rest * rest * _start + 3 * rest * rest * t * _rise + 3 * rest * t * t * _swing + t * t * t * _target;
        var way = rest * rest * (_rise - _start) + 2 * rest * t * (_swing - _rise) + t * t * (_target - _swing);
        return (place, way);
    }
}
