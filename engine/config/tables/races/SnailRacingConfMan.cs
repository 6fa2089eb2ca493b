using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Knows the climbs of the snail race.</summary>
public sealed class SnailRacingConfMan : ConfMan<SnailRacingFlatBuf>
{
    readonly OrderedDictionary<int, SnailRacingInfo> _infoDict = [];

    int _bottom;
    int _platform;

    /// <summary>The climb with this index, or the last one when the table no longer has it.</summary>
    public SnailRacingInfo? GetInfo(int index)
    {
        SnailRacingInfo? last = null;
        foreach (var (_, info) in _infoDict)
        {
            last = info;
            if (info.index == index)
                break;
        }

        return last;
    }

    /// <summary>The climb for a player whose opened level this is; null before the first one.</summary>
    public SnailRacingInfo? GetInfoByLevel(int levelId) => _infoDict.NotAbove(levelId);

    protected override void Clear() => _infoDict.Clear();

    protected override void Add(SnailRacingFlatBuf row, int index)
    {
        if (!_infoDict.TryGetValue(row.Level, out var climb))
        {
            _infoDict.Add(row.Level, climb = new SnailRacingInfo { index = _infoDict.Count });
            _bottom = _platform = 0;
        }

        climb.Add(new SnailRacingFloorInfo
        {
            platformIndex = _platform++,
            minCount = _bottom,
            maxCount = row.Floor,
            awardList = row.ReadAwards(),
        });
        _bottom = row.Floor;
    }
}
