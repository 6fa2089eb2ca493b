namespace Zintaro.Platform;

/// <summary>A component that can be seen.</summary>
/// <remarks>Views are drawn by layer, then order, then depth, then age.</remarks>
public abstract class View : Component
{
    /// <summary>The name of the layer, one of <see cref="Drawing.Layers"/>.</summary>
    public string Layer { get; set; } = "Default";

    public int Order { get; set; }

    /// <summary>Multiplies the colours of what is drawn.</summary>
    public Color Color { get; set; } = Color.White;

    public Blend Blend { get; set; }

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>Adds what is to be seen. It may change nothing else.</summary>
    protected internal abstract void Draw(DrawList list);
}
