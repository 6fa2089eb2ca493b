using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The platforms of a climb stand together and lead upwards.</summary>
public sealed class SnailRacingRule : TableRule<SnailRacingFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<SnailRacingFlatBuf> rows) =>
        NotRising(rows, row => row.Floor, "Floor", row => row.Level)
            .Concat(rows.Index().Where(row => row.Index > 0 && rows[row.Index - 1].Level != row.Item.Level && rows[..row.Index].Exists(before => before.Level == row.Item.Level))
                .Select(row => (row.Index, $"the platforms for level {row.Item.Level} don't stand together")));
}
