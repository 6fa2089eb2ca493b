using System.Collections;
using System.Globalization;

namespace Zintaro.Platform;

/// <summary>Tells what leads from state to state: <c>new() { { "idle", "jump", "jump" }, { "jump", "idle", "end" }, { "any", "hurt", "hit lives>0" } }</c>.</summary>
/// <remarks>
/// A row holds when all its words do: "end" when the clip is over, "name" when that trigger or bool is set, "!name" when it is not,
/// "name=2", "name>2" and "name&lt;2" for numbers. The first row that holds leads on. The first state is the one to begin with.
/// </remarks>
public sealed class StateTable : IEnumerable<string>
{
    const string Any = "any";
    const string End = "end";

    readonly List<Row> _rows = [];

    /// <summary>The state to begin with.</summary>
    public string First => _rows.Count > 0 ? _rows[0].From : "";

    public void Add(string from, string to, string when = End) =>
        _rows.Add(new Row(from, to, [.. when.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Read)]));

    public IEnumerator<string> GetEnumerator() => _rows.SelectMany(row => new[] { row.From, row.To }).Where(state => state != Any).Distinct().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>The state that follows now, if any. Triggers that led there are used up.</summary>
    internal string? Next(string state, bool ended, Dictionary<string, StateValue> values)
    {
        foreach (var row in _rows)
        {
            if (row.From != state && row.From != Any)
                continue;
            var triggered = false;
            var holds = true;
            foreach (var condition in row.When)
            {
                var value = values.GetValueOrDefault(condition.Name);
                triggered |= value.IsTrigger;
                holds &= condition.Name == End ? ended : condition.Holds(value.Number);
            }

            // From "any" into the same state only a trigger leads, or a flag that stays set would start it again and again.
            if (!holds || (row.From == Any && row.To == state && !triggered))
                continue;
            foreach (var condition in row.When)
                if (values.TryGetValue(condition.Name, out var used) && used.IsTrigger)
                    values.Remove(condition.Name);
            return row.To;
        }

        return null;
    }

    static Condition Read(string word)
    {
        if (word[0] == '!')
            return new Condition(word[1..], '=', 0);
        var sign = word.AsSpan().IndexOfAny('=', '<', '>');
        return sign < 0 ? new Condition(word, '!', 0) : new Condition(word[..sign], word[sign], float.Parse(word.AsSpan(sign + 1), CultureInfo.InvariantCulture));
    }

    sealed record Row(string From, string To, Condition[] When);

    readonly record struct Condition(string Name, char Sign, float Than)
    {
        public bool Holds(float number) => Sign switch
        {
            '=' => number == Than,
            '<' => number < Than,
            '>' => number > Than,
            _ => number != Than,
        };
    }
}
