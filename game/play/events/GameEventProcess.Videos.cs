using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>Gives the reward of every video, whoever asked for it. Its tag says what it was watched for.</content>
public sealed partial class GameEventProcess
{
    const int CoinsWithoutTag = 5;

    /// <summary>The daily task that counts videos.</summary>
    const int VideoTask = 13;

    const string CoinGiftTemplate = "giftPackDlg";

    /// <summary>Credits a video. One that is meant for a window gives nothing when that has gone; known or not, each counts as watched.</summary>
    public void AwardADCallback(string tag)
    {
        DebugWrap.Log($"[ADMOB_LOG]AwardADCallback {tag}");
        Credit(tag);
        StartRoutine(WatchReturn(tag));
    }

    /// <summary>Credits the video of a booster's icon, whose tag ends in "_" and the booster's type, and lets the level go on.</summary>
    public void PlayVideoAdForItem(string tag)
    {
        if (tag.Split('_') is [_, var number, ..] && int.TryParse(number, out var id))
        {
            var type = (propsType)id;
            CountVideoFor(type);
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_PLAYADFORITEM_COMPLETE, type);

            // The icon shows its new number when the booster has flown to it.
            TripleEngineData.instance.ItemsUpdate(type, OutputType.ad, 1, refrestPropsIcon: false);
        }

