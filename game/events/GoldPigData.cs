/// <summary>The piggy bank that wins fill with coins.</summary>
public sealed class GoldPigData
{
    public int curCoin { get; set; }

    public bool bought { get; set; }

    public bool IsFull() => curCoin >= Engine.Instance.engineConfig.GetInt(Tunables.goldenPigCoinMax);

    /// <summary>The coins for each star of a win.</summary>
    public int GetCoinNumByDifficulty(int difficulty) => 0;

    /// <summary>Gives the player the bank's coins. The event only shows them.</summary>
    public void BuyCoin(int level)
    {
        var coins = curCoin;
        Rewards.Grant([new GameItemConf((int)GameEnum.propsType.gold, coins, 0)], GameEnum.OutputType.goldenPigCoin, () => (bought, curCoin) = (true, 0));
        EventSystem.Instance.PushEvent(EventNames.EVENT_SHOW_GOLDEN_PIG_AWARD, coins);
    }
}
