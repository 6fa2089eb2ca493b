/// <summary>A discounted pack.</summary>
public sealed class DiscountGiftPackConf
{
    public int startLevel { get; init; }
    public int productID { get; init; }
    public List<GameItemConf> rewardList { get; init; } = [];
}
