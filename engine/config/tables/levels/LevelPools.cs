using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Judges pools of levels: they have some, all of them are on the map, and each that is drawn up has its moves.</summary>
sealed class LevelPools
{
    readonly int _last = TableFile.ReadRows<BackgroundDBFlatBuf>().Select(chapter => chapter.EndLevId).DefaultIfEmpty().Max();
    readonly HashSet<int> _withMoves = [.. TableFile.ReadRows<LoopLevelMoveFlatBuf>().Select(row => (int)row.LevelId)];
    readonly LevelResMan _drawnUp = new();

    public LevelPools() => _drawnUp.Load(ConfigManager.LEVEL_RES_FILE_PATH, isEditor: false);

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
            if (_drawnUp.levelResDict.ContainsKey(level) && !_withMoves.Contains(level))
                return $"the level {level} has no moves in the table LoopLevelMove";
        }

        return null;
    }
}
