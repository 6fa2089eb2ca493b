namespace Zintaro.Platform;

/// <summary>A component that can be seen.</summary>
/// <remarks>Views are drawn by layer, then order, then depth (the smaller z in front), then age.</remarks>
public abstract class View : Component
{
    int _layer = -1;

    /// <summary>The name of the layer, one of <see cref="Layers"/>.</summary>
    /// <remarks>In a <see cref="ViewGroup"/> that keeps the tree's order, a view without a layer of its own is drawn at its place in the tree.</remarks>
    public string Layer
    {
        get => Layers.BackToFront[LayerIndex];
        set
        {
            _layer = Layers.IndexOf(value);
            if (_layer < 0)
                throw new ArgumentException($"There is no layer \"{value}\".");
        }
    }

    /// <summary>Within the layer, a higher one is in front.</summary>
    public int Order { get; set; }

    /// <summary>Multiplies the colours of what is drawn.</summary>
    public Color Color { get; set; } = Color.White;

    public Blend Blend { get; set; }

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    internal bool HasLayer => _layer >= 0;

    internal int LayerIndex => _layer < 0 ? Layers.DefaultIndex : _layer;

    /// <summary>Adds what is to be seen, in the object's own units. It may change nothing else.</summary>
    protected internal abstract void Draw(DrawList list);
}
