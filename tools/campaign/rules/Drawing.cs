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

    /// <summary>Whether two drawings have at least this share in common, with any kind in the place of another.</summary>
    public bool IsLike(Drawing other, double least)
    {
        // However their parts lie, no more cells than these can meet.
        var most = _parts.Zip(other._parts, (own, its) => Math.Min(own.Cells.Count, its.Cells.Count)).Sum();
        return most > 0 && ShareOf(most, other) >= least && (Lay(other) >= least || Lay(other.Mirrored) >= least);
    }

    /// <summary>Moves this drawing to where it covers most of the other one, pairs their parts, and tells the share in common.</summary>
    double Lay(Drawing other)
    {
        var step = (from own in _cells from its in other._cells select its - own).CountBy(step => step).MaxBy(it => it.Value).Key;
        var (common, open) = (0, other._parts.ToList());
        foreach (var (_, cells) in _parts.Take(open.Count))
        {
            var (met, i) = open.Select((its, i) => (cells.Count(cell => its.Cells.Contains(cell + step)), i)).Max();
            open.RemoveAt(i);
            common += met;
        }

        return ShareOf(common, other);
    }

    double ShareOf(int common, Drawing other) => (double)common / (_size + other._size - common);
}
