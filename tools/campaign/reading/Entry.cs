namespace ZintaroTools.Campaign;

/// <summary>The text of an outline or a motif: the line with its name, lines about it, and after empty lines its drawings.</summary>
public sealed record Entry(SourceLine Title, IReadOnlyList<SourceLine> Head, IReadOnlyList<IReadOnlyList<SourceLine>> Blocks)
{
    public string Name => Title.Words.Value;

    public static IEnumerable<Entry> Split(IEnumerable<SourceLine> lines)
    {
        var entries = new List<List<List<SourceLine>>>();
        foreach (var line in lines)
        {
            if (line.Words.Key is "outline" or "motif" or "group")
                entries.Add([[line]]);
            else if (line.IsEmpty)
                entries.LastOrDefault()?.Add([]);
            else
                (entries.LastOrDefault() ?? throw line.Fault("an entry begins with outline, motif or group"))[^1].Add(line);
        }

        return entries.Select(blocks => new Entry(blocks[0][0], blocks[0][1..], [.. blocks.Skip(1).Where(block => block.Count > 0)]));
    }
}
