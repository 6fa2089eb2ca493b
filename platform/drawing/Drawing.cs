namespace Zintaro.Platform;

/// <summary>All that can be seen in a world, and how it gets onto the screen.</summary>
public sealed partial class Drawing
{
    readonly World _world;
    readonly List<Camera> _cameras = [];

    internal Drawing(World world) => _world = world;

    /// <summary>The size of the picture in pixels. The host sets it; without a window it is that of a common phone.</summary>
    public Vector2 Screen { get; set; } = new(1080, 1920);

    /// <summary>Whether somebody will see the picture, so that it pays to get things ready for it.</summary>
    public bool HasWindow { get; set; }

    /// <summary>Fills the picture before anything is drawn.</summary>
    public Color Background { get; set; } = Color.Black;

    /// <summary>A white picture on a page that is in use anyway; without one, plain colours have a page of their own.</summary>
    public Sprite? White { get; set; }

    /// <summary>The game time that the frame shows.</summary>
    public double Now => _world.Clock.Now - (1 - Between) * _world.Clock.Step;

    /// <summary>The camera in use. A world that has none gets one that outlives the scenes.</summary>
    public Camera Camera
    {
        get
        {
            for (var i = _cameras.Count - 1; i >= 0; i--)
            {
                if (_cameras[i].IsRunning)
                    return _cameras[i];
                if (_cameras[i].IsDestroyed)
                    _cameras.RemoveAt(i);
            }

            return new SceneObject("Camera") { Survives = true }.Add<Camera>();
        }
    }

    internal void Use(Camera camera)
    {
        _cameras.Remove(camera);
        _cameras.Add(camera);
    }
}
