using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The nodes of each track are counted from 0 and ask for more and more items.</summary>
public abstract class PassRule<TRow> : TableRule<TRow> where TRow : PassFlatBuf, new()
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<TRow> rows) =>
        NotRising(rows, row => row.ACount, "ACount", row => row.ID)
            .Concat(NotCounted(rows, row => row.Index, "Index", first: 0, row => row.ID))
            .Concat(Wrong(rows, row => row.ReadAwards().Count == 0 || row.ReadVipAwards().Count == 0, _ => "the node lacks its free or its VIP awards"));
}
