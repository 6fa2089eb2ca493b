namespace Zintaro.Tests;

/// <summary>Every button that offers a video, in the started program, with each end that the video can take.</summary>
public sealed class VideoButtonTests
{
    const int Level = 33;

    /// <summary>Each opens its window and answers the button, and knows what of the player's it adds to.</summary>
    static readonly Dictionary<string, (Func<Launch, SceneObject?> Open, Func<int> Owned)> Buttons = new()
    {
        ["Freeift"] = (FreeGift, Goods),
        ["AddLife1"] = (LifeShop, static () => Configure.instance.life),
        ["AddGoldLife1"] = (TowerLifeShop, static () => Configure.instance.goldLife),
        ["FreeCoin"] = (CoinShop, Goods),
        ["FreeCoinDouble"] = (DoubleCoins, Goods),
        ["OpeningAds"] = (BeforeLevel, static () => TripleGameData.Instance.UseLevelVideoTimes),
        ["AddMoves3"] = (MoreMoves, static () => QvMapData.Instance.moveCount),
        ["AddMoves3 in the tower"] = (MovesInTower, static () => QvMapData.Instance.moveCount),
        ["AdForItem_4"] = (Booster, Goods),
        ["RefreshTask2"] = (ReplaceTask, static () => -TaskManager.instance.IsRefresh),
        ["UpdateAds"] = (UpdateGift, Goods),
        ["LuckySpin"] = (Wheel, Goods),
        ["SuperTreasure"] = (Treasure, Goods),
        ["Item"] = (AfterLosses, Goods),
    };

    public enum End { Watched, Cancelled, BackKey, Fail, Off }

    public static MatrixTheoryData<string, End> Cases => new(Buttons.Keys, Enum.GetValues<End>());

    static TripleEngineData Player => TripleEngineData.instance;

    [Theory]
    [MemberData(nameof(Cases))]
    public void The_reward_comes_once_or_not_at_all_and_the_player_goes_on(string tag, End end)
    {
        var settings = end switch { End.Fail => "adVideo=fail", End.Off => "adVideo=off", _ => "" };
        using var game = AdTrip.OnMap(Level, settings, save =>
        {
            save.Set(Configure.stringLife, 3);
            save.Set(Configure.goldlife_key, 1);
            save.Set(FreeGiftTime.LastTimeKey, "yesterday");
        });
        var button = Buttons[tag].Open(game);
        var (rewards, seen, before) = (AdTrip.Hear(EventNames.EVENT_AWARD_ADVIDEO_COMPLETE), AdTrip.Seen(), Buttons[tag].Owned());
        if (button is { IsActive: true })
            game.Click(button);
        game.World.Run(1);
        Assert.Equal(end < End.Fail, MyAdRotator.current!.IsVideoPlaying);

        var top = PopupManager.Instance.Top;
        if (end == End.Cancelled)
            game.Click(AdPlaceholder.current!.CancelButton.Object);
        else if (end == End.BackKey)
            game.PressBack();
        game.World.Run(8);

        Assert.Equal((end < End.Fail ? 1 : 0, end != End.Off), (seen.Count, MyAdRotator.current.IsVideoLoaded()));
        Assert.Equal(end == End.Watched ? [true] : [], rewards.Select(paid => ((string)paid!).StartsWith(tag.Split(' ')[0], StringComparison.Ordinal)));
        Assert.Equal(end == End.Watched, Buttons[tag].Owned() > before);
        if (end != End.Watched)
            Assert.Same(top, PopupManager.Instance.Top);
        if (end == End.Cancelled && button is { IsActive: true })
        {
            game.Click(button);
            Assert.True(game.World.RunUntil(() => seen.Count == 2, atMost: 1), "The button is still there, but does nothing.");
        }

        game.BackOut();
    }

    [Fact]
    public void A_level_starts_with_one_click_and_no_video_while_one_is_offered()
    {
        using var game = AdTrip.OnMap(Level, "");
        Assert.True(BeforeLevel(game).IsActive);
        var seen = AdTrip.Seen();

        game.Click(game.Opened<ObjectivesNewControl>().PlayWithoutVideo);

        Assert.True(game.World.RunUntil(static () => Journey.MayMove));
        Assert.Empty(seen);
        Assert.Equal(0, TripleGameData.Instance.UseLevelVideoTimes);
    }

