namespace VoZurovaRevevo.Triple;

/// <summary>Geometry in the plane of the board, for objects whose nose points up when they are not turned.</summary>
static class Steering
{
    public static Vector2 Nose(this SceneObject thing)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(thing.LocalRotation));
        return new Vector2(-sin, cos);
    }

    public static Vector2 WayTo(this SceneObject thing, Vector3 place) => new(place.X - thing.Position.X, place.Y - thing.Position.Y);

    public static float FlatDistanceTo(this SceneObject thing, Vector3 place) => thing.WayTo(place).Length();

    /// <summary>The degrees from the nose to a place, from -180 to 180; counter-clockwise is positive.</summary>
    public static float BearingOf(this SceneObject thing, Vector3 place)
    {
        var (nose, way) = (thing.Nose(), thing.WayTo(place));
        // Adding 0 turns a negative zero into a positive one: what lies straight behind is reached counter-clockwise.
        return float.RadiansToDegrees(MathF.Atan2(Vector2.Cross(nose, way) + 0f, Vector2.Dot(nose, way)));
    }

    public static void MoveAhead(this SceneObject thing, float distance) => thing.Position += new Vector3(thing.Nose() * distance, 0);
}
