using System.Collections.Immutable;
using ZintaroEngine;

/// <summary>Knows the offers for coins.</summary>
public sealed class GoldShopConfMan : ConfMan<GoldShopFlatBuf>
{
    /// <summary>The offers of all missing lives, and of a life for the tower.</summary>
    public const int LifeRefill = 22, TowerLife = 28;

    /// <summary>The offers of moves: for the first purchase in a level, the second, and so on; the last stands for all later ones.</summary>
    public static readonly ImmutableArray<int> Moves = [23, 24, 25, 26, 27];

    /// <summary>The offers of each booster, from the smallest up.</summary>
    public static readonly IReadOnlyDictionary<propsType, int[]> Boosters = new Dictionary<propsType, int[]>
    {
        [propsType.linePre] = [1, 8, 15],
        [propsType.doubleMissilePre] = [3, 10, 17],
        [propsType.windMillPre] = [2, 9, 16],
        [propsType.hitOne] = [4, 11, 18],
        [propsType.hitCross] = [5, 12, 19],
        [propsType.glove] = [6, 13, 20],
        [propsType.reset] = [7, 14, 21],
    };

    readonly Dictionary<int, GoldShopConf> _dict = [];

    public GoldShopConf? GetInfo(int id) => _dict.GetValueOrDefault(id);

    protected override void Clear() => _dict.Clear();

    protected override void Add(GoldShopFlatBuf row, int index) =>
        _dict.Add(row.ID, new GoldShopConf { flatBuf = row, awardInfo = row.ReadAwards() });
}
