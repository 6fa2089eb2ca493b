using ZintaroEngine;

/// <summary>Knows the levels that have a B variant.</summary>
public sealed class LevelABConfMan : ConfMan<LevelABFlatBuf>
{
    readonly Dictionary<int, bool> _dict = [];

    public bool GetInfo(int level) => _dict.GetValueOrDefault(level);

    /// <summary>Whether the level has a B variant and this player is among those who get it.</summary>
    public bool GetsVariantB(int level) => GetInfo(level) && FireBaseABVersion.GetABValue(FireBaseABVersion.LEVEL) == 1;

    protected override void Clear() => _dict.Clear();

    protected override void Add(LevelABFlatBuf row, int index) => _dict.Add(row.LevelId, row.NeedAB == 1);
}
