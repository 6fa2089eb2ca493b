using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Every product has a price and one id of its own, and what the shop grants by itself brings no awards.</summary>
public sealed class CashShopRule : TableRule<CashShopFlatBuf>
{
    static readonly IReadOnlyDictionary<int, string> Fixed = new Dictionary<int, string> { [13] = "0coins", [14] = "season", [15] = "goldenpig", [17] = "2life" };

    protected override IEnumerable<(int Row, string Sentence)> Check(List<CashShopFlatBuf> rows) =>
        Missing(Fixed.Keys, rows.Select(row => row.ID), "the product").Concat(rows.Index().SelectMany(row => Faults(row.Item, rows).Select(sentence => (row.Index, sentence))));

    static IEnumerable<string> Faults(CashShopFlatBuf row, List<CashShopFlatBuf> rows)
    {
        var awards = row.ReadAwards();
        if (row.Price <= 0)
            yield return "the product has no price";
        if (string.IsNullOrEmpty(row.PayID) || rows.Count(other => other.PayID == row.PayID) > 1)
            yield return "the product needs a PayID of its own";
        if (awards is [{ id: not (int)GameEnum.propsType.gold }])
            yield return "a single award must be coins, anything else is never granted";
        if (Fixed.TryGetValue(row.ID, out var id) && (row.PayID != id || awards.Count > 0))
            yield return $"the product {row.ID} must be '{id}' without awards";
    }
}
