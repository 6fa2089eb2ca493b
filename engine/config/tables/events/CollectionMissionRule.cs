using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Each of the three ladders counts its levels from 1, and blue days ask for and give what the others do.</summary>
public sealed class CollectionMissionRule : TableRule<CollectionMissionFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<CollectionMissionFlatBuf> rows) =>
        Missing(Enum.GetValues<collectID>().Select(id => (int)id), rows.Select(row => row.ID), "the ladder")
            .Concat(NotCounted(rows, row => row.Level, "Level", group: row => row.ID))
            .Concat(Wrong(rows, row => row.Count <= 0, _ => "Count must be above 0"))
            .Concat(Steps(rows, collectID.collectJewel).SequenceEqual(Steps(rows, collectID.collectJewel2))
                ? []
                : [(Table, "the ladders 1 and 3 differ")]);

    static IEnumerable<string> Steps(List<CollectionMissionFlatBuf> rows, collectID ladder) =>
        rows.Where(row => row.ID == (int)ladder)
        .Select(row => $"{row.Count} for {string.Join(' ', row.ReadAwards().Select(award => $"{award.id},{award.num},{award.minute}"))}");
}
