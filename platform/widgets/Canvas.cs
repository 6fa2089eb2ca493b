namespace Zintaro.Platform;

/// <summary>Lays widgets over all that the camera sees, in the units of a design that fits every screen.</summary>
/// <remarks>A canvas has a place in the world like everything else, so a thing can fly from the board to a widget. Below another one it only groups what it holds, and can have a layer and order of its own.</remarks>
public sealed class Canvas : ViewGroup, ISettles
{
    /// <summary>The screen that all layouts are drawn for.</summary>
    public static readonly Vector2 Design = new(1080, 1920);

    (Vector2 Screen, float PixelsPerUnit) _fit;
    Canvas? _outer;

    public Canvas() => KeepsTreeOrder = true;

    /// <summary>Makes an object with a canvas. One with a higher order hides those with lower ones.</summary>
    public static Canvas Create(string name, int order = 0) => new SceneObject(name).Add<Canvas>(canvas => canvas.Order = order);

    /// <summary>The size in units of the design.</summary>
    public Vector2 Size => Frame.Size;

    public Frame Frame => field ??= Object.GetOrAdd<Frame>();

    /// <summary>How many pixels a unit of the design takes on a screen.</summary>
    public static float PixelsPerUnit(Vector2 screen)
    {
        var (fit, share) = (screen / Design, CanvasMatch.ShareOfHeight(screen));
        return MathF.Pow(fit.X, 1 - share) * MathF.Pow(fit.Y, share);
    }

    protected internal override void OnWake()
    {
        if (!IsInner && !HasLayer)
            Layer = Layers.UI;
        Settle();
    }

    protected internal override void OnEnabled() => World.Widgets.Join(this);

    protected internal override void OnDisabled() => World.Widgets.Leave(this);

    protected internal override void OnParentChanged() => Settle();

    /// <summary>Asked in each step, so the canvas above is looked for only when it is no longer there.</summary>
    bool IsInner => (_outer is { IsDestroyed: false } && Object.IsWithin(_outer.Object))
        || (_outer = Object.Parent?.GetAbove<Canvas>()) is not null;

    /// <summary>Covers what the camera sees now.</summary>
    public void Settle()
    {
        if (IsInner)
            return;

        var camera = World.Drawing.Camera;
        if (_fit.Screen != camera.Screen)
            _fit = (camera.Screen, PixelsPerUnit(camera.Screen));
        var pixels = _fit.PixelsPerUnit;
        var size = camera.Screen / pixels;
        if (Frame.Size != size)
            Frame.Size = size;
        var scale = new Vector2(pixels / camera.PixelsPerUnit);
        if (Object.LocalScale != scale)
            Object.LocalScale = scale;
        var place = new Vector3(camera.Seen.Center, Object.Position.Z);
        if (Object.Position != place)
            Object.Position = place;
    }
}
