using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Each of the three ladders counts its levels from 1, and blue days ask for what the others do.</summary>
public sealed class CollectionMissionRule : TableRule<CollectionMissionFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<CollectionMissionFlatBuf> rows) =>
        Missing(Enum.GetValues<collectID>().Select(id => (int)id), rows.Select(row => row.ID), "the ladder")
            .Concat(rows.Index().GroupBy(row => row.Item.ID).SelectMany(ladder => ladder.Index()).Where(step => step.Item.Item.Level != step.Index + 1)
                .Select(step => (step.Item.Index, $"Level is {step.Item.Item.Level} where {step.Index + 1} belongs")))
            .Concat(rows.Index().Where(row => row.Item.Count <= 0).Select(row => (row.Index, "Count must be above 0")))
            .Concat(Amounts(collectID.collectJewel).SequenceEqual(Amounts(collectID.collectJewel2)) ? [] : [(Table, "the ladders 1 and 3 differ")]);

    static IEnumerable<int> Amounts(collectID ladder) => Rows<CollectionMissionFlatBuf>().Where(row => row.ID == (int)ladder).Select(row => row.Count);
}
