using static CashShopConfMan;

/// <content>What a product brings, for whoever asks before it is bought.</content>
public sealed partial class Purchaser
{
    /// <summary>For a festival all that its pass can still bring. Empty for what is no item, such as no ads.</summary>
    public static List<GameItemConf> GoodsOf(string id)
    {
        if (FestivalOf(id) is { ActivityID: var festival })
            return Activities.festivalDataMan.GetFestivalData(festival)?.GetVipGoods() ?? [];
        if (id == ProductId(FiveLives))
            return [new GameItemConf((int)propsType.pointLife, LivesSold, 0)];
        if (id == ProductId(InfiniteLives))
            return [new GameItemConf((int)propsType.timeLife, 0, MinutesSold)];
        if (id == ProductId(PiggyBank))
            return GoldPigData.Payout(Activities.goldPigData.curCoin);

        var product = Products.GetByPayId(id);
        var goods = id.Contains(SuperTreasure, StringComparison.Ordinal) ? Activities.superTreasureData.SoldBy(product?.flatBuf.ID)?.awardList
            : id.Contains(DiscountPack, StringComparison.Ordinal) ? DiscountPackOf(id)?.rewardList
            : product?.awardInfo;
        return [.. (goods ?? []).SelectMany(Rewards.Unpack)];
    }
}
