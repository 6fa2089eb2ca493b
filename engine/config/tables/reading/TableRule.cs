using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Finds what is wrong with the rows of one table.</summary>
public abstract class TableRule<TRow> : IContentRule where TRow : TableRow, ITableRow, new()
{
    /// <summary>Stands in the place of a row when the table as a whole is at fault.</summary>
    protected const int Table = -1;

    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var file = TableFile.PathOf<TRow>();
        return Check(Rows<TRow>()).Select(fault =>
            fault.Row == Table ? sources.InLine(file, 0, fault.Sentence) : sources.InRow(file, fault.Row, fault.Sentence));
    }

    protected abstract IEnumerable<(int Row, string Sentence)> Check(List<TRow> rows);

    /// <summary>The rows of this or another table.</summary>
    protected static List<T> Rows<T>() where T : TableRow, ITableRow, new() => [.. TableFile.ReadRows<T>()];

    /// <summary>The rows that are wrong, each with what is to be said about it.</summary>
    protected static IEnumerable<(int Row, string Sentence)> Wrong(List<TRow> rows, Func<TRow, bool> isWrong, Func<TRow, string> sentence) =>
        rows.Index().Where(row => isWrong(row.Item)).Select(row => (row.Index, sentence(row.Item)));

    /// <summary>The rows that are not counted one by one, each group for itself.</summary>
    protected static IEnumerable<(int Row, string Sentence)> NotCounted(
        List<TRow> rows, Func<TRow, int> number, string name, int first = 1, Func<TRow, int>? group = null)
    {
        var next = new Dictionary<int, int>();
        foreach (var (index, row) in rows.Index())
        {
            var key = group?.Invoke(row) ?? 0;
            var expected = next.GetValueOrDefault(key, first);
            next[key] = expected + 1;
            if (number(row) != expected)
                yield return (index, $"{name} is {number(row)} where {expected} belongs");
        }
    }

    /// <summary>The rows that ask for no more than the one before; a new group begins anew.</summary>
    protected static IEnumerable<(int Row, string Sentence)> NotRising(
        List<TRow> rows, Func<TRow, long> value, string name, Func<TRow, int>? group = null)
    {
        for (var i = 0; i < rows.Count; i++)
        {
            var begins = i == 0 || (group is not null && group(rows[i]) != group(rows[i - 1]));
            var before = begins ? 0 : value(rows[i - 1]);
            if (value(rows[i]) <= before)
                yield return (i, $"{name} is {value(rows[i])} and must be above {before}");
        }
    }

    /// <summary>The ids that the table must have and lacks.</summary>
    protected static IEnumerable<(int Row, string Sentence)> Missing(IEnumerable<int> needed, IEnumerable<int> present, string name) =>
        needed.Except(present).Select(id => (Table, $"{name} {id} is missing"));
}
