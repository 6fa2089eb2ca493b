using ZintaroEngine;
using static VoZurovaRevevo.GameEnum.switchType;

namespace VoZurovaRevevo.Triple;

/// <summary>Every feature and event has its schedule, of a kind that the event can live with.</summary>
public sealed class SwitchRule : TableRule<SwitchFlatBuf>
{
    const int TenYears = 87600;

    /// <summary>Live events whose icons also count down the hours since the player came.</summary>
    static readonly GameEnum.switchType[] CountedFromRegistration =
        [dailyCheckIn, starAward, luckySpin, moonAward, upgrade, collectJewelMission, makePowerUpJewelMission, dailyTask, superTreasure];

    /// <summary>The names by which other tables know the festivals.</summary>
    internal static List<string> Festivals() =>
        [.. Rows<SwitchFlatBuf>().Where(row => GameEnumFunc.IsFestival((GameEnum.switchType)row.ActivityID)).Select(row => row.ConfFile ?? "")];

    protected override IEnumerable<(int Row, string Sentence)> Check(List<SwitchFlatBuf> rows)
    {
        var needed = Enum.GetValues<GameEnum.switchType>().Where(type => type != Geocaching).Select(type => (int)type);
        return Missing(needed, rows.Select(row => row.ActivityID), "the event")
            .Concat(rows.Index().SelectMany(row => Faults(row.Item).Select(sentence => (row.Index, sentence))))
            .Concat(TooEarly(rows, tower, Rows<TowerLevelFlatBuf>().Select(level => (int)level.Level)))
            .Concat(TooEarly(rows, snailRacing, Rows<SnailRacingFlatBuf>().Select(floor => floor.Level)));
    }

    static IEnumerable<string> Faults(SwitchFlatBuf row)
    {
        var type = (GameEnum.switchType)row.ActivityID;
        var time = (ActivityTimeType)row.TimeType;

        if (string.IsNullOrEmpty(row.Name))
            yield return "the event has no name";
        if (type == season && row.Name?.Contains("{0}") != true)
            yield return "the name of the season has no place {0} for its number";
        if (CountedFromRegistration.Contains(type) && (row.RegisterTime != 0 || row.Duration < TenYears))
            yield return $"the icon goes when Duration is over; it needs {TenYears} hours and no RegisterTime";
        if (time == ActivityTimeType.startEnd && !GameEnumFunc.IsFestival(type) && !AreDates(row.StartTime, row.EndTime))
            yield return "StartTime and EndTime are no dates in their order";

        if (GameEnumFunc.IsFestival(type) && (row.Switch != 1 || string.IsNullOrEmpty(row.ConfFile)))
            yield return "a festival needs a ConfFile and the Switch 1";
        if (type == collectJewelMission && row.StartTime?.Contains('|') != true)
            yield return "StartTime needs groups of weekdays like 1,2,3|4,5,6,7";
        if (type == discountGiftPack && !(int.TryParse(row.StartTime, out var hours) && hours > 0))
            yield return "StartTime needs the hours of an offer, or its window closes at once";
        if (type == goldenPigCoin && row.Duration < 1)
            yield return "Duration needs the levels between two piggy banks";
        if (!Suits(type, time))
            yield return $"the event can't live with the TimeType {row.TimeType}";
    }

    static bool AreDates(string? from, string? to) => DateTime.TryParse(from, out var start) && DateTime.TryParse(to, out var end) && start < end;

    static bool Suits(GameEnum.switchType type, ActivityTimeType time) => type switch
    {
        tower => time is >= ActivityTimeType.week_oneday_duration and <= ActivityTimeType.open_in_some_level,
        goldenPigCoin => time == ActivityTimeType.levelInterval,
        discountGiftPack => time == ActivityTimeType.open_in_some_level,
        collectJewelMission or makePowerUpJewelMission => time == ActivityTimeType.week_twice_muldays_duration,
        snailRacing => time == ActivityTimeType.weekdays,
        superTreasure or Thanksgiving => time is ActivityTimeType.weekdays or ActivityTimeType.startEnd,
        _ => time <= ActivityTimeType.open_in_some_level,
    };

    /// <summary>An event must not open for players whose level its own table does not know yet.</summary>
    static IEnumerable<(int Row, string Sentence)> TooEarly(List<SwitchFlatBuf> rows, GameEnum.switchType type, IEnumerable<int> levels)
    {
        var first = levels.DefaultIfEmpty(int.MaxValue).Min();
        return Wrong(
            rows, row => row.ActivityID == (int)type && row.MinLev < first,
            row => $"the event opens at level {row.MinLev}, its own table begins at {first}");
    }
}
