using System.Numerics;
using static VoZurovaRevevo.GameEnum;

/// <content>What the green button gives, and what it costs.</content>
public sealed partial class LoadingBoard
{
    const float CloseAfterPurchase = 0.25f;

    /// <summary>The place in <see cref="GameManager.UseItemNum"/> of the coins that were spent on moves.</summary>
    const int CoinsSlot = 6;

    static readonly Vector3 PlaceBehindShop = new(100, 100, 0);

    List<GameItemConf> _itemList = [];
    bool _waitsForShop;

    /// <summary>The entries of the coin shop for the first offer in a level, the second, and so on; the last stands for all later ones.</summary>
    public IReadOnlyList<int> buyMoveMentID { get; } = [23, 24, 25, 26, 27];

    /// <summary>The price in coins. A free offer has one too, for the reports.</summary>
    public int cost { get; private set; }

    /// <summary>The five-moves boosters that the player held when the window opened.</summary>
    public int fireMoveItemCount { get; private set; }

    static bool IsFree => Player.openedLevel <= Engine.Instance.engineConfig.Get(Tunables.FreeGetMoveLevel);

    bool TakesBooster => fireMoveItemCount > 0 && !IsFree;

    public void AddExtraMovesClick()
    {
        if (!IsDecided && !_waitsForShop)
            StartRoutine(AddExtraMoves());
    }

    void ChooseOffer()
    {
        fireMoveItemCount = TripleGameData.Instance.GetProp(propsType.fiveMove)?.count ?? 0;
        if (TakesBooster)
        {
            _itemList = [new GameItemConf((int)propsType.fiveMove, 1, 0)];
            return;
        }

        if (!IsFree)
            RaisePrice();
        var step = IsFree ? 0 : Math.Clamp(Player.buyMoveTimesCurLevel - 1, 0, buyMoveMentID.Count - 1);
        if (ConfigManager.Instance.goldShopConfMan.GetInfo(buyMoveMentID[step]) is not { flatBuf: var entry } offer)
            return;
        _itemList = [.. offer.awardInfo];
        cost = (int)(entry.Discount == 0 ? entry.Price : entry.Price * entry.Discount / 100);
    }

    /// <summary>Each offer in a level costs more than the one before, unless that was answered with a video.</summary>
    static void RaisePrice()
    {
        if (Settings.AddMoveFailId == QvGameData.CurrentLevel)
            Settings.AddMoveFailId = 0;
        else
            Player.buyMoveTimesCurLevel++;
    }

    IEnumerator<Wait> AddExtraMoves()
    {
        if (!TakesBooster && !IsFree && Player.playerCoin <= cost)
        {
            yield return Wait.Run(VisitShop());
            yield break;
        }

        Take(CloseAfterPurchase);
        if (TakesBooster)
            TripleGameData.Instance.ChangePropsCount(propsType.fiveMove, -1, 0);
        else
            Pay();
        GameManagerSplit.current?.BuyMoveShowItem(_itemList, null);
    }

    void Pay()
    {
        SessionManager.current.ExtraMovesBought++;
        GameManager.current?.UseItemNum[CoinsSlot] += cost;
        if (EnableSounds)
            SoundManager.current.PlaySound(SoundManager.current.CoinSound);
        if (IsFree)
            return;
        Player.SavePlayerCoin(Player.playerCoin - cost, updateUI: true);
        TripleGameData.Instance.SendUserConsumeDataToWeb(ConsumeType.buyMove, propsType.gold, cost, limit: false);
    }

    IEnumerator<Wait> VisitShop()
    {
        var place = Object.LocalPosition;
        (_waitsForShop, Object.LocalPosition) = (true, PlaceBehindShop);
        PlaySound("buttonClick");
        GameManagerSplit.current?.OpenShopWin();
        while (GameManagerSplit.current?.shopWinObject is not null)
            yield return Wait.Frame;
        (_waitsForShop, Object.LocalPosition) = (false, place);
    }
}
