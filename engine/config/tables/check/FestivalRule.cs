using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every festival of the schedule has a track, and every track its festival.</summary>
public sealed class FestivalRule : PassRule<FestivalFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<FestivalFlatBuf> rows)
    {
        var festivals = Rows<SwitchFlatBuf>().Select(row => row.ActivityID).Where(id => GameEnumFunc.IsFestival((GameEnum.switchType)id)).ToList();
        return base.Check(rows)
            .Concat(Missing(festivals, rows.Select(row => row.ID), "the festival"))
            .Concat(rows.Index().Where(row => !festivals.Contains(row.Item.ID)).Select(row => (row.Index, $"no row of the switch table opens the festival {row.Item.ID}")));
    }
}
