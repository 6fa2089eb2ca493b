using System.Collections;

namespace VoZurovaRevevo.Triple;

/// <summary>Reads the level ids that a table names.</summary>
public static class LevelIds
{
    /// <summary>The ids from the first to the last; none when the last is below the first.</summary>
    public static IEnumerable<int> Range(int first, int last)
    {
        if (first is < 0 or > ushort.MaxValue || last is < 0 or > ushort.MaxValue)
            throw new InvalidDataException($"no level has an id from {first} to {last}");
        return Enumerable.Range(first, Math.Max(0, last - first + 1));
    }

    /// <summary>The ids of a pool text like "5,3-6,3", each once, in their order.</summary>
    public static List<int> Pool(string? text)
    {
        var (pool, taken) = (new List<int>(), new BitArray(ushort.MaxValue + 1));
        foreach (var piece in (text ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            var ends = piece.Split('-');
            if (ends.Length > 2)
                continue;
            foreach (var id in Range(int.Parse(ends[0]), int.Parse(ends[^1])))
            {
                if (!taken[id])
                    pool.Add(id);
                taken[id] = true;
            }
        }

        return pool;
    }
}
