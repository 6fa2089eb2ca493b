namespace Zintaro.Platform;

/// <summary>A component that can be seen.</summary>
/// <remarks>Views are drawn by layer, then order, then depth (the smaller z in front), then age.</remarks>
public abstract class View : Component
{
    /// <summary>What moves farther than this within a step, in units, has jumped and is not drawn on the way.</summary>
    internal const float Jump = 1.5f;

    int _layer = -1;
    Matrix3x2 _placeBefore;
    long _rememberedAt = -1;

    /// <summary>The name of the layer, one of <see cref="Layers"/>.</summary>
    /// <remarks>In a <see cref="ViewGroup"/> that keeps the tree's order, a view without a layer of its own is drawn at its place in the tree.</remarks>
    public string Layer
    {
        get => Layers.BackToFront[LayerIndex];
        set
        {
            _layer = Layers.IndexOf(value);
            if (_layer >= 0)
                return;
            _layer = Layers.DefaultIndex;
            World.Current.Log.Missing("layer", value);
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

    /// <summary>Whether the view is seen only inside masks, or only outside.</summary>
    public Masking Masking { get; set; }

    /// <summary>The one mask that counts for this view; all of them when none is given.</summary>
    public MaskArea? Mask { get; set; }

    internal bool HasLayer => _layer >= 0;

    internal int LayerIndex => _layer < 0 ? Layers.DefaultIndex : _layer;

    /// <summary>Adds what is to be seen, in the object's own units. It may change nothing else.</summary>
    protected internal abstract void Draw(DrawList list);

    /// <summary>Whether the view keeps the pointer from what lies beneath, at a point in the object's own units.</summary>
    protected internal virtual bool Covers(Vector2 point) => false;

    internal void Remember(long step)
    {
        _placeBefore = Object.ToWorld;
        _rememberedAt = step;
    }

    /// <summary>Where the object is seen when the frame falls between two steps.</summary>
    internal Matrix3x2 PlaceBetween(long step, float between)
    {
        ref readonly var now = ref Object.ToWorld;
        if (between >= 1)
            return now;
        if (_rememberedAt != step - 1)
            return Carried(now, step, between);
        var jumped = Vector2.DistanceSquared(now.Translation, _placeBefore.Translation) > Jump * Jump;
        var mirrored = now.GetDeterminant() * _placeBefore.GetDeterminant() <= 0;
        return jumped || mirrored ? now : Matrix3x2.Lerp(_placeBefore, now, between);
    }

    /// <summary>What has just appeared was nowhere before. It keeps its place on whatever it belongs to, which may be on its way.</summary>
    Matrix3x2 Carried(in Matrix3x2 now, long step, float between) =>
        Object.Parent?.GetAbove<View>() is { } ground && Matrix3x2.Invert(ground.Object.ToWorld, out var onGround)
            ? now * onGround * ground.PlaceBetween(step, between)
            : now;
}
