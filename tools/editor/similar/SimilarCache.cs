using System.Globalization;
using System.Text;

namespace ZintaroTools;

/// <summary>Writes and reads the results of an analysis: for each level a line "id:record;record;".</summary>
/// <remarks>The file has a hundred megabytes, so this goes line by line, makes no object for a record, and runs on any thread.</remarks>
static class SimilarCache
{
    const int MostNamedFaults = 20, MostLetters = 40;

    public static void Write(string path, IEnumerable<KeyValuePair<int, SimilarRecords>> levels)
    {
        var shares = Enumerable.Range(0, 101).Select(hundredths => (hundredths / 100f).ToString(CultureInfo.InvariantCulture)).ToArray();
        var marks = Enumerable.Range(0, SimilarRecords.LayerCount).Select(layer => $"|{layer}|").ToArray();
        var line = new StringBuilder();
        var beside = path + ".new";
        using (var file = new StreamWriter(beside))
        {
            foreach (var (id, records) in levels)
            {
                line.Clear().Append(id).Append(':');
                foreach (var pair in records.Pairs)
                {
                    line.Append($"{pair.Level1},{pair.Level2},{shares[SimilarInfo.Hundredths(pair.Value)]},");
                    for (var layer = 0; layer < marks.Length; layer++)
                        if (pair.HundredthsOf((itemDataType)layer) is var hundredths and >= 0)
                            line.Append(marks[layer]).Append(shares[hundredths]);
                    line.Append(';');
                }

                file.Write(line.Append('\n'));
            }
        }

        File.Move(beside, path, overwrite: true);
    }

    public static Contents Read(string path)
    {
        var read = new Contents();
        foreach (var text in File.ReadLines(path))
            if (text.AsSpan().Trim() is [not '#', ..] line)
                ReadLine(line, read);
        return read;
    }

    static void ReadLine(ReadOnlySpan<char> line, Contents read)
    {
        var colon = line.IndexOf(':');
        if (colon < 0 || !int.TryParse(line[..colon], out var id))
        {
            read.LeaveOut(line);
            return;
        }

        line = line[(colon + 1)..];
        var records = read.Levels[id] = new SimilarRecords(line.Count(';'));
        foreach (var piece in line.Split(';'))
        {
            if (ReadRecord(line[piece]) is { } pair)
                records.Pairs.Add(pair);
            else if (!line[piece].IsEmpty)
                read.LeaveOut(line[piece]);
        }
    }

    static SimilarRecords.Pair? ReadRecord(ReadOnlySpan<char> text)
    {
        Span<Range> parts = stackalloc Range[2 * SimilarRecords.LayerCount + 2];
        if (text.Split(parts, ',') != 4 || !int.TryParse(text[parts[0]], out var level1) || !int.TryParse(text[parts[1]], out var level2)
            || ReadShare(text[parts[2]]) is not { } value)
            return null;

        var pair = new SimilarRecords.Pair(level1, level2, value);
        text = text[parts[3]];
        var count = text.Split(parts, '|');
        if (count % 2 == 0 || !text[parts[0]].IsEmpty)
            return null;
        for (var i = 1; i < count; i += 2)
        {
            if (!int.TryParse(text[parts[i]], out var layer) || layer is < 0 or >= SimilarRecords.LayerCount
                || ReadShare(text[parts[i + 1]]) is not { } share)
                return null;
            pair.Set((itemDataType)layer, share);
        }

        return pair;
    }

    static double? ReadShare(ReadOnlySpan<char> text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out var share) && share is >= 0 and <= 1 ? share : null;

    public sealed class Contents
    {
        public OrderedDictionary<int, SimilarRecords> Levels { get; } = [];

        /// <summary>The beginnings of the first pieces that are no records.</summary>
        public List<string> Faults { get; } = [];

        public int FaultCount { get; private set; }

        public void LeaveOut(ReadOnlySpan<char> piece)
        {
            if (++FaultCount <= MostNamedFaults)
                Faults.Add(piece[..Math.Min(piece.Length, MostLetters)].ToString());
        }
    }
}
