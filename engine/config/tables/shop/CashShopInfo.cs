using VoZurovaRevevo;
using ZintaroEngine;

/// <summary>A product for real money and what it contains.</summary>
public sealed class CashShopInfo
{
    public required CashShopFlatBuf flatBuf { get; init; }
    public List<GameItemConf> awardInfo { get; init; } = [];

    public int GetCoin() => awardInfo.Where(award => award.id == (int)GameEnum.propsType.gold).Sum(award => award.num);

    /// <summary>The price, such as "$4.99", or "$4,99" where the player's system writes it so.</summary>
    public string GetPriceStr() => $"${flatBuf.Price}".Replace('.', World.Current.Device.DecimalMark);
}
