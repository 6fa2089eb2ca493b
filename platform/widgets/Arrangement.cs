namespace Zintaro.Platform;

/// <summary>Lays out the frames of its children, in their order, whenever one of them comes, goes or changes its size.</summary>
/// <remarks>A child that stretches with the frame, as a background or a corner piece does, keeps its own place.</remarks>
public abstract class Arrangement : Component, ISettles
{
    readonly List<Frame> _frames = [];
    int _state;

    /// <summary>The room between two children.</summary>
    public float Gap { get; set; } = 20;

    /// <summary>The room around all children: to the left, below, to the right, above.</summary>
    public Vector4 Padding { get; set; }

    /// <summary>Where the children lie when there is more room than they need.</summary>
    public Vector2 Align { get; set; } = Anchor.Center;

    /// <summary>Whether the frame takes the size that the children need.</summary>
    public bool Hugs { get; set; } = true;

    /// <summary>The size that the frame has at least, however little the children need.</summary>
    public Vector2 Least { get; set; }

    protected Frame Frame => field ??= Object.GetOrAdd<Frame>();

    public void Settle()
    {
        if (!World.Widgets.LaysOut)
            return;

        _frames.Clear();
        var state = new HashCode();
        foreach (var child in Object.Children)
        {
            if (!child.Active || child.Get<Frame>() is not { Stretches: false } frame)
                continue;
            child.Get<Arrangement>()?.Settle();
            _frames.Add(frame);
            state.Add(child.Id);
            state.Add(frame.Size);
            state.Add(frame.Pivot);
        }

        state.Add((Gap, Padding, Align, Hugs, Least));
        if (!Hugs)
            state.Add(Frame.Size);
        if (state.ToHashCode() == _state)
            return;

        _state = state.ToHashCode();
        var content = Measure(_frames);
        if (Hugs)
            Frame.Size = Vector2.Max(Least, content + new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W));
        var area = Frame.Area;
        var room = new Rect(area.Left + Padding.X, area.Bottom + Padding.Y, area.Right - Padding.Z, area.Top - Padding.W);
        var corner = new Vector2(room.Left, room.Bottom) + (room.Size - content) * Align;
        Place(_frames, new Rect(corner.X, corner.Y, corner.X + content.X, corner.Y + content.Y));
    }

    protected internal override void OnWake() => Settle();

    protected internal override void OnEnabled() => World.Widgets.Join(this);

    protected internal override void OnDisabled() => World.Widgets.Leave(this);

    /// <summary>The room that the children need.</summary>
    protected abstract Vector2 Measure(List<Frame> children);

    /// <summary>Puts the children into exactly that room.</summary>
    protected abstract void Place(List<Frame> children, in Rect room);

    /// <summary>Puts a child where its lower left corner lies on <paramref name="corner"/>.</summary>
    protected static void Put(Frame child, Vector2 corner)
    {
        var place = corner + child.Pivot * child.Size;
        child.Object.LocalPosition = new Vector3(place, child.Object.LocalPosition.Z);
    }
}
