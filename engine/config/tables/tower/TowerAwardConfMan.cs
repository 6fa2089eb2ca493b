using ZintaroEngine;

/// <summary>Knows what each floor of a tower is worth.</summary>
public sealed class TowerAwardConfMan : ConfMan<TowerAwardFlatBuf>
{
    readonly Dictionary<int, List<GameItemConf>> _dict = [];

    /// <summary>The awards of a floor, counted from 1.</summary>
    public List<GameItemConf>? GetInfo(int index) => _dict.GetValueOrDefault(index);

    protected override void Clear() => _dict.Clear();

    protected override void Add(TowerAwardFlatBuf row, int index) => _dict.Add(row.Floor, row.ReadAwards());
}
