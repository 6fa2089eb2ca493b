using ZintaroEngine;

/// <summary>Knows the products for real money.</summary>
public sealed class CashShopConfMan : ConfMan<CashShopFlatBuf>
{
    /// <summary>The products that have a card of their own in a shop.</summary>
    public const int NoAdsRow = 13, SeasonRow = 14, PiggyBankRow = 15, FiveLivesRow = 16, InfiniteLivesRow = 17;

    /// <summary>Their PayIDs.</summary>
    public const string NoAds = "0coins", Season = "season", PiggyBank = "goldenpig", FiveLives = "1life", InfiniteLives = "2life";

    /// <summary>How the PayIDs of several products begin.</summary>
    public const string DiscountPack = "discountgift", SuperTreasure = "supertreasure";

    public OrderedDictionary<int, CashShopInfo> dict { get; } = [];

    /// <summary>The gift packs: products with several awards.</summary>
    public List<CashShopInfo> giftList { get; } = [];

    /// <summary>The coin packs: products with one award.</summary>
    public List<CashShopInfo> itemList { get; } = [];

    /// <summary>Products whose effect is not an award, such as a season's pass.</summary>
    public List<CashShopInfo> otherList { get; } = [];

    public CashShopInfo? GetInfo(int id) => dict.GetValueOrDefault(id);

    public CashShopInfo? GetByPayId(string productId) => GetConfFromList(productId, dict.Values);

    public CashShopInfo? GetByPayIdFromGift(string productId) => GetConfFromList(productId, giftList);

    public CashShopInfo? GetByPayIdFromItem(string productId) => GetConfFromList(productId, itemList);

    public CashShopInfo? GetConfFromList(string productId, IEnumerable<CashShopInfo> products) =>
        products.FirstOrDefault(product => productId == $"{ApplicationWrap.StoreId}.{product.flatBuf.PayID}");

    protected override void Clear()
    {
        dict.Clear();
        giftList.Clear();
        itemList.Clear();
        otherList.Clear();
    }

    protected override void Add(CashShopFlatBuf row, int index)
    {
        var product = new CashShopInfo { flatBuf = row, awardInfo = row.ReadAwards() };
        dict.Add(row.ID, product);
        var list = product.awardInfo.Count switch
        {
            0 => otherList,
            1 => itemList,
            _ => giftList,
        };
        list.Add(product);
    }
}
