using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Judges pools of levels: they have some, all of them are on the map, and each has its moves.</summary>
sealed class LevelPools
{
    readonly int _last = TableFile.ReadRows<BackgroundDBFlatBuf>().Select(chapter => chapter.EndLevId).DefaultIfEmpty().Max();
    readonly HashSet<int> _withMoves = [.. TableFile.ReadRows<LoopLevelMoveFlatBuf>().Select(row => (int)row.LevelId)];

    /// <summary>What is wrong with a pool, or null.</summary>
    public string? Fault(string? text)
    {
        var pool = LevelIds.Pool(text);
        if (pool.Count == 0)
            return "the pool has no levels";
        if (pool.Find(level => level < 1 || level > _last) is var strange and not 0)
            return $"the level {strange} is not on the map";
        return pool.Find(level => !_withMoves.Contains(level)) is var idle and not 0 ? $"the level {idle} has no moves in the table LoopLevelMove" : null;
    }
}
