namespace Zintaro.Platform;

/// <summary>The part of the world that an object takes up: a box, or a circle if it has a radius.</summary>
public sealed class Area : Component
{
    readonly List<Area> _inside = [];

    /// <summary>The middle, in the object's own units.</summary>
    public Vector2 Center { get; set; }

    /// <summary>The box, in the object's own units.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    public float Radius { get; set; }

    /// <summary>Another object's area has come to touch this one.</summary>
    public event Action<Area>? Entered;

    /// <summary>An area that had entered is gone from here: moved away or put to sleep. Also called when this one ceases to be.</summary>
    public event Action<Area>? Exited;

    internal bool IsWatched => Entered is not null || Exited is not null;

    internal Outline Outline => new(Center, Size, Radius, Object.ToWorld);

    protected internal override void OnEnabled() => World.Areas.Add(this);

    protected internal override void OnDisabled()
    {
        World.Areas.Remove(this);
        while (_inside.Count > 0)
            Leave(_inside.Count - 1);
    }

    /// <summary>Tells who has come and who has gone since the last step.</summary>
    internal void Watch(List<Area> all)
    {
        var own = Outline;
        for (var i = _inside.Count - 1; i >= 0; i--)
            if (i < _inside.Count && (!_inside[i].IsRunning || !own.Touches(_inside[i].Outline)))
                Leave(i);

        // Whoever is told may add or remove areas.
        for (var i = 0; i < all.Count && IsRunning; i++)
        {
            var other = all[i];
            if (other.Object == Object || !other.IsRunning || !own.Touches(other.Outline) || _inside.Contains(other))
                continue;
            _inside.Add(other);
            Tell(Entered, other);
        }
    }

    void Leave(int index)
    {
        var other = _inside[index];
        _inside.RemoveAt(index);
        if (!other.IsDestroyed)
            Tell(Exited, other);
    }

    void Tell(Action<Area>? call, Area other)
    {
        try
        {
            call?.Invoke(other);
        }
        catch (Exception e)
        {
            Log.Exception(e, ToString());
        }
    }
}
