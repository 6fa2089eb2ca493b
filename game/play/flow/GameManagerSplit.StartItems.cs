namespace VoZurovaRevevo.Triple;

/// <content>Shows start items and bought moves on their way to the board.</content>
public sealed partial class GameManagerSplit
{
    /// <summary>How many jewels are picked at random to become the special pieces that come with bought moves.</summary>
    const int JewelsOfPurchase = 2;

    /// <summary>The start-item window, while it is open.</summary>
    public SceneObject? BeginItemWinObject { get => field.Alive(); private set; }

    /// <summary>Lets items fly to the board and the moves counter; then the level goes on.</summary>
    /// <param name="itemList">What flies.</param>
    /// <param name="jewelList">The jewels that may become special pieces; null to have some picked at random.</param>
    public void BuyMoveShowItem(List<GameItemConf> itemList, List<PropsTargetJewel>? jewelList)
    {
        BeginItemWinObject = Open(FireBaseABVersion.HasStartItemsB ? BeginItemWinControl.GiftKey : Configure.BeginItemWin, Canvases.Main);
        jewelList ??= Loop.level.GetRandomNonePowerUpJewelListAvoidClose(JewelsOfPurchase);
        foreach (var item in itemList)
            BeginItemWinObject?.Get<BeginItemWinControl>()?.UpdateItemIcon((propsType)item.id, jewelList);
        StartRoutine(AddItem(itemList, jewelList));
    }

    void ProcessBuyMoveShowItemEvent(object? p)
    {
        if (ItemsForBoard.Read(p) is var (items, jewels))
            BuyMoveShowItem(items, jewels);
    }

    IEnumerator<Wait> AddItem(List<GameItemConf> itemList, List<PropsTargetJewel> jewelList)
    {
        var window = BeginItemWinObject?.Get<BeginItemWinControl>();
        if (window is not null && FireBaseABVersion.HasStartItemsB)
        {
            // This window makes the special pieces and gives the board back by itself.
            StartRoutine(window.PlayActionB(jewelList));
            CountAsUsed(itemList);
            yield break;
        }

        // The window resumes the level a moment before the pieces are there: without them a board might be mixed for want of a move.
        using (Turn.Hold("start items"))
        {
            if (window is not null)
                StartRoutine(window.PlayAction());
            // The player may swap as soon as the window begins to close.
            while (window.Alive() is { Object.IsActive: true } open && open.Get<Popup>() is not { IsClosing: true })
                yield return Wait.Frame;
            CountAsUsed(itemList);
            foreach (var target in jewelList)
                if (target is { seted: true, jewel: { IsActive: true, isdestroyed: false } jewel })
                    jewel.SetPowerUp(target.powerUp, target.horizontal, appearEffect: true);
        }

        ResumePlay();
    }

    static void CountAsUsed(List<GameItemConf> items)
    {
        foreach (var item in items)
            GameWatcher.AddCount((propsType)item.id, 1);
    }
}
