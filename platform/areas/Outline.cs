namespace Zintaro.Platform;

/// <summary>Where an area lies in the world: a middle, half a width and half a height that may be turned, and a rim around them.</summary>
readonly struct Outline
{
    readonly Vector2 _center;
    readonly Vector2 _right;
    readonly Vector2 _up;
    readonly float _radius;

    public Outline(Vector2 center, Vector2 size, float radius, in Matrix3x2 toWorld)
    {
        _center = Vector2.Transform(center, toWorld);
        var right = Vector2.TransformNormal(Vector2.UnitX, toWorld);
        if (radius > 0)
        {
            _radius = radius * right.Length();
            return;
        }

        _right = right * (size.X / 2);
        _up = Vector2.TransformNormal(Vector2.UnitY, toWorld) * (size.Y / 2);
    }

    /// <summary>Two outlines are apart if some line runs between them: along a side of either, or across the way from one middle to the other.</summary>
    public bool Touches(in Outline other)
    {
        var way = other._center - _center;
        return !(Apart(other, way, way) || Apart(other, way, _right) || Apart(other, way, _up) || Apart(other, way, other._right) || Apart(other, way, other._up));
    }

    bool Apart(in Outline other, Vector2 way, Vector2 direction)
    {
        var length = direction.Length();
        return length > 0 && MathF.Abs(Vector2.Dot(way, direction)) > Reach(direction, length) + other.Reach(direction, length);
    }

    float Reach(Vector2 direction, float length) =>
        MathF.Abs(Vector2.Dot(_right, direction)) + MathF.Abs(Vector2.Dot(_up, direction)) + _radius * length;
}
