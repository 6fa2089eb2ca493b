using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Discounted packs rise with the levels, and a product of the cash shop sells each of them.</summary>
public sealed class DiscountGiftPackRule : TableRule<DiscountGiftPackFlatBuf>
{
    const string Product = CashShopConfMan.DiscountPack;

    protected override IEnumerable<(int Row, string Sentence)> Check(List<DiscountGiftPackFlatBuf> rows)
    {
        var products = Rows<CashShopFlatBuf>().Where(product => product.PayID?.StartsWith(Product) == true).Select(product => product.ID).ToHashSet();
        return NotRising(rows, row => row.Level, "Level")
            .Concat(Wrong(rows, row => !products.Contains(row.Product), row => $"no product '{Product}' has the number {row.Product}"));
    }
}
