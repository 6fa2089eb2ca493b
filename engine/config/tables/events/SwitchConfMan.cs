using VoZurovaRevevo;
using ZintaroEngine;

/// <summary>Knows the schedule of every feature and live event; what it means is the scheduler's business.</summary>
public sealed class SwitchConfMan : ConfMan<SwitchFlatBuf>
{
    readonly OrderedDictionary<GameEnum.switchType, SwitchFlatBuf> _switchDict = [];

    public SwitchFlatBuf? GetInfo(GameEnum.switchType type) => _switchDict.GetValueOrDefault(type);

    /// <summary>The festivals that are switched on, in the order of the table.</summary>
    public List<SwitchFlatBuf> GetFestivalInfo() =>
        [.. _switchDict.Values.Where(row => row.ActivityID >= (int)GameEnum.switchType.Thanksgiving && row.Switch == 1)];

    protected override void Clear() => _switchDict.Clear();

    protected override void Add(SwitchFlatBuf row, int index) => _switchDict.Add((GameEnum.switchType)row.ActivityID, row);
}
