namespace VoZurovaRevevo.Triple;

/// <content>The way of a strip through one cell.</content>
public static partial class ConveyorDisplay
{
    /// <summary>The angle at which the outer side of the ground leaves the straight and begins to bend, as its tangent.</summary>
    const float Tan40 = 0.8390996f;

    /// <summary>The shape of a cell: the direction in which the belt arrives, and that in which it leaves.</summary>
    enum ConveyorDir
    {
        left, right, down, up,
        leftLeft, leftUp, leftDown, rightRight, rightUp, rightDown, upUp, upLeft, upRight, downDown, downLeft, downRight,
    }

    /// <summary>A belt that turns back on itself can't be drawn; its cell lies straight.</summary>
    static ConveyorDir GetRoadDir(moveDir preDir, moveDir nextDir) => preDir switch
    {
        moveDir.up => nextDir switch { moveDir.left => ConveyorDir.upLeft, moveDir.right => ConveyorDir.upRight, _ => ConveyorDir.upUp },
        moveDir.down => nextDir switch { moveDir.left => ConveyorDir.downLeft, moveDir.right => ConveyorDir.downRight, _ => ConveyorDir.downDown },
        moveDir.left => nextDir switch { moveDir.up => ConveyorDir.leftUp, moveDir.down => ConveyorDir.leftDown, _ => ConveyorDir.leftLeft },
        moveDir.right => nextDir switch { moveDir.up => ConveyorDir.rightUp, moveDir.down => ConveyorDir.rightDown, _ => ConveyorDir.rightRight },
        _ => ConveyorDir.left,
    };

    static List<OffsetPair> GetOffsetPair(ConveyorDir dir, BeltLook look)
    {
        var (left, right, up, down) = (-Vector2.UnitX, Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY);
        return dir switch
        {
            ConveyorDir.left or ConveyorDir.leftLeft => Straight(left, look),
            ConveyorDir.right or ConveyorDir.rightRight => Straight(right, look),
            ConveyorDir.up or ConveyorDir.upUp => Straight(up, look),
            ConveyorDir.down or ConveyorDir.downDown => Straight(down, look),
            ConveyorDir.leftUp => Bend(left, up, look),
            ConveyorDir.leftDown => Bend(left, down, look),
            ConveyorDir.rightUp => Bend(right, up, look),
            ConveyorDir.rightDown => Bend(right, down, look),
            ConveyorDir.upLeft => Bend(up, left, look),
            ConveyorDir.upRight => Bend(up, right, look),
            ConveyorDir.downLeft => Bend(down, left, look),
            _ => Bend(down, right, look),
        };
    }

    static List<OffsetPair> Straight(Vector2 way, BeltLook look)
    {
        var left = new Vector2(-way.Y, way.X) * (0.5f - look.Inset);
        return [new(left - way / 2, -left - way / 2, 0), new(left + way / 2, -left + way / 2, 1)];
    }

    static List<OffsetPair> Bend(Vector2 arrives, Vector2 leaves, BeltLook look)
    {
        // A bend turns around the corner of the cell that lies between the sides where the belt comes in and goes out.
        var pivot = (leaves - arrives) / 2;
        var turnsLeft = Vector2.Cross(arrives, leaves) > 0;
        var cuts = GetCornerOffsetPairs(look);

        // The picture is laid along the middle of the strip, for the cuts are not equally far apart.
        var gone = new float[cuts.Count];
        for (var i = 1; i < cuts.Count; i++)
            gone[i] = gone[i - 1] + Vector2.Distance(cuts[i - 1].Inner + cuts[i - 1].Outer, cuts[i].Inner + cuts[i].Outer);

        return [.. cuts.Select((cut, i) => turnsLeft
            ? new OffsetPair(Placed(cut.Inner), Placed(cut.Outer), gone[i] / gone[^1])
            : new OffsetPair(Placed(cut.Outer), Placed(cut.Inner), gone[i] / gone[^1]))];

        Vector2 Placed(Vector2 point) => pivot - leaves * point.X + arrives * point.Y;
    }

    /// <summary>The cuts of a quarter turn around (0, 0), from the x axis to the y axis.</summary>
    static List<(Vector2 Inner, Vector2 Outer)> GetCornerOffsetPairs(BeltLook look)
    {
        var (near, far) = (look.Inset, 1 - look.Inset);
        var cuts = new List<(Vector2, Vector2)>();
        if (!look.IsGround)
        {
            for (var i = 0; i <= look.CornerSteps; i++)
                cuts.Add((near * Turned(i), far * Turned(i)));
            return cuts;
        }

        // The ground fills its cell up to a rounded corner.
        var bend = far * Tan40;
        var inner = near * MathF.Sqrt(1 + Tan40 * Tan40);
        cuts.Add((new(near, 0), new(far, 0)));
        cuts.Add((new(near, near * Tan40), new(far, bend)));
        for (var i = 1; i < look.CornerSteps; i++)
            cuts.Add((inner * Turned(i), new Vector2(bend) + (far - bend) * Turned(i)));
        cuts.Add((new(near * Tan40, near), new(bend, far)));
        cuts.Add((new(0, near), new(0, far)));
        return cuts;

        Vector2 Turned(int step)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI / 2 * step / look.CornerSteps);
            return new Vector2(cos, sin);
        }
    }

    /// <summary>A cut in a cell: its left and right end from the cell's middle, and the part of the cell that lies behind it.</summary>
    readonly record struct OffsetPair(Vector2 offset0, Vector2 offset1, float Gone);
}
