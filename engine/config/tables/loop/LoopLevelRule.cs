using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every round of the loop levels has something to draw.</summary>
public sealed class LoopLevelRule : TableRule<LoopLevelFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<LoopLevelFlatBuf> rows)
    {
        var pools = new LevelPools();
        return Wrong(rows, row => pools.Fault(row.LevelPool) is not null, row => pools.Fault(row.LevelPool)!)
            .Concat(rows.Count > 0 ? [] : [(Table, "there is no pool")]);
    }
}
