namespace VoZurovaRevevo.Triple;

/// <content>Pays for the coin shop's video of the day, whether the shop is still open or not.</content>
public sealed partial class GameEventProcess
{
    /// <summary>Grants the coins together with their day, and shows them unless another reward is being shown.</summary>
    public void ShowGoldGet(int coins)
    {
        var given = Rewards.Grant(
            [new GameItemConf((int)propsType.gold, coins, 0)], OutputType.freeCoin, TripleGameData.Instance.SaveWatchAdGetGoldTime, counters: CounterUpdate.AfterShow);
        if (Rewards.IsShowing)
            return;
        Rewards.Show(given, new RewardShow { Template = GiftControl.CoinGift, Canvas = Canvases.Highest });
        Events.PushEvent(EventNames.EVENT_WATCH_AD_GET_COIN_SUCCESS);
    }

    /// <param name="isDouble">Whether it was the video that doubles the amount which was drawn last.</param>
    void PayFreeCoins(bool isDouble)
    {
        var remembered = GameGlobalData.Instance;
        if (isDouble)
        {
            Events.PushEvent(EventNames.EVENT_WATCH_AD_DOUBLE_COIN_SUCCESS, 2 * remembered.adCoinCount);
        }
        else
        {
            var amounts = ShopWinControl.freeAdGetCoin;
            remembered.adCoinCount = amounts[World.Random.Range(0, amounts.Length)];
            Events.PushEvent(EventNames.EVENT_WATCH_AD_COIN_SUCCESS, remembered.adCoinCount);
        }

        Events.PushEvent(EventNames.EVENT_FREECOIN_AD_COMPLETE, isDouble);
        UserDataHandle.SendWatchAdToGetRewardData();
    }
}
