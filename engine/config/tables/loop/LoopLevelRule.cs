using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every round of the loop levels has something to draw, and each of these levels brings the season's ticket that its window promises.</summary>
public sealed class LoopLevelRule : TableRule<LoopLevelFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<LoopLevelFlatBuf> rows)
    {
        var (pools, season) = (new LevelPools(), Rows<SwitchFlatBuf>().Find(IsSeason));
        foreach (var (index, row) in rows.Index())
        {
            if (pools.Fault(row.LevelPool) is { } fault)
                yield return (index, fault);
            if (season is not null && LevelIds.Pool(row.LevelPool).Find(level => !season.HasLevel(level)) is not 0 and var level)
                yield return (index, $"the level {level} brings no ticket: the table Switch has the season from level {season.MinLev} on");
        }

        if (rows.Count == 0)
            yield return (Table, "there is no pool");
    }

    static bool IsSeason(SwitchFlatBuf row) => row is { ActivityID: (int)GameEnum.switchType.season, Switch: not 0 };
}
