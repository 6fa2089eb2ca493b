using ZintaroEngine;
using static VoZurovaRevevo.GameEnum.propsType;

namespace VoZurovaRevevo.Triple;

/// <summary>The shops and the windows that sell for coins find their offers under the numbers that they know.</summary>
public sealed class GoldShopRule : TableRule<GoldShopFlatBuf>
{
    const int Boosters = 7;
    const int BoosterOffers = 3 * Boosters;
    const int LifeRefill = 22;
    const int FirstMoves = 23;
    const int LastMoves = 27;
    const int TowerLife = 28;

    /// <summary>The boosters in the order in which the offers name them.</summary>
    static readonly GameEnum.propsType[] Order = [linePre, windMillPre, doubleMissilePre, hitOne, hitCross, glove, reset];

    static readonly GameEnum.propsType[] Moves = [threeMove, fiveMove, tenMove, fifteenMove, thirtyMove];

    protected override IEnumerable<(int Row, string Sentence)> Check(List<GoldShopFlatBuf> rows) =>
        Missing(Enumerable.Range(1, TowerLife), rows.Select(row => row.ID), "the offer").Concat(Wrong(
            rows, row => row.Price < 1 || !row.ReadAwards().Exists(award => Sold(row.ID).Contains((GameEnum.propsType)award.id)),
            row => $"the offer {row.ID} must sell {string.Join(" or ", Sold(row.ID))} and have a price"));

    static GameEnum.propsType[] Sold(int offer) => offer switch
    {
        >= 1 and <= BoosterOffers => [Order[(offer - 1) % Boosters]],
        LifeRefill => [pointLife],
        >= FirstMoves and <= LastMoves => Moves,
        TowerLife => [pointGoldLife],
        _ => [],
    };
}
