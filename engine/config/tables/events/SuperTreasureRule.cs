using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The chain of the super treasure has no gap, and each of its locks can be opened.</summary>
public sealed class SuperTreasureRule : TableRule<SuperTreasureFlatBuf>
{
    const string Product = CashShopConfMan.SuperTreasure;

    protected override IEnumerable<(int Row, string Sentence)> Check(List<SuperTreasureFlatBuf> rows)
    {
        var products = Rows<CashShopFlatBuf>().Where(product => product.PayID?.StartsWith(Product) == true).Select(product => product.ID).ToHashSet();
        return NotCounted(rows, row => row.ID, "ID")
            .Concat(Wrong(
                rows, row => row.PayID is not (SuperTreasureInfo.Free or SuperTreasureInfo.Video) && !products.Contains(row.PayID),
                row => $"no product '{Product}' has the number {row.PayID}"))
            .Concat(Wrong(rows, GivesNothing, _ => "the item gives nothing; a pack needs a count of 1"));
    }

    static bool GivesNothing(SuperTreasureFlatBuf row)
    {
        var awards = row.ReadAwards();
        return awards.Count == 0 || awards.Exists(award => award is { num: 0, minute: 0 });
    }
}
