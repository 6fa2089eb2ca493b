namespace Zintaro.Platform;

/// <content>Pieces that are seen only inside or outside masks.</content>
public sealed partial class DrawList
{
    readonly List<MaskArea> _masks = [];
    Vector2[] _outlines = new Vector2[64];
    int[] _outlineEnds = new int[16];
    Masking _masking;
    int _onlyMask;

    internal void AddMask(MaskArea mask)
    {
        var start = _masks.Count == 0 ? 0 : _outlineEnds[_masks.Count - 1];
        var end = start + mask.Outline.Length;
        if (end > _outlines.Length)
            Array.Resize(ref _outlines, end * 2);
        if (_masks.Count == _outlineEnds.Length)
            Array.Resize(ref _outlineEnds, _masks.Count * 2);

        ref readonly var place = ref mask.Object.ToWorld;
        for (var i = 0; i < mask.Outline.Length; i++)
            _outlines[start + i] = Vector2.Transform(mask.Outline[i], place);
        if (place.GetDeterminant() < 0)
            _outlines.AsSpan(start, mask.Outline.Length).Reverse();
        _outlineEnds[_masks.Count] = end;
        _masks.Add(mask);
    }

    /// <summary>Chooses what masks do to the pieces that follow.</summary>
    internal void UseMasks(Masking masking, MaskArea? only)
    {
        _masking = masking;
        _onlyMask = only is null ? -1 : _masks.IndexOf(only);
        if (only is not null && _onlyMask < 0)
            _onlyMask = _masks.Count;
    }

    void ForgetMasks()
    {
        _masks.Clear();
        _masking = Masking.None;
    }

    void AddMasked(Texture texture, ReadOnlySpan<Vertex> piece)
    {
        switch (_masking)
        {
            case Masking.Inside:
                for (var i = 0; i < _masks.Count; i++)
                    AddInside(texture, piece, i);
                break;
            case Masking.Outside:
                AddOutside(texture, piece, 0);
                break;
            default:
                AddPolygon(texture, piece);
                break;
        }
    }

    void AddInside(Texture texture, ReadOnlySpan<Vertex> piece, int mask)
    {
        if (!Counts(mask))
            return;
        Span<Vertex> rest = stackalloc Vertex[MostCorners];
        Span<Vertex> cut = stackalloc Vertex[MostCorners];
        piece.CopyTo(rest);
        var count = piece.Length;
        var outline = OutlineOf(mask);
        for (var side = 0; side < outline.Length && count > 0; side++)
        {
            var (normal, distance) = SideOf(outline, side);
            count = Keep(rest[..count], cut, normal, distance);
            var next = rest;
            rest = cut;
            cut = next;
        }

        AddPolygon(texture, rest[..count]);
    }

    /// <summary>Adds what no mask from <paramref name="mask"/> on covers.</summary>
    void AddOutside(Texture texture, ReadOnlySpan<Vertex> piece, int mask)
    {
        while (mask < _masks.Count && !(Counts(mask) && Covers(mask, piece)))
            mask++;
        if (mask == _masks.Count)
        {
            AddPolygon(texture, piece);
            return;
        }

        // Each side cuts off what lies beyond it; the rest goes on to the next side, and what remains is covered.
        Span<Vertex> rest = stackalloc Vertex[MostCorners];
        Span<Vertex> cut = stackalloc Vertex[MostCorners];
        Span<Vertex> beyond = stackalloc Vertex[MostCorners];
        piece.CopyTo(rest);
        var count = piece.Length;
        var outline = OutlineOf(mask);
        for (var side = 0; side < outline.Length && count > 0; side++)
        {
            var (normal, distance) = SideOf(outline, side);
            var free = Keep(rest[..count], beyond, -normal, -distance);
            if (free > 2)
                AddOutside(texture, beyond[..free], mask + 1);
            count = Keep(rest[..count], cut, normal, distance);
            var next = rest;
            rest = cut;
            cut = next;
        }
    }

    bool Counts(int mask) => _onlyMask < 0 || _onlyMask == mask;

    /// <summary>Whether any of the piece may lie under the mask.</summary>
    bool Covers(int mask, ReadOnlySpan<Vertex> piece)
    {
        var outline = OutlineOf(mask);
        for (var side = 0; side < outline.Length; side++)
        {
            var (normal, distance) = SideOf(outline, side);
            var beyond = true;
            foreach (ref readonly var corner in piece)
                beyond &= Vector2.Dot(corner.Position, normal) <= distance;
            if (beyond)
                return false;
        }

        return true;
    }

    ReadOnlySpan<Vector2> OutlineOf(int mask)
    {
        var start = mask == 0 ? 0 : _outlineEnds[mask - 1];
        return _outlines.AsSpan(start, _outlineEnds[mask] - start);
    }

    /// <summary>The line through a side of a mask, its normal pointing inward.</summary>
    static (Vector2 Normal, float Distance) SideOf(ReadOnlySpan<Vector2> outline, int side)
    {
        var from = outline[side];
        var along = outline[(side + 1) % outline.Length] - from;
        var normal = new Vector2(-along.Y, along.X);
        return (normal, Vector2.Dot(normal, from));
    }
}
