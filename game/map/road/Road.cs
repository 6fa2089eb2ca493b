/// <summary>The road that is painted into every world. Places count from the middle of a chapter's lower end, y upwards.</summary>
public static class Road
{
    /// <summary>The height after which a world's picture repeats.</summary>
    public const float PictureHeight = 2400;

    /// <summary>Where a picture begins, so that both gates stand clear of the icons at the sides.</summary>
    public const float PictureBottom = -1000;

    /// <summary>From one turn to the next the road is a cubic curve with upright handles.</summary>
    const float Swing = 248, Rise = 600, Handle = 250, FirstLeftTurn = PictureBottom + 300;

    // Lengths along the road, from that turn.
    const float ToFrontGate = 1356, ToFirstLevel = 1860, LevelGap = 175, ToNextGate = 260;

    const int Pieces = 64;

    /// <summary>The length of a bend up to the end of each of its pieces.</summary>
    static readonly float[] Lengths = Measure();

    public static Vector2 FrontGate => At(ToFrontGate);

    /// <param name="index">From 1 in each chapter.</param>
    public static Vector2 Level(int index) => At(ToLevel(index));

    public static Vector2 NextGate(int levels) => At(ToLevel(levels) + ToNextGate);

    /// <summary>The direction in which a level has room beside the road: inwards at a turn, upwards between two.</summary>
    public static Vector2 Beside(int index)
    {
        const float nearTurn = 170;
        var place = Level(index);
        var along = Vector2.Normalize(At(ToLevel(index) + 1) - place);
        var across = new Vector2(-along.Y, along.X);
        return (MathF.Abs(place.X) > nearTurn ? across.X * place.X < 0 : across.Y > 0) ? across : -across;
    }

    static float ToLevel(int index) => ToFirstLevel + (index - 1) * LevelGap;

    static Vector2 At(float length)
    {
        var bends = (int)(length / Lengths[Pieces]);
        var rest = length - bends * Lengths[Pieces];
        var piece = Math.Clamp(Array.FindLastIndex(Lengths, reached => reached <= rest), 0, Pieces - 1);
        var place = Bend((piece + (rest - Lengths[piece]) / (Lengths[piece + 1] - Lengths[piece])) / Pieces);
        return new Vector2(bends % 2 == 0 ? place.X : -place.X, FirstLeftTurn + bends * Rise + place.Y);
    }

    /// <summary>The way from a left turn to a right one.</summary>
    static Vector2 Bend(float t)
    {
        var s = 1 - t;
        return s * s * s * new Vector2(-Swing, 0) + 3 * s * s * t * new Vector2(-Swing, Handle)
            + 3 * s * t * t * new Vector2(Swing, Rise - Handle) + t * t * t * new Vector2(Swing, Rise);
    }

    static float[] Measure()
    {
        var lengths = new float[Pieces + 1];
        for (var i = 1; i <= Pieces; i++)
            lengths[i] = lengths[i - 1] + Vector2.Distance(Bend((i - 1f) / Pieces), Bend((float)i / Pieces));
        return lengths;
    }
}
