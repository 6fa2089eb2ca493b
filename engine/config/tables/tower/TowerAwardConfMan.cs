using ZintaroEngine;

/// <summary>Knows what each floor of a tower is worth.</summary>
public sealed class TowerAwardConfMan : ConfMan<TowerAwardFlatBuf>
{
    readonly Dictionary<int, TowerAwardConf> _dict = [];

    /// <summary>The awards of a floor, counted from 1.</summary>
    public List<GameItemConf>? GetInfo(int index) => _dict.GetValueOrDefault(index)?.awardInfo;

    protected override void Clear() => _dict.Clear();

    protected override void Add(TowerAwardFlatBuf row, int index) => _dict.Add(row.Floor, new TowerAwardConf(row.ReadAwards()));
}
