namespace VoZurovaRevevo.Triple;

/// <summary>Throws an object along a parabola from one object to another, once a second.</summary>
public sealed class MissileEffectMove2 : Component
{
    /// <summary>Ends whose heights differ by less are level.</summary>
    const float Level = 0.1f;

    public SceneObject? someObject { get; set; }

    /// <summary>The part of the way that the object has come.</summary>
    public float objectT { get; private set; }

    /// <summary>Where the throw begins.</summary>
    public SceneObject? Ta { get; set; }

    /// <summary>Where it ends.</summary>
    public SceneObject? Tb { get; set; }

    /// <summary>How high it goes.</summary>
    public float h { get; set; }

    public Vector3 a { get; private set; }

    public Vector3 b { get; private set; }

    public static Vector3 SampleParabola(Vector3 start, Vector3 end, float height, float t)
    {
        var travel = end - start;
        var bump = (1 - (2 * t - 1) * (2 * t - 1)) * height;
        var up = Math.Abs(travel.Y) < Level
            ? Vector3.UnitY
            : Vector3.Cross(Vector3.Cross(travel, travel with { Y = 0 }), travel) * (travel.Y > 0 ? -1 : 1);
        // A throw straight up or down has no side to bow to.
        return start + travel * t + (up == Vector3.Zero ? up : Vector3.Normalize(up) * bump);
    }

    protected override void OnStep()
    {
        if (Ta.Alive() is not { } from || Tb.Alive() is not { } to)
            return;
        a = from.Position;
        b = to.Position;
        if (someObject.Alive() is not { } thrown)
            return;
        objectT = (float)(Clock.Now % 1);
        thrown.Position = SampleParabola(a, b, h, objectT);
    }
}
