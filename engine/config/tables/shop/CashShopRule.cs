using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every product has a price and one id of its own, and what the shop grants by itself brings no awards.</summary>
public sealed class CashShopRule : TableRule<CashShopFlatBuf>
{
    const int Coins = (int)GameEnum.propsType.gold;

    static readonly IReadOnlyDictionary<int, string> Fixed = new Dictionary<int, string>
    {
        [CashShopConfMan.NoAdsRow] = CashShopConfMan.NoAds,
        [CashShopConfMan.SeasonRow] = CashShopConfMan.Season,
        [CashShopConfMan.PiggyBankRow] = CashShopConfMan.PiggyBank,
        [CashShopConfMan.FiveLivesRow] = CashShopConfMan.FiveLives,
        [CashShopConfMan.InfiniteLivesRow] = CashShopConfMan.InfiniteLives,
    };

    protected override IEnumerable<(int Row, string Sentence)> Check(List<CashShopFlatBuf> rows)
    {
        var festivals = SwitchRule.Festivals();
        var used = rows.CountBy(row => row.PayID ?? "").ToDictionary();
        return Missing(Fixed.Keys, rows.Select(row => row.ID), "the product")
            .Concat(festivals.Except(used.Keys).Select(name => (Table, $"the pass of the festival {name} has no row")))
            .Concat(Wrong(rows, row => row.Price <= 0, _ => "the product has no price"))
            .Concat(Wrong(rows, row => string.IsNullOrEmpty(row.PayID) || used[row.PayID] > 1, _ => "the product needs a PayID of its own"))
            .Concat(Wrong(rows, row => IsOutdone(row, rows), row => $"for '{row.PayID}' another pack gives more coins a dollar, or as many and more"))
            .Concat(Wrong(rows, row => row.ReadAwards() is [{ id: not Coins }], _ => "a single award must be coins, anything else is never granted"))
            .Concat(Wrong(
                rows, row => Fixed.TryGetValue(row.ID, out var id) && (row.PayID != id || row.ReadAwards().Count > 0),
                row => $"the product {row.ID} must be '{Fixed[row.ID]}' without awards"));
    }

    /// <summary>Whether a coin pack is worse than a smaller one, or costs no less than a gift pack that brings its coins too.</summary>
    static bool IsOutdone(CashShopFlatBuf row, List<CashShopFlatBuf> rows) =>
        row.ReadAwards() is [{ id: Coins, num: var coins }] && rows.Exists(other => other.ReadAwards() switch
        {
            [{ id: Coins, num: var fewer }] => fewer < coins && fewer / other.Price >= coins / row.Price,
            [_, _, ..] awards => other.Price <= row.Price && awards.Exists(award => award.id == Coins && award.num >= coins),
            _ => false,
        });
}
