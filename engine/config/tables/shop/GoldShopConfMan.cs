using ZintaroEngine;

/// <summary>Knows the offers for coins.</summary>
public sealed class GoldShopConfMan : ConfMan<GoldShopFlatBuf>
{
    readonly Dictionary<int, GoldShopConf> _dict = [];

    public GoldShopConf? GetInfo(int id) => _dict.GetValueOrDefault(id);

    protected override void Clear() => _dict.Clear();

    protected override void Add(GoldShopFlatBuf row, int index) =>
        _dict.Add(row.ID, new GoldShopConf { flatBuf = row, awardInfo = row.ReadAwards() });
}
