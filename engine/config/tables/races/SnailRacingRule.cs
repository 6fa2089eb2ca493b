using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The platforms of a climb stand together and lead upwards.</summary>
public sealed class SnailRacingRule : TableRule<SnailRacingFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<SnailRacingFlatBuf> rows)
    {
        var climbs = new HashSet<int>();
        for (var i = 0; i < rows.Count; i++)
            if ((i == 0 || rows[i].Level != rows[i - 1].Level) && !climbs.Add(rows[i].Level))
                yield return (i, $"the platforms for level {rows[i].Level} don't stand together");
        foreach (var fault in NotRising(rows, row => row.Floor, "Floor", row => row.Level))
            yield return fault;
    }
}
