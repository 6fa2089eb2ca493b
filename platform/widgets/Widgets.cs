namespace Zintaro.Platform;

/// <summary>All widgets of a world: who gets the pointer and the keys, and when layouts are brought up to date.</summary>
public sealed partial class Widgets
{
    readonly World _world;
    readonly List<Component> _settling = [];

    internal Widgets(World world) => _world = world;

    /// <summary>Whether texts are measured and rows, columns and grids laid out. Without a window only for whoever sets this first.</summary>
    public bool LaysOut { get => field || _world.Drawing.HasWindow; set; }

    internal void Join(Component settling) => _settling.Add(settling);

    internal void Leave(Component settling) => _settling.Remove(settling);

    /// <summary>Brings every place up to date after all that happened in a step.</summary>
    internal void Settle()
    {
        // Twice, for what depends on something that comes later. Where nothing has changed nothing is done.
        for (var round = 0; round < 2; round++)
            for (var i = 0; i < _settling.Count; i++)
                _settling[i].Call(static c => ((ISettles)c).Settle());
    }
}
