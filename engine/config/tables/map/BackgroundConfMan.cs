using ZintaroEngine;

/// <summary>Knows the chapters of the level map: chapter i, from 1, holds the levels up to its maximum.</summary>
public sealed class BackgroundConfMan : ConfMan<BackgroundDBFlatBuf>
{
    const int CommonBackground = 1;

    static readonly IReadOnlyDictionary<int, string> BACKGROUND_PATH = new Dictionary<int, string> { [CommonBackground] = "Chapter1/game_1" };

    readonly List<BackgroundDBFlatBuf> _infoList = [];

    /// <summary>The last level of the map; 0 without chapters.</summary>
    public int maxLevel { get; private set; }

    public int[] LevelMapMaxList { get; private set; } = [0];

    public string?[] LevelMapNameList { get; private set; } = [null];

    public string GetBackground(int level)
    {
        foreach (var info in _infoList)
            if (info.StartLevId <= level && level < info.EndLevId && BACKGROUND_PATH.TryGetValue(info.BackgroundIndex, out var path))
                return path;
        return BACKGROUND_PATH[CommonBackground];
    }

    protected override void Clear() => _infoList.Clear();

    protected override void Add(BackgroundDBFlatBuf row, int index) => _infoList.Add(row);

    protected override void End(bool whole)
    {
        LevelMapMaxList = [0, .. _infoList.Select(info => info.EndLevId)];
        LevelMapNameList = [null, .. _infoList.Select(info => info.LevelMapName)];
        maxLevel = LevelMapMaxList.Max();

        // Players are cut down to the last level of the game, so a damaged table must not lower it.
        var last = whole ? maxLevel : Math.Max(maxLevel, QvMapData.Instance.GetSavedMaxLevel());
        if (last > 0)
            QvMapData.Instance.SetMaxLevel(last);
    }
}
