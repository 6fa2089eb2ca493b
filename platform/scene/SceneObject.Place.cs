using System.Numerics;

namespace Zintaro.Platform;

/// <content>Where the object is. y grows upward, angles are in degrees and counter-clockwise, one unit is one cell.</content>
public sealed partial class SceneObject
{
    Vector3 _localPosition;
    Vector2 _localScale = Vector2.One;
    float _localRotation;
    Matrix3x2 _toWorld = Matrix3x2.Identity;
    float _depth;
    bool _placeIsKnown;

    /// <summary>The place below the parent; z is the depth, and what has the smaller depth is drawn in front.</summary>
    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            _localPosition = value;
            Moved();
        }
    }

    public float LocalRotation
    {
        get => _localRotation;
        set
        {
            _localRotation = value;
            Moved();
        }
    }

    /// <summary>The size beside the parent's; a negative one mirrors.</summary>
    public Vector2 LocalScale
    {
        get => _localScale;
        set
        {
            _localScale = value;
            Moved();
        }
    }

    /// <summary>The place in the world.</summary>
    public Vector3 Position
    {
        get => new(ToWorld.Translation, _depth);
        set => LocalPosition = _parent is null
            ? value
            : new Vector3(_parent.ToLocal(new Vector2(value.X, value.Y)), value.Z - _parent.Position.Z);
    }

    /// <summary>The turn in the world.</summary>
    public float Rotation
    {
        get => _parent is null ? _localRotation : _parent.Rotation + _localRotation;
        set => LocalRotation = _parent is null ? value : value - _parent.Rotation;
    }

    /// <summary>The size in the world, as long as no parent is both turned and stretched.</summary>
    public Vector2 WorldScale
    {
        get => _parent is null ? _localScale : _parent.WorldScale * _localScale;
        set
        {
            var above = _parent?.WorldScale ?? Vector2.One;
            LocalScale = new Vector2(above.X == 0 ? 0 : value.X / above.X, above.Y == 0 ? 0 : value.Y / above.Y);
        }
    }

    /// <summary>Leads from the object's own units to the world.</summary>
    public ref readonly Matrix3x2 ToWorld
    {
        get
        {
            if (!_placeIsKnown)
                Locate();
            return ref _toWorld;
        }
    }

    /// <summary>A point of the world in the object's own units.</summary>
    public Vector2 ToLocal(Vector2 world) => Matrix3x2.Invert(ToWorld, out var back) ? Vector2.Transform(world, back) : Vector2.Zero;

    void Locate()
    {
        var local = Matrix3x2.CreateScale(_localScale);
        if (_localRotation != 0)
            local *= Matrix3x2.CreateRotation(_localRotation * (MathF.PI / 180));
        local.Translation = new Vector2(_localPosition.X, _localPosition.Y);

        if (_parent is null)
        {
            _toWorld = local;
            _depth = _localPosition.Z;
        }
        else
        {
            _toWorld = local * _parent.ToWorld;
            _depth = _parent._depth + _localPosition.Z;
        }

        _placeIsKnown = true;
    }

    void Moved()
    {
        // Below an object whose place is not known, no place is known: nobody asked since the last move.
        if (!_placeIsKnown)
            return;
        _placeIsKnown = false;
        foreach (var child in _children)
            child.Moved();
    }
}
