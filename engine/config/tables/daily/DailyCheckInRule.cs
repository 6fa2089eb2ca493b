using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The week of check-ins shows two gifts a day, and the month has its great days.</summary>
public sealed class DailyCheckInRule : TableRule<DailyCheckInFlatBuf>
{
    const int DaysOfTheWeek = DailyCheckInConfMan.DaysOfTheWeek;

    protected override IEnumerable<(int Row, string Sentence)> Check(List<DailyCheckInFlatBuf> rows) =>
        Missing(Enumerable.Range(1, DaysOfTheWeek).Concat(DailyCheckInConfMan.GreatDays.ToArray()), rows.Select(row => (int)row.Day), "the day")
            .Concat(Wrong(rows, row => row.ReadAwards().Count < (row.Day <= DaysOfTheWeek ? 2 : 1), _ => "the day has too few awards"))
            .Concat(Wrong(rows, row => row.Day <= DaysOfTheWeek && row.ReadAwards().Count > 2, _ => "a day of the week gives only two awards"));
}
