using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Judges pools of levels: they have some, all of them are on the map, and each that is drawn up has its moves.</summary>
sealed class LevelPools
{
    readonly int _last;
    readonly HashSet<int> _withMoves = [.. TableFile.ReadRows<LoopLevelMoveFlatBuf>().Select(row => (int)row.LevelId)];
    readonly LevelResMan _drawnUp = new();

    public LevelPools()
    {
        _drawnUp.Load(ConfigManager.LEVEL_RES_FILE_PATH, isEditor: false);
        if (TableFile.ReadRows<BackgroundDBFlatBuf>().MaxBy(chapter => chapter.EndLevId) is not { } chapter)
            return;
        _last = chapter.EndLevId;
        // Lessons and finales are drawn long before the levels between them.
        if (_drawnUp.levelIdList.Count(level => level >= chapter.StartLevId) * 2 > _last - chapter.StartLevId + 1)
            Gaps = [.. Enumerable.Range(1, Math.Clamp(_last, 0, ushort.MaxValue)).Except(_drawnUp.levelIdList)];
    }

    /// <summary>The levels of the map that have no file. None counts before most of the last chapter is drawn up.</summary>
    public SortedSet<int> Gaps { get; } = [];

    /// <summary>What is wrong with a pool, or null.</summary>
    public string? Fault(string? text)
    {
        var pool = LevelIds.Pool(text);
        if (pool.Count == 0)
            return "the pool has no levels";
        foreach (var level in pool)
        {
            if (level < 1 || level > _last)
                return $"the level {level} is not on the map";
            if (Gaps.Contains(level))
                return $"the level {level} has no file";
            if (_drawnUp.levelResDict.ContainsKey(level) && !_withMoves.Contains(level))
                return $"the level {level} has no moves in the table LoopLevelMove";
        }

        return null;
    }
}
