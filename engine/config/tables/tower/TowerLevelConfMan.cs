using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Builds the towers.</summary>
public sealed class TowerLevelConfMan : ConfMan<TowerLevelFlatBuf>
{
    public OrderedDictionary<int, TowerConfig> dict { get; } = [];

    /// <summary>The tower for a player whose opened level this is; null before the first tower.</summary>
    public TowerConfig? GetCurTowerConfig(int levelId) => dict.NotAbove(levelId);

    protected override void Clear() => dict.Clear();

    protected override void Add(TowerLevelFlatBuf row, int index)
    {
        var info = new TowerLevelInfo
        {
            floorIndex = row.Floor,
            levelindex = row.LevelIndex,
            easyProb = row.EasyProb,
            normalProb = row.NormalProb,
            hardProb = row.HardProb,
            levelIdPool = LevelIds.Pool(row.LevelPool),
        };

        if (!dict.TryGetValue(row.Level, out var tower))
            dict.Add(row.Level, tower = new TowerConfig { minGameLevel = row.Level, index = dict.Count });
        if (!tower.dict.TryGetValue(info.floorIndex, out var floor))
            tower.dict.Add(info.floorIndex, floor = []);
        floor.TryAdd(info.levelindex, info);
    }
}
