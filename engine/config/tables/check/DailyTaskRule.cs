using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Each of the kinds of action that the game counts is a daily task with an amount and awards for all tiers.</summary>
public sealed class DailyTaskRule : TableRule<DailyTaskFlatBuf>
{
    const int CountedActions = 16;
    const int Tiers = 3;

    protected override IEnumerable<(int Row, string Sentence)> Check(List<DailyTaskFlatBuf> rows) =>
        NotCounted(rows, row => row.ID, "ID")
            .Concat(Missing(Enumerable.Range(1, CountedActions), rows.Select(row => row.ID), "the task"))
            .Concat(rows.Index().Where(row => row.Item.ID > CountedActions).Select(row => (row.Index, $"nothing counts the task {row.Item.ID}")))
            .Concat(rows.Index().Where(row => !Whole(row.Item)).Select(row => (row.Index, "a tier lacks its amount, its weight or its awards")));

    static bool Whole(DailyTaskFlatBuf row) =>
        Math.Min(row.ACount, Math.Min(row.BCount, row.CCount)) > 0
        && Math.Min(row.ACountRat, Math.Min(row.BCountRat, row.CCountRat)) > 0
        && Enumerable.Range(0, Tiers).All(tier => row.ReadAwards(tier).Count > 0);
}
