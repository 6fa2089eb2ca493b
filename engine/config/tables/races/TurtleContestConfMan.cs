using ZintaroEngine;

/// <summary>Knows what each place of the turtle contest gives.</summary>
public sealed class TurtleContestConfMan : ConfMan<TurtleContestFlatBuf>
{
    readonly Dictionary<int, TurtleContestInfo> _dailyDict = [];

    /// <summary>The awards of a place.</summary>
    public TurtleContestInfo? GetInfo(int day) => _dailyDict.GetValueOrDefault(day);

    protected override void Clear() => _dailyDict.Clear();

    protected override void Add(TurtleContestFlatBuf row, int index) =>
        _dailyDict.Add(row.Floor, new TurtleContestInfo { Floor = row.Floor, awardItemList = row.ReadAwards() });
}
