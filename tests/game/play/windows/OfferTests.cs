using static Zintaro.Tests.LevelScreen;

namespace Zintaro.Tests;

public class OfferTests
{
    [Theory]
    [InlineData(Late, 1000, 0, 0, 190, 810, 0, 5)]
    [InlineData(Late, 1000, 1, 0, 240, 760, 0, 5)]
    [InlineData(Late, 1000, 2, 0, 290, 710, 0, 5)]
    [InlineData(Late, 1000, 3, 0, 350, 650, 0, 5)]
    [InlineData(Late, 1000, 4, 0, 420, 580, 0, 10)]
    [InlineData(Late, 1000, 5, 0, 420, 580, 0, 10)]
    [InlineData(Late, 191, 0, 0, 190, 1, 0, 5)]
    [InlineData(Late, 1000, 3, 2, 0, 1000, 1, 5)]
    [InlineData(5, 0, 0, 0, 190, 0, 0, 5)]
    [InlineData(5, 1000, 0, 2, 190, 1000, 2, 5)]
    public void Moves_are_paid_once_and_arrive(int level, int coins, int offersBefore, int boosters, int price, int coinsLeft, int boostersLeft, int moves)
    {
        using var play = Newest(level, coins, () => TripleGameData.Instance.SetPropsCount(propsType.fiveMove, boosters));
        Data.buyMoveTimesCurLevel = offersBefore;
        var offer = play.RunOut();
        var isFree = level <= 5;
        Assert.Equal((isFree, !isFree && boosters > 0), (offer.FreeObj.Active, offer.useItemForFiveMove.Active));
        Assert.Equal(isFree ? "0" : $"{price}", offer.BuyCostText.Text);

        play.Press("IDS_OFFER_BUY");
        offer.AddExtraMovesClick();
        offer.CloseWin();
        play.PressBack();
        play.Settle();

        Assert.Null(play.Result);
        Assert.Equal((coinsLeft, boostersLeft, moves), (Data.playerCoin, Held(propsType.fiveMove), HeaderMoves.current!.GetMovesLeft()));
        Assert.Equal(price, play.Loop.UseItemNum[6]);
        Assert.True(play.MakeAnyMove());
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void Only_a_player_who_lacks_little_hears_that_it_was_close(int missing, bool isClose)
    {
        using var play = new Play("rgbypr\ngbyprg\n\ntargets: red 20");
        play.KeepOffersOpen();
        play.Level.targetInfoDict[TargetType.red].currentNum = missing;
        var offer = play.RunOut();
        var key = isClose ? "IDS_OFFER_QUESTION" : "IDS_OFFER_QUESTION_FAR";
        Assert.Contains(offer.Object.GetAllBelow<LocalizationText>(), text => text.KeyString == key);
    }

    [Fact]
    public void Moves_that_were_taken_are_played_also_when_the_board_must_be_mixed_first()
    {
        using var play = Newest();
        var offer = play.RunOut();
        offer.AdMobVideoBack();
        play.World.RunUntil(() => offer.IsDestroyed && play.Loop.GameMode == GameModes.Paused);
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_START_AUTO_PROCESS, MixOnce);
        play.World.Run(5);

        Assert.Null(play.Result);
        Assert.True(play.MakeAnyMove());

        void MixOnce(string cmd, object? p)
        {
            EventSystem.Instance.UnRegistEventHandle(cmd, MixOnce);
            play.Loop.ForceReSpawn();
        }
    }

    [Fact]
    public void No_video_begins_over_the_shop_that_a_second_press_has_opened()
    {
        using var play = Newest();
        var videos = TestVideos.Add();
        var offer = play.RunOut();
        offer.PlayVideoAdClick();
        offer.AddExtraMovesClick();
        play.World.Run(1);

        Assert.NotNull(ShopWinControl.Current);
        Assert.Empty(videos.Shown);
    }

    [Fact]
    public void Exactly_the_price_is_not_enough()
    {
        using var play = Newest(coins: 190);
        var offer = play.RunOut();
        var place = offer.Object.LocalPosition;
        play.Press("IDS_OFFER_BUY");
        GameManagerSplit.current!.shopWinObject?.Destroy();
        play.World.Run(1);
        Assert.Equal((190, GameModes.Paused, place), (Data.playerCoin, play.Loop.GameMode, offer.Object.LocalPosition));
    }

    [Fact]
    public void Who_lacks_coins_buys_a_pack_and_plays_on()
    {
        using var play = Newest();
        var offer = play.RunOut();
        Assert.Equal("0", offer.Purse.Text);
        play.Press("IDS_OFFER_BUY");
        var shop = play.Await<ShopWinControl>();
        play.World.Run(0.5);
        Purchaser.Instance.PurchaserBack(Purchaser.ProductId("200coins"));
        play.World.Run(3);
        Assert.Equal(("200", GameModes.Paused), (shop.CoinText.Text, play.Loop.GameMode));

        play.PressBack();
        play.World.Run(1);
        Assert.Equal("200", offer.Purse.Text);
        play.Press("IDS_OFFER_BUY");
        play.Settle();
        Assert.Equal((10, 5), (Data.playerCoin, HeaderMoves.current!.GetMovesLeft()));
    }

    [Fact]
    public void A_video_gives_three_moves_keeps_the_price_and_is_offered_twice()
    {
        using var play = Newest();
        var videos = TestVideos.Add();
        for (var watched = 1; watched <= 2; watched++)
        {
            var offer = play.RunOut();
            Assert.Equal(190, offer.cost);
            play.Click(offer.WatchVideoAd);
            offer.PlayVideoAdClick();
            play.World.Run(0.3);
            Assert.Equal(watched, videos.Shown.Count);
            videos.Finish();
            Assert.True(play.World.RunUntil(() => !offer.closeBtn.Active, 3));
            play.PressBack();
            play.World.Run(1);
            play.Settle();
            play.World.RunUntil(() => play.Open<BeginItemWinControl>() is null, 10);
            Assert.Equal((3, 3, watched), (HeaderMoves.current!.GetMovesLeft(), QvMapData.Instance.moveCount, play.Loop.UseItemNum[7]));
        }

        Assert.False(play.RunOut().VideoAddMoveObj.Active);
    }

    [Theory]
    [InlineData(0, false, -1)]
    [InlineData(1, false, 0)]
    [InlineData(4, false, 2)]
    [InlineData(4, true, -1)]
    public void The_cross_warns_of_a_streak_before_it_gives_up(int streak, bool isOlderLevel, int flame)
    {
        using var play = Newest();
        SetStreak(streak);
        if (isOlderLevel)
            Data.SaveOpendedLevel(Late + 1);
        var offer = play.RunOut();
        play.Click(offer.closeBtn);
        if (flame >= 0)
        {
            play.World.Run(0.1);
            play.Click(offer.closeBtn);
            play.World.Run(1);
            Assert.Equal([offer.winStreakIcon[flame]], offer.winStreakIcon.Where(icon => icon.IsActive));
            Assert.Equal(GameModes.Paused, play.Loop.GameMode);
            play.Click(offer.closeBtn);
        }

        var end = play.Await<LevelEndWindow>();
        Assert.Equal((flame >= 0, flame < 0), (end.winStreakRoot.IsActive, end.loseLifeRoot.IsActive));
        Assert.Equal(isOlderLevel ? streak : 0, ActivityData.Instance.winningStreakData.curWinningStreak);
    }
}
