using System.Numerics;

namespace Zintaro.Platform;

/// <summary>All areas of a world.</summary>
public sealed class Areas
{
    readonly List<Area> _all = [];

    /// <summary>The areas that hold a point of the world, the topmost first.</summary>
    public List<Area> At(Vector2 point)
    {
        var found = _all.FindAll(area => area.IsRunning && area.Holds(point));
        found.Sort(static (a, b) => Height(b).CompareTo(Height(a)));
        return found;
    }

    internal void Add(Area area) => _all.Add(area);

    internal void Remove(Area area) => _all.Remove(area);

    internal void Advance()
    {
        for (var i = 0; i < _all.Count; i++)
            if (_all[i].IsWatched)
                _all[i].Watch(_all);
    }

    /// <summary>Orders areas as what is seen of their objects.</summary>
    static (int Layer, int Order, float Nearness, int Age) Height(Area area)
    {
        var view = area.Object.Get<View>();
        return (view?.LayerIndex ?? Layers.DefaultIndex, view?.Order ?? 0, -area.Position.Z, area.Object.Id);
    }
}
