using ZintaroEngine;

/// <summary>Knows the chapters of the level map: chapter i, from 1, holds the levels up to its maximum.</summary>
public sealed class BackgroundConfMan : ConfMan<BackgroundDBFlatBuf>
{
    const int CommonBackground = 1, Worlds = 8;

    /// <summary>The template behind the board, by <c>BackgroundIndex</c>.</summary>
    public static readonly IReadOnlyDictionary<int, string> BACKGROUND_PATH = Enumerable.Range(1, Worlds).ToDictionary(index => index, index => $"Chapter{index}/game_1");

    readonly List<BackgroundDBFlatBuf> _infoList = [];

    /// <summary>The last level of the map; 0 without chapters.</summary>
    public int maxLevel { get; private set; }

    public int[] LevelMapMaxList { get; private set; } = [0];

    public string?[] LevelMapNameList { get; private set; } = [null];

    public string GetBackground(int level) => BACKGROUND_PATH[GetBackgroundIndex(level)];

    /// <summary>The world in which a level lies; the first one for a level outside the map.</summary>
    public int GetBackgroundIndex(int level)
    {
        foreach (var info in _infoList)
            if (info.StartLevId <= level && level <= info.EndLevId && BACKGROUND_PATH.ContainsKey(info.BackgroundIndex))
                return info.BackgroundIndex;
        return CommonBackground;
    }

    /// <summary>The first chapter that reaches up to a level; -1 when none does.</summary>
    public int ChapterOf(int level) => Array.FindIndex(LevelMapMaxList, 1, last => level <= last);

    protected override void Clear() => _infoList.Clear();

    protected override void Add(BackgroundDBFlatBuf row, int index) => _infoList.Add(row);

    protected override void End(bool whole)
    {
        LevelMapMaxList = [0, .. _infoList.Select(info => info.EndLevId)];
        LevelMapNameList = [null, .. _infoList.Select(info => info.LevelMapName)];
        maxLevel = LevelMapMaxList.Max();

        // A player beyond the last level is set back to it, so a damaged table must not lower that.
        var last = whole ? maxLevel : Math.Max(maxLevel, QvMapData.Instance.GetSavedMaxLevel());
        if (last > 0)
            QvMapData.Instance.SetMaxLevel(last);
    }
}
