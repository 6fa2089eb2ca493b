namespace Zintaro.Platform;

/// <summary>Views on their way to the screen, sorted from back to front.</summary>
sealed class DrawOrder
{
    Key[] _keys = new Key[16];
    int[] _sorted = new int[16];
    Entry[] _entries = new Entry[16];
    int _count;

    public void Clear()
    {
        Array.Clear(_entries, 0, _count);
        _count = 0;
    }

    /// <summary>Adds a view at the place that its layer, order, depth and age give it.</summary>
    public void Add(View view, in Matrix3x2 place, in Rect clip)
    {
        const int lowestOrder = -(1 << 23);
        var order = (uint)(Math.Clamp(view.Order, lowestOrder, -lowestOrder - 1) - lowestOrder);
        var rank = (ulong)view.LayerIndex << 56 | (ulong)order << 32 | Nearness(view.Position.Z);
        Add(new Key(rank, (ulong)view.Object.Id << 32 | (uint)_count), view, place, clip);
    }

    /// <summary>Adds a view in front of all that were added before.</summary>
    public void AddInFront(View view, in Matrix3x2 place, in Rect clip) => Add(new Key(0, (ulong)_count), view, place, clip);

    public void Draw(DrawList list)
    {
        Array.Sort(_keys, _sorted, 0, _count);
        var (outerTint, outerClip) = (list.Tint, list.Clip);
        for (var i = 0; i < _count; i++)
        {
            ref readonly var entry = ref _entries[_sorted[i]];
            var view = entry.View;
            list.Place = entry.Place;
            list.Clip = entry.Clip;
            list.Tint = view is ViewGroup ? outerTint * view.Color : outerTint;
            list.UseMasks(view.Masking, view.Mask);
            view.Draw(list);
        }

        list.Tint = outerTint;
        list.Clip = outerClip;
    }

    /// <summary>The foremost view that covers a place of the world.</summary>
    public View? Find(Vector2 place) => Find(place, place);

    /// <summary>The foremost view that covers both places.</summary>
    public View? Find(Vector2 place, Vector2 other)
    {
        Array.Sort(_keys, _sorted, 0, _count);
        for (var i = _count - 1; i >= 0; i--)
        {
            ref readonly var entry = ref _entries[_sorted[i]];
            var found = entry.View is ViewGroup group ? group.Members.Find(place, other) : Covers(entry, place) && Covers(entry, other) ? entry.View : null;
            if (found is not null)
                return found;
        }

        return null;
    }

    static bool Covers(in Entry entry, Vector2 place) =>
        entry.Clip.Contains(place) && Matrix3x2.Invert(entry.Place, out var back) && entry.View.Covers(Vector2.Transform(place, back));

    void Add(Key key, View view, in Matrix3x2 place, in Rect clip)
    {
        if (_count == _keys.Length)
        {
            Array.Resize(ref _keys, _count * 2);
            Array.Resize(ref _sorted, _count * 2);
            Array.Resize(ref _entries, _count * 2);
        }

        _keys[_count] = key;
        _sorted[_count] = _count;
        _entries[_count++] = new Entry(view, place, clip);
    }

    /// <summary>Turns a depth into a whole number that grows towards the viewer.</summary>
    static uint Nearness(float depth)
    {
        // The bits of floats of one sign sort like whole numbers; flipping them makes one scale of both signs. Adding 0 turns -0 into 0.
        var bits = BitConverter.SingleToUInt32Bits(depth + 0f);
        return (bits & 0x80000000) != 0 ? bits : ~(bits | 0x80000000);
    }

    readonly record struct Key(ulong Rank, ulong Age) : IComparable<Key>
    {
        public int CompareTo(Key other) => Rank == other.Rank ? Age.CompareTo(other.Age) : Rank.CompareTo(other.Rank);
    }

    readonly record struct Entry(View View, Matrix3x2 Place, Rect Clip);
}
