namespace Zintaro.Platform;

/// <summary>All widgets of a world: who gets the pointer and the keys, and when layouts are brought up to date.</summary>
public sealed partial class Widgets
{
    readonly World _world;
    readonly List<Canvas> _canvases = [];

    internal Widgets(World world) => _world = world;

    internal void Join(Canvas canvas) => _canvases.Add(canvas);

    internal void Leave(Canvas canvas) => _canvases.Remove(canvas);

    /// <summary>Brings every place up to date after all that happened in a step.</summary>
    internal void Settle()
    {
        for (var i = 0; i < _canvases.Count; i++)
            _canvases[i].Fit();
    }
}
