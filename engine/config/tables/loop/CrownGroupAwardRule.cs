using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every place of a crown group gets something.</summary>
public sealed class CrownGroupAwardRule : TableRule<CrownGroupAwardFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<CrownGroupAwardFlatBuf> rows)
    {
        var rewarded = rows.Index().Where(row => row.Item.ReadAwards().Count > 0).Select(row => row.Index + 1);
        return Missing(Enumerable.Range(1, CrownGroupAwardConfMan.PlayersOfAGroup), rewarded, "the award of place");
    }
}
