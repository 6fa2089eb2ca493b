using ZintaroEngine;

/// <summary>An offer for coins and what it contains.</summary>
public sealed class GoldShopConf
{
    public required GoldShopFlatBuf flatBuf { get; init; }
    public List<GameItemConf> awardInfo { get; init; } = [];
}
