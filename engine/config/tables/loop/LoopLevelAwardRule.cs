using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The steps of the crown ladder rise, and some of them return for ever.</summary>
public sealed class LoopLevelAwardRule : TableRule<LoopLevelAwardFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<LoopLevelAwardFlatBuf> rows) =>
        NotRising(rows, row => row.CrownCount, "CrownCount", row => row.ConfigType == 0 ? 0 : 1)
            .Concat(rows.Exists(row => row.ConfigType != 0) ? [] : [(Table, "no step returns, so the ladder ends")]);
}
