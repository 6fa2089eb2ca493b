using System.Numerics;
using static VoZurovaRevevo.Triple.ConveyorInfo;

namespace VoZurovaRevevo.Triple;

/// <summary>Draws belts: a strip that follows the chain of cells around its bends.</summary>
public static class ConveyorDisplay
{
    /// <summary>The angle at which the outer side of the ground leaves the straight and begins to bend, as its tangent.</summary>
    const float Tan40 = 0.8390996f;

    /// <summary>Above the floor and its frame, below the pieces.</summary>
    const int FirstOrder = 3;

    /// <summary>Draws one strip of the belt that begins in a cell.</summary>
    public static SceneObject Create(ConveyorInfo startInfo, BeltLook look)
    {
        var belt = new SceneObject("Conveyor");
        var isLoop = startInfo.category == conveyorCategory.loop;
        belt.Add<StripView>(strip =>
        {
            (strip.Layer, strip.Order) = (Layers.GameBoard, FirstOrder + look.Order);
            strip.Sprite = EngineAssetManager.Instance.GetMaterial(look.Material)?.Sprite;
            strip.Sections = GetSections(startInfo, look);
            strip.Speed = look.Speed;
            strip.Fade = look.IsGround || isLoop ? 0 : 1;
        });
        return belt;
    }

    /// <summary>The cuts across a strip, cell by cell. Where two cells meet there are two, as the picture may begin anew there.</summary>
    public static List<StripSection> GetSections(ConveyorInfo startInfo, BeltLook look)
    {
        var cells = Cells(startInfo);
        var sections = new List<StripSection>();
        for (var i = 0; i < cells.Count; i++)
        {
            var (cell, arrives, leaves) = cells[i];
            var (from, to) = look.IsGround ? PartOfGround(i, cells.Count, startInfo.category == conveyorCategory.loop) : (i * look.PerCell, (i + 1) * look.PerCell);
            AddCell(sections, cell, arrives, leaves, look, from, to);
        }

        return sections;
    }

    /// <summary>The cells of a belt with the steps that lead into and out of each.</summary>
    static List<(Vector2 Cell, Vector2 Arrives, Vector2 Leaves)> Cells(ConveyorInfo start)
    {
        var cells = new List<(Vector2, Vector2, Vector2)>();
        var at = start;
        do
        {
            var arrives = at.category == conveyorCategory.start ? Step(at, at.next) : Step(at.pre, at);
            var leaves = at.category == conveyorCategory.end ? arrives : Step(at, at.next);
            // A belt that turns back on itself can't be drawn; its cell lies straight.
            cells.Add((new Vector2(at.col, at.row), arrives, leaves == -arrives ? arrives : leaves));
            at = at.next;
        }
        while (at is not null && at != start);
        return cells;
    }

    static Vector2 Step(ConveyorInfo? from, ConveyorInfo? to) =>
        from is null || to is null ? Vector2.Zero : new Vector2(to.col - from.col, to.row - from.row);

    /// <summary>The part of the picture that a cell shows: the first third is the begin of a belt, the last its end, and what lies between is repeated.</summary>
    static (float From, float To) PartOfGround(int cell, int count, bool isLoop) => (isLoop, count) switch
    {
        (false, <= 2) => (cell / 2f, (cell + 1) / 2f),
        (false, _) when cell == 0 => (0, 1 / 3f),
        (false, _) when cell == count - 1 => (2 / 3f, 1),
        _ => (1 / 3f, 2 / 3f),
    };

    static void AddCell(List<StripSection> sections, Vector2 cell, Vector2 arrives, Vector2 leaves, BeltLook look, float from, float to)
    {
        if (arrives == leaves)
        {
            var left = new Vector2(-arrives.Y, arrives.X) * (0.5f - look.Inset);
            sections.Add(new StripSection(cell - arrives / 2 + left, cell - arrives / 2 - left, from));
            sections.Add(new StripSection(cell + arrives / 2 + left, cell + arrives / 2 - left, to));
            return;
        }

        // A bend turns around the corner of the cell that lies between the sides where the belt comes in and goes out.
        var pivot = cell + (leaves - arrives) / 2;
        var turnsLeft = arrives.X * leaves.Y - arrives.Y * leaves.X > 0;
        var cuts = GetCorner(look);
        var length = 0f;
        for (var i = 1; i < cuts.Count; i++)
            length += Way(i);
        var gone = 0f;
        for (var i = 0; i < cuts.Count; i++)
        {
            // The picture is laid along the middle of the strip, for the cuts are not equally far apart.
            gone += i > 0 ? Way(i) : 0;
            var (inner, outer, along) = (Placed(cuts[i].Inner), Placed(cuts[i].Outer), float.Lerp(from, to, gone / length));
            sections.Add(turnsLeft ? new StripSection(inner, outer, along) : new StripSection(outer, inner, along));
        }

        Vector2 Placed(Vector2 point) => pivot - leaves * point.X + arrives * point.Y;

        float Way(int cut) => Vector2.Distance(cuts[cut - 1].Inner + cuts[cut - 1].Outer, cuts[cut].Inner + cuts[cut].Outer);
    }

    /// <summary>The cuts of a quarter turn around (0, 0), from the x axis to the y axis.</summary>
    static List<(Vector2 Inner, Vector2 Outer)> GetCorner(BeltLook look)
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
}
