using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Each festival has its days, and none begins before another has ended.</summary>
public sealed class FestivalDatesRule : TableRule<FestivalDatesFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<FestivalDatesFlatBuf> rows)
    {
        var festivals = SwitchRule.Festivals();
        return festivals.Except(rows.Select(row => row.Festival)).Select(name => (Table, $"the festival {name} has no days"))
            .Concat(Wrong(rows, row => !festivals.Contains(row.Festival ?? ""), row => $"the switch table has no festival {row.Festival}"))
            .Concat(OutOfOrder(rows));
    }

    static IEnumerable<(int Row, string Sentence)> OutOfOrder(List<FestivalDatesFlatBuf> rows)
    {
        var (free, before) = (DateTime.MinValue, "");
        foreach (var (index, row) in rows.Index())
        {
            if (!EngineCommonFun.ParseDateTime(row.StartTime, out var first) || !EngineCommonFun.ParseDateTime(row.EndTime, out var last) || last < first)
            {
                yield return (index, "First and Last are no days in their order, such as 2027/03/19");
                continue;
            }

            if (first < free)
                yield return (index, $"{row.Festival} begins before {before} has ended; the rows stand in the order of their days");
            free = last;
            before = row.Festival ?? "";
        }
    }
}
