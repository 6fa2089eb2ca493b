namespace Zintaro.Tests;

/// <summary>A player's two months in the started program, by the calendar.</summary>
public sealed class TwoSeasonsTests : IDisposable
{
    const switchType Season = switchType.season, Thanks = switchType.Thanksgiving;

    readonly Launch _game = new(26, store => store.Set(Configure.completed_level, 25), hasEvents: true)
    {
        Now = new DateTime(2027, 11, 20, 12, 0, 0),
    };

    static SeasonData Seasons => ActivityData.Instance.seasonData;

    static PassData Festival => PassHolder.Of(Thanks);

    /// <summary>The most lives, the frame that is worn, whether the season's frame is owned, and whether ads are off.</summary>
    static (int, propsType, bool, bool) Privileges => (
        Configure.instance.GetMaxLife(), (propsType)Qv_Account.Instance.playerInfo.headFrameID,
        TripleGameData.Instance.GetProp(propsType.seasonHeadFrame1)!.count > 0, TripleGameData.isRemoveAd());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void All_that_is_reached_is_paid_and_what_was_bought_goes_with_its_period()
    {
        _game.ClearMap();
        var (plain, first, feast) = ((5, propsType.headFrame1, false, false), Seasons.Info!.nodeList, Festival.Info!.nodeList);
        Assert.Equal(plain, Privileges);
        Win(levels: 5);
        Assert.Equal((5, 5), (Seasons.curItemCount, Festival.curItemCount));

        // The season is bought in the coin shop, and the festival in its window.
        Pays([.. first[0].vipAwardInfo.Where(award => award.minute > 0), new((int)propsType.pointLife, 3, 0)], () =>
        {
            var card = ShopWinControl.Open()!.seasonGoldOnPaperItemGo;
            _game.World.Run(1);
            Click(card.Object.GetBelow<Button>()!.Object);
            Click(_game.World.Scenes.FindAny<SeasonBuyControl>()!.BuyButton.Object);
            _game.AnswerStore(buys: true);
        });
        Assert.Equal((8, propsType.seasonHeadFrame1, true, true), Privileges);
        Pays([], () =>
        {
            Click(((FestivalItemControl)OpenByIcon(Thanks).Rows[1]).buyVipText.Object);
            _game.AnswerStore(buys: true);
        });
        Pays(first[1].vipAwardInfo, () => Click(OpenByIcon(Season).Cell(1, vip: true).Object));
        Pays(feast[0].normalAwardInfo, () => Click(OpenByIcon(Thanks).Cell(0, vip: false).Object));

        // The festival ends, and two weeks later the season.
        Sleep(days: 1);
        Pays([.. feast[0].vipAwardInfo, .. feast[1].normalAwardInfo, .. feast[1].vipAwardInfo], () => Sleep(days: 13));
        Assert.Equal((8, propsType.seasonHeadFrame1, true, true), Privileges);
        Pays([.. first.Take(3).SelectMany(node => node.normalAwardInfo), .. first[2].vipAwardInfo], () => Sleep(days: 15));
        Assert.Equal((2, 0, false, plain), (Seasons.curId, Seasons.curItemCount, Seasons.isVip, Privileges));

        var second = Seasons.Info!.nodeList;
        Win(levels: 3);
        Sleep(days: 1);
        var winter = PassHolder.Of(switchType.Christmas).Info!.nodeList[0].normalAwardInfo;
        Pays([.. second[0].normalAwardInfo, .. second[1].normalAwardInfo, .. winter], () => Sleep(days: 28));
        Assert.Equal((3, 0), (Seasons.curId, Festival.curItemCount));

        // A year later the festival comes again, and is empty.
        Pays([], () => Sleep(days: 308));
        Win(levels: 2);
        var again = OpenByIcon(Thanks);
        Assert.Equal(2, Festival.curItemCount);
        Assert.Equal((PassItem.itemState.available, PassItem.itemState.locked), (again.Cell(0, false).State, again.Cell(0, true).State));
    }

    void Win(int levels)
    {
        for (var won = 0; won < levels; won++)
        {
            _game.BeginLevel(TripleEngineData.instance.openedLevel);
            _game.WinAtOnce();
        }

        // The last arrival offers the next level by itself.
        for (var round = 0; round < 10 && MapTrip.Map.WaitingFor() != ""; round++)
            _game.ClearMap();
    }

    void Sleep(int days)
    {
        _game.Restart(days * 86_400);
        _game.ClearMap();
    }

    void Pays(IEnumerable<GameItemConf> awards, Action doing)
    {
        var owned = new Belongings();
        doing();
        _game.ClearMap();
        Assert.Equal(Belongings.Of(awards), owned.Gains);
    }

    /// <summary>Opens a pass by its icon on the map, and waits until its bar has run.</summary>
    PassPopupControl OpenByIcon(switchType type)
    {
        _game.ClickIcon(MapTrip.Map.GetActivityCtrl(type)!.Object);
        _game.World.Run(5);
        return _game.World.Scenes.FindAny<PassPopupControl>()!;
    }

    void Click(SceneObject thing)
    {
        _game.World.Run(0.5);
        _game.Click(thing);
        _game.World.Run(0.5);
    }
}
