/// <summary>The piggy bank that wins fill with coins.</summary>
public sealed class GoldPigData : IEventData
{
    public int curCoin { get; set; }

    /// <summary>1 once it is bought.</summary>
    public int bought { get; set; }

    public int boughtLevel { get; set; }

    /// <summary>What the purchase gives.</summary>
    public static List<GameItemConf> Payout(int coins) => [new((int)GameEnum.propsType.gold, coins, 0), new((int)GameEnum.propsType.hitOne, 1, 0)];

    public bool IsFull() => curCoin >= Engine.Instance.engineConfig.GetInt(Tunables.goldenPigCoinMax);

    /// <summary>The coins for each star of a win.</summary>
    public int GetCoinNumByDifficulty(int difficulty) => 0;

    /// <summary>Gives the player the bank's coins and a hammer. The event only shows them.</summary>
    public void BuyCoin(int level)
    {
        var coins = curCoin;
        Rewards.Grant(Payout(coins), GameEnum.OutputType.goldenPigCoin, () => (bought, boughtLevel, curCoin) = (1, level, 0));
        EventSystem.Instance.PushEvent(EventNames.EVENT_SHOW_GOLDEN_PIG_AWARD, coins);
    }

    public void Init()
    {
    }

    public void InfoToDict(IDictionary<string, object> dict)
    {
    }

    public void DictToInfo(IDictionary<string, object> dict)
    {
    }

    public void Reset() => (bought, curCoin) = (0, 0);
}
