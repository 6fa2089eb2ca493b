using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Knows the pools of the loop levels, and those of a player's first pass.</summary>
public sealed class LoopLevelConfMan : ConfMan<LoopLevelFlatBuf>
{
    const int LastNormalPool = 99;

    readonly List<LoopLevelInfo> _infoList = [];
    readonly List<LoopLevelInfo> _infoListFirstPlay = [];

    /// <summary>The pool at an index, or the first or last one beyond the ends; false when there is none at all.</summary>
    public bool GetInfo(bool firstPlay, int index, out LoopLevelInfo info)
    {
        var pools = Pools(firstPlay);
        info = pools.Count > 0 ? pools[Math.Clamp(index, 0, pools.Count - 1)] : new LoopLevelInfo();
        return pools.Count > 0;
    }

    public int GetPoolCount(bool firstPlay) => Pools(firstPlay).Count;

    protected override void Clear()
    {
        _infoList.Clear();
        _infoListFirstPlay.Clear();
    }

    protected override void Add(LoopLevelFlatBuf row, int index)
    {
        var pools = row.PoolIndex > LastNormalPool ? _infoListFirstPlay : _infoList;
        pools.Add(new LoopLevelInfo
        {
            poolIndex = row.PoolIndex,
            easyProb = row.EasyProb,
            normalProb = row.NormalProb,
            hardProb = row.HardProb,
            easyScoreMul = row.EasyScore,
            normalScoreMul = row.NormalScore,
            hardScoreMul = row.HardScore,
            levelIds = [.. LevelIds.Pool(row.LevelPool)],
        });
    }

    List<LoopLevelInfo> Pools(bool firstPlay) => firstPlay && _infoListFirstPlay.Count > 0 ? _infoListFirstPlay : _infoList;
}