        VideoPause.End();
    }

    /// <summary>Grants the award of the video that followed a level. The end of the level goes on when it has been shown.</summary>
    public void ShowInterstitialAward()
    {
        if (Configure.instance.interstitialAdAward.ElementAtOrDefault(TripleEngineData.instance.interstitialAdAwardIndex) is not { } award)
        {
            GoOn();
            return;
        }

        var window = OpenGift(Configure.Gift, Canvases.High, background: Canvases.Main);
        TripleEngineData.instance.ItemsUpdate((propsType)award.id, OutputType.ad, award.num, time: award.minute, updateUI: window is null);
        if (window is null)
            GoOn();
        else
            window.Show([award], arrived: GoOn);

        static void GoOn() => EventSystem.Instance.PushEvent(EventNames.EVENT_INTERSTITIAL_VIDEO_CLOSE);
    }

    /// <summary>Grants the coins of the shop's video, and shows them unless another reward is being shown.</summary>
    public void ShowGoldGet(int coins)
    {
        TripleEngineData.instance.ItemsUpdate(propsType.gold, OutputType.freeCoin, coins, updateUI: false);
        if (World.Scenes.Find("Gift(Clone)") is not null || AwardChestControl.isOpen)
            return;
        if (OpenGift(CoinGiftTemplate, Canvases.Highest, background: Canvases.Highest) is { } window)
        {
            window.Object.Name = "Gift";
            window.Show([new GameItemConf((int)propsType.gold, coins, 0)]);
        }

        EventSystem.Instance.PushEvent(EventNames.EVENT_WATCH_AD_GET_COIN_SUCCESS);
    }

    /// <summary>Follows every video: the windows that wait for one show what it gave.</summary>
    public IEnumerator<Wait> WatchReturn(string tag)
    {
        yield return Wait.Frame;
        if (tag == FreeGiftControl.VideoTag)
            ShowFreeGift();
        Named<DailyRewardsControl>(DailyRewardsControl.ObjectName)?.SetNextFreeTime();
        Named<AdPropControl>("AdProp(Clone)")?.ShowAwrad();
        TripleEngineData.instance.AddTasksNumList(VideoTask, 1);
    }

    void Credit(string tag)
    {
        var (player, events) = (TripleEngineData.instance, EventSystem.Instance);
        switch (tag)
        {
            case "AddCoin5":
                player.SavePlayerCoin(player.playerCoin + CoinsWithoutTag, true);
                Named<MapScene>(nameof(MapScene))?.UpdateCoinAmountLabel();
                break;
            case "AddMoves3":
                Named<LoadingBoard>("LoadingBoard(Clone)")?.AdMobVideoBack();
                Named<TowerLevelFailed>("Gold_lost(Clone)")?.AdMobVideoBack();
                break;
            case ShopLifeControl.VideoTag:
                Rewards.Grant(propsType.pointLife, 1, OutputType.ad, counters: CounterUpdate.AfterShow);
                ShopLifeControl.Current?.AdMobVideoBack();
                break;
            case ShopGoldLifeCtrl.VideoTag:
                Configure.instance.LoadLives();
                GoldLifeData.UpdateLifePoint(1);
                events.PushEvent(EventNames.EVENT_ADDGOLDLIFE_AD_CALLBACK);
                break;
            case "RefreshTask1" or "RefreshTask2" or "RefreshTask3":
                events.PushEvent(EventNames.EVENT_DAILYTASK_REFRESHTASK, tag[^1] - '0');
                break;
            case "Item1" or "Item2" or "Item3" or "Item4" or "Item7" or "Item8" or "Item9" or "Gold" or "Life":
                player.ItemsUpdate((propsType)player.AwardItemId, OutputType.ad, player.AwardItemNum);
                break;
            case "LifeInfinite1":
                GrantInfiniteLives(minutes: 60 * player.AwardItemNum);
                break;
            case "LifeInfinite2":
                GrantInfiniteLives(minutes: 120 * player.AwardItemNum);
                break;
            case "LifeInfinite3":
                GrantInfiniteLives(minutes: player.AwardItemNum);
                break;
            case "LuckySpin":
                Named<FortuneWheelManager>("LuckySpinPopup(Clone)")?.AdMobVideoBack();
                break;
            case "FreeCoin" or "FreeCoinDouble":
                events.PushEvent(EventNames.EVENT_FREECOIN_AD_COMPLETE, tag == "FreeCoinDouble");
                break;
            case FreeGiftControl.VideoTag:
                Rewards.Grant(
                    GameItem.GetGameItems(player.FreeGift), OutputType.ad, FreeGiftTime.StoreNow, counters: new CounterUpdate(Wait: CounterUpdate.UntilLanded));
                break;
            case ObjectivesNewControl.VideoTag:
                Named<ObjectivesNewControl>("ObjectivesNew(Clone)")?.AdMobVideoBack();
                break;
            case "UpdateAds":
                events.PushEvent(EventNames.EVENT_UPADATE_AD_COMPLETE);
                break;
            case "ShowIVedio":
                ShowInterstitialAward();
                break;
            case "SuperTreasure":
                ActivityData.Instance.superTreasureData.Buy();
                break;
            case var _ when tag.Contains(PropsIcon.VideoTag, StringComparison.Ordinal):
                PlayVideoAdForItem(tag);
                break;
        }
    }

    void ShowFreeGift()
    {
        if (Named<FreeGiftControl>(FreeGiftControl.ObjectName) is { } gift)
        {
            gift.SetNextFreeTime();
            gift.ShowAwrad();
        }
        else if (!Rewards.IsShowing)
        {
            Rewards.EndShow(closed: null);
        }
    }

    void GrantInfiniteLives(int minutes)
    {
        TripleEngineData.instance.ItemsUpdate(propsType.timeLife, OutputType.ad, -1, time: minutes);
        Life.Bar?.AddInfiniteTimer(60 * minutes, true);
    }

    static void CountVideoFor(propsType booster)
    {
        var player = TripleEngineData.instance;
        _ = booster switch
        {
            propsType.hitOne => player.AdForItemHitOneCount++,
            propsType.hitCross => player.AdForItemHitCrossCount++,
            propsType.glove => player.AdForItemGloveCount++,
            propsType.reset => player.AdForItemResetCount++,
            _ => 0,
        };
    }

    GiftControl? OpenGift(string template, string canvas, string background) => World.Templates.Has(template)
        ? PopupCreate.Open(World.Templates.Find(template), PopupCreate.Instance.GetCanvas(canvas), background, notAddBg: false)?.Get<GiftControl>()
        : null;

    T? Named<T>(string name) where T : class => World.Scenes.Find(name)?.Get<T>();
}
