using ZintaroEngine;

/// <summary>Knows how each level thins out its colours after failures; level 0 stands for all levels without a row.</summary>
public sealed class LevelProtectionConfMan : ConfMan<LevelProtectionFlatBuf>
{
    readonly Dictionary<int, DropDecayInfo> _dict = [];

    public DropDecayInfo? GetInfo(int level) => _dict.GetValueOrDefault(level);

    protected override void Clear() => _dict.Clear();

    protected override void Add(LevelProtectionFlatBuf row, int index)
    {
        var info = new DropDecayInfo { startCount = row.FailCount, decayValue = row.Value, maxPerDay = row.MaxPerDay, step = row.Step };
        if (row.EndLevId <= row.StartLevId)
        {
            _dict[row.StartLevId] = info;
            return;
        }

        foreach (var level in LevelIds.Range(row.StartLevId, row.EndLevId))
            _dict.Add(level, info);
    }
}
