using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every festival of the schedule has a track, and every track its festival.</summary>
public sealed class FestivalRule : PassRule<FestivalFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<FestivalFlatBuf> rows)
    {
        var events = Rows<SwitchFlatBuf>().Select(row => row.ActivityID);
        var festivals = events.Where(id => GameEnumFunc.IsFestival((GameEnum.switchType)id)).ToHashSet();
        return base.Check(rows)
            .Concat(Missing(festivals, rows.Select(row => row.ID), "the festival"))
            .Concat(Wrong(rows, row => !festivals.Contains(row.ID), row => $"no row of the switch table opens the festival {row.ID}"));
    }
}
