using VoZurovaRevevo;
using ZintaroEngine;

/// <summary>A product for real money and what it contains.</summary>
public sealed class CashShopInfo
{
    public required CashShopFlatBuf flatBuf { get; init; }
    public List<GameItemConf> awardInfo { get; init; } = [];

    public int GetCoin() => awardInfo.Where(award => award.id == (int)GameEnum.propsType.gold).Sum(award => award.num);

    public string GetPriceStr() => $"${flatBuf.Price}";
}
