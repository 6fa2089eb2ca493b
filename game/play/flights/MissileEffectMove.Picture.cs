namespace VoZurovaRevevo.Triple;

/// <content>Shows the flight a little beside its way: missiles that leave one after the other fan out, and none is lost beyond the edge of the board.</content>
public sealed partial class MissileEffectMove
{
    /// <summary>How many cells one lane lies beside the next.</summary>
    const float LaneWidth = 0.8f;

    /// <summary>The lanes join from here on, in cells before the target.</summary>
    const float JoiningDistance = 3;

    /// <summary>The most that a missile drifts away from its way or back to it, in cells a step.</summary>
    const float DriftOut = 0.045f, DriftBack = 0.12f;

    /// <summary>How near to the first and the last column a missile begins to bend along the edge, and how far it still gets.</summary>
    const float EdgeBegins = 0.3f, EdgeGives = 0.5f;

    /// <summary>The part of a change of course by which it turns in a step.</summary>
    const float Turning = 0.2f;

    /// <summary>How much longer a missile gets for each cell a step that it is faster than in a turn.</summary>
    const float StretchOfSpeed = 0.6f;

    float _drift;

    /// <summary>Where the missile was seen in the step before.</summary>
    Vector3 _seen;

    /// <summary>All that is seen of the missile.</summary>
    public SceneObject? Picture { get; set; }

    /// <summary>Where it flies: to the left of its way (-1), on it (0), or to the right (1).</summary>
    public int Lane { get; set; }

    void MovePicture()
    {
        if (Picture is not { } picture || state is State.dead)
            return;
        var lane = Lane * LaneWidth * Math.Min(1, Object.FlatDistanceTo(targetPos) / JoiningDistance);
        var drift = Math.Abs(lane) > Math.Abs(_drift) ? DriftOut : DriftBack;
        _drift = Math.Clamp(lane, _drift - drift, _drift + drift);

        var nose = Object.Nose();
        var place = Position + new Vector3(nose.Y, -nose.X, 0) * _drift;
        picture.Position = place with { X = KeepInside(place.X) };
        if (state is not State.ani)
            picture.LocalRotation += (Object.BearingOf(Position + picture.Position - _seen) - picture.LocalRotation) * Turning;
        _seen = picture.Position;
        var stretch = Math.Max(0, speed - ROTATE_speed) * StretchOfSpeed;
        picture.LocalScale = new Vector2(1 - stretch / 2, 1 + stretch);
    }

    /// <summary>Beyond the first and the last column a place comes less and less near to the edge.</summary>
    static float KeepInside(float column)
    {
        const float middle = LastCell / 2, free = middle - EdgeBegins;
        var beyond = Math.Abs(column - middle) - free;
        return beyond <= 0 ? column : middle + Math.Sign(column - middle) * (free + EdgeGives * (1 - MathF.Exp(-beyond / EdgeGives)));
    }
}
