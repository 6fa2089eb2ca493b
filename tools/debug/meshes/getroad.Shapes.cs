namespace ZintaroTools;

/// <content>The cuts across the road within one cell.</content>
#pragma warning disable CS8981 // The name is all in lower case.
public sealed partial class getroad
#pragma warning restore CS8981
{
    const float Margin = 0.1f, Far = 0.9f;
    const int CornerSteps = 60;

    /// <summary>The way in which the road enters a cell, and that in which it leaves.</summary>
    public enum RoadDir
    {
        left, right, down, up, leftLeft, leftUp, leftDown, rightRight, rightUp, rightDown, upUp, upLeft, upRight,
        downDown, downLeft, downRight,
    }

    /// <summary>Turning back and diagonals give <see cref="RoadDir.left"/>.</summary>
    public static RoadDir GetRoadDir(moveDir preDir, moveDir nextDir) => (preDir, nextDir) switch
    {
        (moveDir.down, moveDir.down) => RoadDir.downDown,
        (moveDir.down, moveDir.left) => RoadDir.downLeft,
        (moveDir.down, moveDir.right) => RoadDir.downRight,
        (moveDir.up, moveDir.up) => RoadDir.upUp,
        (moveDir.up, moveDir.left) => RoadDir.upLeft,
        (moveDir.up, moveDir.right) => RoadDir.upRight,
        (moveDir.left, moveDir.down) => RoadDir.leftDown,
        (moveDir.left, moveDir.up) => RoadDir.leftUp,
        (moveDir.left, moveDir.left) => RoadDir.leftLeft,
        (moveDir.right, moveDir.down) => RoadDir.rightDown,
        (moveDir.right, moveDir.up) => RoadDir.rightUp,
        (moveDir.right, moveDir.right) => RoadDir.rightRight,
        _ => RoadDir.left,
    };

    /// <remarks>In upRight and downLeft the two edges change sides.</remarks>
    public static List<OffsetPair> GetOffsetPair(RoadDir dir) => dir switch
    {
        RoadDir.right or RoadDir.rightRight => Straight(new(0, Far), new(0, Margin), Vector2.UnitX),
        RoadDir.down or RoadDir.downDown => Straight(new(Far, 1), new(Margin, 1), -Vector2.UnitY),
        RoadDir.up or RoadDir.upUp => Straight(new(Margin, 0), new(Far, 0), Vector2.UnitY),
        RoadDir.leftUp => Corner(around: new(1, 1), isReversed: true, isOuterFirst: true),
        RoadDir.leftDown => Corner(around: new(1, 0), isReversed: true),
        RoadDir.rightUp => Corner(around: new(0, 1), isReversed: true),
        RoadDir.rightDown => Corner(around: new(0, 0), isReversed: true, isOuterFirst: true),
        RoadDir.upLeft => Corner(around: new(0, 0)),
        RoadDir.upRight => Corner(around: new(1, 0)),
        RoadDir.downLeft => Corner(around: new(0, 1)),
        RoadDir.downRight => Corner(around: new(1, 1)),
        _ => Straight(new(1, Margin), new(1, Far), -Vector2.UnitX),
    };

    /// <summary>Two quarter circles around the origin, from the bottom edge to the left one.</summary>
    public static List<OffsetPair> GetCornerOffsetPairs(float width, int n)
    {
        var pairs = new List<OffsetPair>();
        for (var i = 0; i <= n; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(90f * i / n));
            pairs.Add(new(new Vector2(cos, sin) * width, new Vector2(cos, sin) * (1 - width), i, n, end: false));
        }

        return pairs;
    }

    static List<OffsetPair> Straight(Vector2 left, Vector2 right, Vector2 way) =>
        [new(left, right, 0, 1, end: false), new(left + way, right + way, 1, 1, end: true)];

    static List<OffsetPair> Corner(Vector2 around, bool isReversed = false, bool isOuterFirst = false)
    {
        var pairs = GetCornerOffsetPairs(Margin, CornerSteps);
        if (isReversed)
            pairs.Reverse();
        return [.. pairs.Select((pair, i) => new OffsetPair(
            Mirrored(isOuterFirst ? pair.offset1 : pair.offset0), Mirrored(isOuterFirst ? pair.offset0 : pair.offset1),
            i, CornerSteps, end: i == CornerSteps))];

        Vector2 Mirrored(Vector2 point) => around + point * (Vector2.One - 2 * around);
    }

    /// <summary>A cut within a cell, at the share <c>uvOffsetIndex / divCount</c> of its length; <c>end</c> counts the cell.</summary>
    public sealed record OffsetPair(Vector2 offset0, Vector2 offset1, int uvOffsetIndex, int divCount, bool end);

    /// <summary>A cut on the board, as an <see cref="OffsetPair"/> is one within a cell.</summary>
    public readonly record struct PosPair(
        Vector3 pos0, Vector3 pos1, int uvOffsetIndex = 0, int divCount = 0, bool girdEnd = false,
        Vector2 uv1 = default, Vector2 uv2 = default)
    {
        public bool isSamePos(Vector3 other0, Vector3 other1) => RoadMesh.IsSame(pos0, other0) && RoadMesh.IsSame(pos1, other1);
    }
}
