using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The nodes of each track are counted from 0 and ask for more and more items.</summary>
public abstract class PassRule<TRow> : TableRule<TRow> where TRow : PassFlatBuf, new()
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<TRow> rows) =>
        NotRising(rows, row => row.ACount, "ACount", row => row.ID)
            .Concat(rows.Index().GroupBy(row => row.Item.ID).SelectMany(track => track.Index()).Where(node => node.Item.Item.Index != node.Index)
                .Select(node => (node.Item.Index, $"Index is {node.Item.Item.Index} where {node.Index} belongs")))
            .Concat(rows.Index().Where(row => row.Item.ReadAwards().Count == 0 || row.Item.ReadVipAwards().Count == 0)
                .Select(row => (row.Index, "the node lacks its free or its VIP awards")));
}
