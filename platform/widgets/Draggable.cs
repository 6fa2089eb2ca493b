using System.Numerics;

namespace Zintaro.Platform;

/// <summary>Can be picked up, moved and let go over something else.</summary>
public sealed class Draggable : Touchable
{
    Vector2 _grip;
    bool _isMoving;

    public event Action? Taken;

    public event Action? Moved;

    /// <summary>Tells the object under the pointer, or null, when the player lets go.</summary>
    public event Action<SceneObject?>? Dropped;

    /// <summary>Whether the object moves with the pointer, or only tells.</summary>
    public bool Follows { get; set; } = true;

    protected internal override bool CanBePulled => true;

    protected internal override void OnPressed() => _grip = new Vector2(Position.X, Position.Y) - World.Widgets.PointerPlace;

    protected internal override void OnPulled()
    {
        if (!_isMoving)
            Taken?.Invoke();
        _isMoving = true;
        if (Follows)
            Position = new Vector3(World.Widgets.PointerPlace + _grip, Position.Z);
        Moved?.Invoke();
    }

    protected internal override void OnReleased()
    {
        if (!_isMoving)
            return;
        _isMoving = false;
        Dropped?.Invoke(World.Drawing.Find(World.Widgets.PointerPlace, besides: Object)?.Object);
    }
}
