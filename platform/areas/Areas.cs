namespace Zintaro.Platform;

/// <summary>All areas of a world.</summary>
public sealed class Areas
{
    readonly List<Area> _all = [];

    internal void Add(Area area) => _all.Add(area);

    internal void Remove(Area area) => _all.Remove(area);

    internal void Advance()
    {
        for (var i = 0; i < _all.Count; i++)
            if (_all[i].IsWatched)
                _all[i].Watch(_all);
    }
}
