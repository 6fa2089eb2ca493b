namespace ZintaroTools.Campaign;

/// <summary>Where the obstacles of a board lie, kind by kind. It is the same one wherever on the board it lies, and also mirrored.</summary>
public sealed class Drawing
{
    /// <summary>The largest first.</summary>
    readonly List<(Element Kind, HashSet<Cell> Cells)> _parts;

    readonly List<Cell> _cells;
    readonly int _size;

    public Drawing(IEnumerable<(Element Kind, Cell Cell)> placed)
    {
        _parts = [.. placed.GroupBy(it => it.Kind, it => it.Cell).Select(part => (part.Key, part.ToHashSet()))
            .OrderByDescending(part => part.Item2.Count)];
        _cells = [.. _parts.SelectMany(part => part.Cells).Distinct()];
        _size = _parts.Sum(part => part.Cells.Count);
    }

    Drawing Mirrored => field ??=
        new(_parts.SelectMany(part => part.Cells, (part, cell) => (part.Kind, cell with { C = -cell.C })));

    /// <summary>How much of two drawings is common: with any kind in the place of another, and with the same kinds.</summary>
    /// <param name="least">Two that have less in common than this share count as having nothing.</param>
    public (double Lines, double Kinds) LikenessTo(Drawing other, double least)
    {
        // However their parts lie, no more cells than these can meet.
        var most = _parts.Zip(other._parts, (own, its) => Math.Min(own.Cells.Count, its.Cells.Count)).Sum();
        if (most == 0 || ShareOf(most, other) < least)
            return default;
        var (asItIs, mirrored) = (Lay(other), Lay(other.Mirrored));
        var likeness = asItIs.CompareTo(mirrored) > 0 ? asItIs : mirrored;
        return likeness.Lines < least ? default : likeness;
    }

    /// <summary>Moves this drawing to where it covers most of the other one, and pairs their parts.</summary>
    (double Lines, double Kinds) Lay(Drawing other)
    {
        var step = (from own in _cells from its in other._cells select its - own).CountBy(step => step).MaxBy(it => it.Value).Key;
        var (lines, kinds, open) = (0, 0, other._parts.ToList());
        foreach (var (kind, cells) in _parts.Take(open.Count))
        {
            var (common, isSame, i) = open
                .Select((its, i) => (cells.Count(cell => its.Cells.Contains(cell + step)), its.Kind == kind, i)).Max();
            open.RemoveAt(i);
            lines += common;
            kinds += isSame ? common : 0;
        }

        return (ShareOf(lines, other), ShareOf(kinds, other));
    }

    double ShareOf(int common, Drawing other) => (double)common / (_size + other._size - common);
}
