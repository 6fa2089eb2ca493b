namespace Zintaro.Platform;

/// <summary>A straight line between two points.</summary>
public sealed class LineView : View
{
    /// <summary>The start, in the object's units.</summary>
    public Vector2 From { get; set; }

    /// <summary>The end, in the object's units.</summary>
    public Vector2 To { get; set; }

    public float Width { get; set; } = 0.05f;

    protected internal override void Draw(DrawList list)
    {
        if (From == To)
            return;
        var along = Vector2.Normalize(To - From) * (Width / 2);
        var across = new Vector2(-along.Y, along.X);
        list.Plain(From - across, To - across, To + across, From + across, Color, Blend);
    }
}
