using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests;

/// <summary>Keeps its own account of what the player must own, from the prices that windows show and the goods that arrive.</summary>
sealed class Ledger : Component
{
    const int LastFreeLevel = 3;

    static readonly propsType[] Items =
    [
        propsType.linePre, propsType.doubleMissilePre, propsType.windMillPre, propsType.hitOne, propsType.hitCross, propsType.glove, propsType.reset,
        propsType.fiveMove, propsType.jumpLevel,
    ];

    static readonly string[] Heard =
        [EventNames.EVENT_END_USER_OUTPUTDATA, EventNames.EVENT_USE_HAMMER, EventNames.EVENT_USE_CROSSHIT, EventNames.EVENT_AUDIO_PLAY_BY_KEY];

    readonly Dictionary<propsType, int> _due = [];
    readonly HashSet<Component> _known = [];
    List<propsType> _chosen = [];
    bool _owesLife, _isWon, _owesMoves;
    int _newest;

    /// <summary>What was booked, in words.</summary>
    public List<string> Entries { get; } = [];

    /// <summary>How many levels have become playable.</summary>
    public int Levels { get; private set; }

    /// <summary>Whether a level was lost between taking an offer and getting its moves.</summary>
    public bool HasLostMoves { get; private set; }

    /// <summary>The items of which the player has more or less than is due.</summary>
    public IEnumerable<string> Differences => _due.Where(due => Held(due.Key) != due.Value).Select(due => $"{Held(due.Key)} {due.Key} in place of {due.Value}");

    static TripleEngineData Player => TripleEngineData.instance;

    /// <summary>Gives the player a new stock, with which the account begins anew.</summary>
    public void Refill(System.Random dice)
    {
        int[] purses = [0, 90, 91, 400, 3000];
        Player.SavePlayerCoin(purses[dice.Next(purses.Length)], updateUI: true);
        Player.ItemsUpdate(propsType.pointLife, OutputType.none, dice.Next(1, 5) - Configure.instance.life);
        foreach (var item in Items)
            TripleGameData.Instance.SetPropsCount(item, item is propsType.fiveMove or propsType.jumpLevel ? dice.Next(4) / 3 : dice.Next(3));
        EventSystem.Instance.PushEvent(EventNames.PROPS_REFRESH_DATA);
        foreach (var item in Items.Append(propsType.gold).Append(propsType.pointLife))
            _due[item] = Held(item);
        _newest = Player.openedLevel;
    }

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(Heard, Hear);

    protected override void OnLateStep()
    {
        WatchLevel();
        switch (PopupManager.Instance.Top?.Object)
        {
            case { } top when top.Get<ObjectivesNewControl>() is not null:
                _chosen = [.. top.GetAllBelow<PropsIcon>().Where(icon => icon.beSelected && !icon.IsFree()).Select(icon => icon._props.propsType)];
                break;
            case { } top when top.Get<BeginItemWinControl>() is { } flights && _known.Add(flights):
                BookFlights();
                break;
            case { } top when top.Get<ShopPropControl>() is { } shop && _known.Add(shop):
                WatchShop(shop);
                break;
            case { } top when top.Get<ShopLifeControl>() is { } shop && _known.Add(shop):
                WatchShop(shop);
                break;
        }
    }

    static int Held(propsType item) => item switch
    {
        propsType.gold => Player.playerCoin,
        propsType.pointLife => Configure.instance.life,
        _ => TripleGameData.Instance.GetProp(item)!.count,
    };

    void Book(string entry, propsType item, int change)
    {
        Entries.Add(entry);
        if (_due.ContainsKey(item))
            _due[item] += change;
    }

    void Hear(string cmd, object? p)
    {
        // What was bought for coins is booked by its price.
        if (cmd == EventNames.EVENT_END_USER_OUTPUTDATA && PropsGained.Read(p) is { source: not OutputType.goldShop } gift)
            Book("gift", gift.type, gift.amount);
        propsType? used = (cmd, p) switch
        {
            (EventNames.EVENT_USE_HAMMER, _) => propsType.hitOne,
            (EventNames.EVENT_USE_CROSSHIT, _) => propsType.hitCross,
            (_, "ItemGloveSound") => propsType.glove,
            (_, "ItemResetSound") => propsType.reset,
            _ => null,
        };
        if (used is { } booster)
            Book($"{booster}", booster, TripleGameData.Instance.CheckPropsFree(booster) ? 0 : -1);
    }

    void WatchLevel()
    {
        _owesMoves &= !Journey.MayMove || QvMapData.Instance.moveCount == 0;
        var isFree = Configure.instance.HasInfiniteLives();
        if (GameManager.current is { level: { } level } loop && Player.dataAnalyze.inLevel && _known.Add(loop))
        {
            (_owesLife, _isWon) = (level.LevelNumber > LastFreeLevel && !isFree, false);
            Book("start", propsType.pointLife, _owesLife ? -1 : 0);
            Levels++;
        }

        if (GameManagerSplit.current is { Result: { } result } control && _known.Add(control))
        {
            _isWon = result == levelResult.suc;
            HasLostMoves |= _owesMoves && result == levelResult.lose;
            Book($"{result}", propsType.pointLife, _isWon && _owesLife && !isFree ? 1 : 0);
        }

        if (Player.openedLevel > _newest && !_isWon)
            Book("jump", propsType.jumpLevel, -1);
        _newest = Player.openedLevel;
    }

    /// <summary>What flies to the board was chosen before the level, or comes from the offer that is still open.</summary>
    void BookFlights()
    {
        var offer = World.Scenes.FindAny<LoadingBoard>();
        _owesMoves = offer is not null;
        if (offer is null)
            _chosen.ForEach(booster => Book("start booster", booster, -1));
        else if (!offer.closeBtn.Active)
            Entries.Add("moves for a video");
        else if (offer.useItemForFiveMove.Active)
            Book("moves for a booster", propsType.fiveMove, -1);
        else
            Book("moves for coins", propsType.gold, -int.Parse(offer.BuyCostText.Text));
        _chosen = [];
    }

    void WatchShop(ShopPropControl shop)
    {
        foreach (var (button, amount) in shop.BuyButtons.Zip(shop.BuyNumText))
            button.Get<Button>()!.Clicked += () => Buy(shop.itemId, int.Parse(amount.Text.TrimStart('x')), int.Parse(button.Price.Text));
    }

    void WatchShop(ShopLifeControl shop) =>
        shop.GoldBuyBtn.Get<Button>()!.Clicked += () => Buy(propsType.pointLife, Configure.instance.GetMaxLife() - _due[propsType.pointLife], shop.price);

    void Buy(propsType item, int amount, int price)
    {
        if (amount < 1 || _due[propsType.gold] < price)
            return;
        _due[propsType.gold] -= price;
        Book("purchase", item, amount);
    }
}
