/// <summary>How the parts of a <see cref="FruitCounter"/> lie, in pixels from the middle of its icon, which is the counter's place.</summary>
/// <param name="Room">What the counter takes in a row.</param>
/// <param name="Number">Where the number stands; without one it is hidden.</param>
/// <param name="Mark">The middle of the tick and of the cross.</param>
public sealed record CounterLook(float IconSize, Rect Room, Rect? Number, Vector2 Mark)
{
    /// <summary>In play: the number at the icon's lower right, and the tick in its place.</summary>
    public static readonly CounterLook Beside = new(130, new(-65, -65, 175, 65), new Rect(70, -56, 178, 24), new(98, -18)) { NumberAlign = Anchor.Left };

    /// <summary>Before a level.</summary>
    public static readonly CounterLook IconOnly = new(136, new(-95, -66, 95, 66), null, default);

    /// <summary>After a level: "0/4" below the icon, and the tick or the cross on its corner.</summary>
    public static readonly CounterLook Below = new(140, new(-110, -146, 110, 74), new Rect(-110, -150, 110, -78), new(62, -42)) { NumberSize = 54 };

    public float NumberSize { get; init; } = 66;

    public Vector2 NumberAlign { get; init; } = Anchor.Center;

    public Lettering Lettering { get; init; } = Letterings.OnPaper;
}
