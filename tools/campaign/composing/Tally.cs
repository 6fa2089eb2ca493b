namespace ZintaroTools.Campaign;

/// <summary>Counts why boards were refused. Reasons that differ only in their numbers are one.</summary>
public sealed class Tally
{
    readonly Dictionary<string, (string Example, int Count)> _reasons = [];

    public void Add(string reason)
    {
        var key = string.Concat(reason.Where(letter => !char.IsDigit(letter)));
        var (example, count) = _reasons.GetValueOrDefault(key, (reason, 0));
        _reasons[key] = (example, count + 1);
    }

    /// <summary>The most frequent first.</summary>
    public IEnumerable<string> Lines => _reasons.Values.OrderByDescending(it => it.Count).Select(it => $"{it.Count} x {it.Example}");
}
