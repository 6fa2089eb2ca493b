using System.Runtime.InteropServices;

namespace VoZurovaRevevo.Triple;

/// <summary>What one search of the board found. The next search overwrites it.</summary>
public sealed class MatchList
{
    readonly List<Match> _records = [];

    /// <summary>The matches found.</summary>
    public Span<Match> matches => CollectionsMarshal.AsSpan(_records)[..length];

    public int length { get; private set; }

    public Match this[int index] => _records[index];

    public void Reset() => length = 0;

    /// <summary>An empty record to fill. It is in the list once <see cref="Keep"/> was called.</summary>
    public Match Next()
    {
        if (length == _records.Count)
            _records.Add(new Match());
        var next = _records[length];
        next.Reset();
        return next;
    }

    public void Keep() => length++;
}
