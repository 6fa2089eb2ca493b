using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every round of the loop levels has something to draw.</summary>
public sealed class LoopLevelRule : TableRule<LoopLevelFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<LoopLevelFlatBuf> rows)
    {
        var pools = new LevelPools();
        return rows.Index().Select(row => (row.Index, pools.Fault(row.Item.LevelPool))).Where(row => row.Item2 is not null).Select(row => (row.Index, row.Item2!))
            .Concat(rows.Count > 0 ? [] : [(Table, "there is no pool")]);
    }
}