    [Theory]
    [InlineData(End.Cancelled)]
    [InlineData(End.BackKey)]
    [InlineData(End.Fail)]
    public void Who_does_not_see_the_video_before_a_level_starts_it_with_the_next_click(End end)
    {
        using var game = AdTrip.OnMap(Level, end == End.Fail ? "adVideo=fail" : "");
        game.Click(BeforeLevel(game));
        game.World.Run(0.6);
        if (end == End.Cancelled)
            game.Click(AdPlaceholder.current!.CancelButton.Object);
        else if (end == End.BackKey)
            game.PressBack();

        // By now the next video has loaded, which must not bring its button back.
        var (window, seen) = (game.Opened<ObjectivesNewControl>(reading: 2), AdTrip.Seen());
        Assert.Equal((true, false), (MyAdRotator.current!.IsVideoLoaded(), window.PlayGameADBtn.Active));
        game.Click(window.StarBtnObj);
        Assert.True(game.World.RunUntil(static () => Journey.MayMove));
        Assert.Empty(seen);
    }

    [Theory]
    [InlineData("claim")]
    [InlineData("back from the reward")]
    [InlineData("back")]
    [InlineData("cross and back")]
    public void The_offer_after_three_losses_leads_into_the_level_or_before_it(string way)
    {
        using var game = AdTrip.OnMap(Level);
        var offer = game.LoseOften();
        if (way is "claim" or "back from the reward")
        {
            game.Click(offer.LookVideoBtn);
            game.Opened<GiftControl>(reading: 2);
            Assert.Equal(($"Item{Player.AwardItemId + 1}", 1, true), (Player.VideoRequestType, Player.AwardItemNum, offer.IsDestroyed));
        }

        var goods = Goods();
        if (way is "claim" or "back from the reward")
        {
            if (way == "claim")
                game.Press("IDS_REWARD_CLAIM");
            else
                game.PressBack();
            Assert.Equal((0, 0, 0), (Player.beginChooseOne, Player.beginChooseTwo, Player.beginChooseThree));
            Assert.True(game.World.RunUntil(static () => AdTrip.IsFree));
            Assert.Equal((GameScenes.Play, Level, goods), (game.World.Scenes.Current, QvGameData.CurrentLevel, Goods()));
            Assert.True(game.World.RunUntil(static () => Player.showChoosedItem));
            return;
        }

        if (way == "cross and back")
        {
            game.Click(offer.CloseBtn);
            offer.Get<Popup>()!.replaceClose!();
        }
        else
        {
            game.PressBack();
        }

        game.World.Run(2);
        Assert.NotNull(Assert.Single(game.World.Scenes.FindAll<Popup>()).Get<ObjectivesNewControl>());
        game.Enter(Level);
        // A start booster comes with the video alone, and none is taken from the stock.
        Assert.Equal((false, goods), (Player.showChoosedItem, Goods()));
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    public void The_first_levels_have_no_videos_and_offer_none(int level, bool areOffered)
    {
        using var game = AdTrip.OnMap(level);
        Assert.Equal((areOffered, areOffered), (MyAdRotator.current is not null, game.World.Scenes.FindAny<DailyRewardsControl>() is not null));
        game.LoseThrice();
        game.World.Run(2);
        Assert.Equal(areOffered, game.World.Scenes.FindAny<AdPropControl>() is not null);
        Assert.Equal(!areOffered, game.World.Scenes.FindAny<ObjectivesNewControl>() is not null);
    }

    [Fact]
    public void The_placeholder_takes_five_seconds_and_all_clicks_and_keys_and_holds_the_sound()
    {
        using var game = AdTrip.OnMap(Level);
        var (world, ads, coins) = (game.World, MyAdRotator.current!, Player.playerCoin);
        var began = world.Clock.Now;
        ads.ShowVideoFast();
        game.Click(world.Scenes.Find(MapScene.PlayButton)!);
        ads.ShowVideoFast();
        world.Input.Press(Key.Enter);
        world.Step();
        Assert.Equal((true, false), (world.Sounds.Paused, world.Input.IsPressed(Key.Enter)));

        Assert.True(world.RunUntil(() => !ads.IsVideoPlaying));
        Assert.Equal(AdPlaceholder.Seconds, world.Clock.Now - began, 0.15);
        Assert.Equal((coins + 5, "AddCoin5", true), (Player.playerCoin, Player.VideoRequestType, AdTrip.IsFree));
    }

    static int Goods() => Player.playerCoin + (int)Configure.instance.timerInfinite
        + Enumerable.Range(0, (int)propsType.reset + 1).Sum(type => TripleGameData.Instance.GetProp((propsType)type)!.count);

    /// <summary>Without videos another try begins as after the first loss.</summary>
    static SceneObject? AfterLosses(Launch game)
    {
        if (TripleEngineData.HasVideos)
            return game.LoseOften().LookVideoBtn;
        game.LoseThrice();
        game.Opened<ObjectivesNewControl>();
        return null;
    }

    static SceneObject FreeGift(Launch game)
    {
        MapScene.instance!.FreeGiftButtonClick();
        return game.Opened<FreeGiftControl>().LookVideoBtn;
    }

    static SceneObject LifeShop(Launch game)
    {
        game.Click(Life.Bar!.Object);
        return game.Opened<ShopLifeControl>().SeeVideoBtn.Object;
    }

    static SceneObject TowerLifeShop(Launch game)
    {
        EventSystem.Instance.PushEvent(EventNames.EVENT_OPEN_GOLDLIFESHOP);
        return game.Opened<ShopGoldLifeCtrl>().SeeVideoBtn.Object;
    }

    static SceneObject CoinShop(Launch game)
    {
        ShopWinControl.Open();
        return game.Opened<ShopWinControl>().coinAdItemCtrl.watchAdButton;
    }

    static SceneObject Wheel(Launch game)
    {
        MapScene.instance!.LuckySpinButtonClick();
        return game.Opened<FortuneWheelManager>().StopButton;
    }

    static SceneObject Treasure(Launch game)
    {
        ActivityData.Instance.superTreasureData.curId = 5;
        MapScene.instance!.OpenSuperTreasureDlg();
        return game.Opened<SuperTreasureControl>().Items[0].getBtn;
    }

    static SceneObject DoubleCoins(Launch game)
    {
        GameGlobalData.Instance.adCoinCount = 10;
        Rewards.Show(GameItem.GetGameItems("7#10"));
        GiftControl.curInstance!.EnableDoubleGetButton(true);
        return game.Opened<GiftControl>(reading: 2).DoubleItemButton;
    }

    static SceneObject? UpdateGift(Launch game)
    {
        PrefsWrap.Delete(Configure.LAST_APP_VERSION_KEY);
        PopupCreate.Instance.OpenPopup(game.World.Templates.Find(VersionUpdateGift.Window));
        var texts = game.Opened<VersionUpdateGift>().Object.GetAllBelow<LocalizationText>();
        return texts.SingleOrDefault(text => text.KeyString == "IDS_REWARD_DOUBLE")?.Object;
    }

    static SceneObject ReplaceTask(Launch game)
    {
        TestTasks.Give(1, 2, 3).UpdateOneTask(0);
        MapScene.instance!.TasksButtonClick();
        return game.Opened<DailyTasksPopupControl>().DailyList[1].RefreshBtn;
    }

    static SceneObject BeforeLevel(Launch game)
    {
        game.Click(game.World.Scenes.Find(MapScene.PlayButton)!);
        return game.Opened<ObjectivesNewControl>(reading: 2).PlayWithVideo;
    }

    static SceneObject MoreMoves(Launch game)
    {
        game.Enter(Level);
        return game.RunOutOfMoves().WatchVideoAd;
    }

    static SceneObject MovesInTower(Launch game)
    {
        Gallery.Towers.Stand(floor: 6, level: 1);
        MapScene.instance!.OpenTower();
        game.Opened<TowerControl>()._towerLevelDict[1].LevelClick();
        Climbing.Climber.EnterLevel(game);
        return Climbing.Climber.RunOut(game).videoBtnGo;
    }

    static SceneObject? Booster(Launch game)
    {
        game.Enter(Level);
        Player.videoAdForItem = 1;
        Player.ItemsUpdate(propsType.hitCross, OutputType.none, -TripleGameData.Instance.GetProp(propsType.hitCross)!.count);
        game.World.Run(2);
        return Header.current!.GetBoosterDigitsSceneObject(propsType.hitCross)!.getItemByAdGo;
    }
}
