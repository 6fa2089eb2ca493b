namespace VoZurovaRevevo.Triple;

/// <content>Gives the reward of every video, whoever asked for it. Its tag says what it was watched for.</content>
public sealed partial class GameEventProcess
{
    const int CoinsWithoutTag = 5;

    /// <summary>Credits a video. One that is meant for a window gives nothing when that has gone. Each counts as watched, even with an unknown tag.</summary>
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
            using var together = World.Preferences.HoldSaves();
            CountVideoFor(type);
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_PLAYADFORITEM_COMPLETE, type);

            // The icon shows its new number when the booster has flown to it.
            Rewards.Grant(type, 1, OutputType.ad, counters: new CounterUpdate(Boosters: false));
        }
        else
        {
            Log.Error($"A video was watched for \"{tag}\", which names no booster.");
        }

        VideoPause.End();
    }

    /// <summary>Grants the award of the video that followed a level. The end of the level goes on when it has been shown.</summary>
    public void ShowInterstitialAward()
    {
        var award = Configure.instance.interstitialAdAward.ElementAtOrDefault(TripleEngineData.instance.interstitialAdAwardIndex);
        Rewards.Show(Rewards.Grant(award is null ? [] : [award], OutputType.ad, counters: CounterUpdate.AfterShow), new RewardShow { Closed = GoOn });

        static void GoOn() => EventSystem.Instance.PushEvent(EventNames.EVENT_INTERSTITIAL_VIDEO_CLOSE);
    }

    /// <summary>Follows every video: the windows that wait for one show what it gave.</summary>
    public IEnumerator<Wait> WatchReturn(string tag)
    {
        yield return Wait.Frame;
        if (tag == FreeGiftControl.VideoTag)
            ShowFreeGift();
        Named<DailyRewardsControl>(DailyRewardsControl.ObjectName)?.SetNextFreeTime();
        Named<AdPropControl>(AdPropControl.ObjectName)?.ShowAwrad();
        TripleEngineData.instance.AddTasksNumList(DailyTaskKind.WatchVideos, 1);
        EventSystem.Instance.PushEvent(EventNames.EVENT_UPDATE_DAILY_TASK);
    }

    void Credit(string tag)
    {
        var (player, events) = (TripleEngineData.instance, EventSystem.Instance);
        const string item = AdPropControl.VideoTag;
        switch (tag)
        {
            case MyAdRotator.TagOfNobody:
                Rewards.Grant(propsType.gold, CoinsWithoutTag, OutputType.none);
                Named<MapScene>(nameof(MapScene))?.UpdateCoinAmountLabel();
                break;
            case MovesOffer.VideoTag:
                Named<LoadingBoard>(LoadingBoard.OpenName)?.AdMobVideoBack();
                Named<TowerLevelFailed>(TowerLevelFailed.OpenName)?.AdMobVideoBack();
                break;
            case ShopLifeControl.VideoTag:
                var lifeFlies = ShopLifeControl.Current is not null && MapScene.instance?.TopsLife is not null;
                Rewards.Grant(propsType.pointLife, 1, OutputType.ad, counters: lifeFlies ? CounterUpdate.AfterShow : CounterUpdate.Now);
                ShopLifeControl.Current?.AdMobVideoBack();
                break;
            case ShopGoldLifeCtrl.VideoTag:
                Configure.instance.LoadLives();
                GoldLifeData.UpdateLifePoint(1);
                events.PushEvent(EventNames.EVENT_ADDGOLDLIFE_AD_CALLBACK);
                break;
            case DailyTasks.VideoTag + "1" or DailyTasks.VideoTag + "2" or DailyTasks.VideoTag + "3":
                TaskManager.instance.ReplaceForVideo(tag[^1] - '0');
                break;
            case item + "1" or item + "2" or item + "3" or item + "4" or item + "7" or item + "8" or item + "9" or "Gold" or "Life":
                Rewards.Grant((propsType)player.AwardItemId, player.AwardItemNum, OutputType.ad);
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
            case FortuneWheelManager.VideoTag:
                Named<FortuneWheelManager>(MapWindow.LuckySpin.Name)?.AdMobVideoBack();
                break;
            case ShopItemAdCoinControl.VideoTag or GiftControl.VideoTag:
                PayFreeCoins(isDouble: tag != ShopItemAdCoinControl.VideoTag);
                break;
            case FreeGiftControl.VideoTag:
                Rewards.Grant(
                    GameItem.GetGameItems(player.FreeGift), OutputType.ad, FreeGiftTime.StoreNow, counters: new CounterUpdate(Wait: CounterUpdate.UntilLanded));
                break;
            case ObjectivesNewControl.VideoTag:
                ObjectivesNewControl.Current?.AdMobVideoBack();
                break;
            case VersionUpdateGift.VideoTag:
                events.PushEvent(EventNames.EVENT_UPADATE_AD_COMPLETE);
                break;
            case Admob.OfferTag:
                ShowInterstitialAward();
                break;
            case SuperTreasureData.VideoTag:
                ActivityData.Instance.superTreasureData.Buy();
                break;
            case var _ when tag.Contains(PropsIcon.VideoTag, StringComparison.Ordinal):
                PlayVideoAdForItem(tag);
                break;
            default:
                Log.Error($"A video was watched for \"{tag}\", and nothing is given for that.");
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
        Rewards.Grant(propsType.timeLife, -1, OutputType.ad, minutes);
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

    T? Named<T>(string name) where T : class => World.Scenes.Find(name)?.Get<T>();
}
