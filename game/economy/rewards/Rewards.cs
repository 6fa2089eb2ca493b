/// <summary>The one way to give the player something, and the one way to show it. Grant first, then show.</summary>
/// <example><code>
/// var given = Rewards.Grant(day.Awards, OutputType.dailySign, mark: day.StoreTaken, onlyIf: () => !day.IsTaken, CounterUpdate.AfterShow);
/// Rewards.Show(given);
/// </code></example>
public static class Rewards
{
    /// <summary>Whether a reward window or a chest is open, or waits for its turn.</summary>
    public static bool IsShowing => IsOnScreen || !RewardQueue.Instance.IsEmpty;

    internal static bool IsOnScreen => GiftControl.curInstance is not null || ChestWindow.IsAnyOpen;

    /// <summary>Gives awards. They and all that <paramref name="mark"/> stores reach the disk in one save. It needs no window or scene.</summary>
    /// <param name="awards">Random coins are drawn, gift packs unpacked, empty awards skipped.</param>
    /// <param name="source">Where they come from, for the reports.</param>
    /// <param name="mark">Stores "taken" or "bought", or takes the price. It must write at once: a queued event comes too late.</param>
    /// <param name="onlyIf">For what can be taken only once or has a price. When it answers false, nothing happens.</param>
    /// <param name="counters">When the counters on the screen follow; at once, if nothing is said.</param>
    /// <returns>What was really given.</returns>
    public static List<GameItemConf> Grant(
        IEnumerable<GameItemConf> awards, OutputType source, Action? mark = null, Func<bool>? onlyIf = null, CounterUpdate? counters = null)
    {
        if (onlyIf?.Invoke() == false)
            return [];
        counters ??= CounterUpdate.Now;
        var given = awards.SelectMany(Unpack).Select(GameItemConf.CreateRandomCoinItem).Where(award => !award.IsEmpty).ToList();

        using var together = World.Current.Preferences.HoldSaves();
        // The mark comes first, so that a listener who asks for the same reward again finds it taken.
        mark?.Invoke();
        foreach (var award in given)
            TripleEngineData.instance.ItemsUpdate((propsType)award.id, source, award.num, counters.Wait, award.minute, counters.CoinsAndLives, counters.Boosters);
        return given;
    }

    /// <summary>Gives one award.</summary>
    public static List<GameItemConf> Grant(propsType item, int count, OutputType source, int minutes = 0, CounterUpdate? counters = null) =>
        Grant([new GameItemConf((int)item, count, minutes)], source, counters: counters);

    /// <summary>Shows what has been given, in the reward window or a chest, when earlier shows and the loading screen have gone. It never grants.</summary>
    /// <remarks>Without awards nothing opens, and <see cref="RewardShow.Closed"/> runs all the same.</remarks>
    public static void Show(IEnumerable<GameItemConf> awards, RewardShow? show = null) =>
        RewardQueue.Instance.Add([.. awards.Where(award => !award.IsEmpty)], show ?? new RewardShow());

    /// <summary>Ends a show: no counter waits for it any more, and all show the stored values.</summary>
    internal static void EndShow(Action? closed)
    {
        var (player, events) = (TripleEngineData.instance, EventSystem.Instance);
        player.EndCounterWait();
        events.PushEvent(EventNames.EVENT_UPDATE_LIFE_UI);
        events.PushEvent(EventNames.PROPS_REFRESH_DATA);
        ShopWinControl.Current?.updateCoin2();
        // The window is gone before its coins have landed; they count themselves up.
        if (MapScene.instance is not { AreCoinsFlying: true })
            events.PushEvent(EventNames.EVENT_UPDATE_COIN, player.playerCoin);
        if (closed is not null)
            World.Current.Guarded(closed);
    }

    /// <summary>What is in a gift pack; any other award as it is.</summary>
    internal static IEnumerable<GameItemConf> Unpack(GameItemConf award)
    {
        if (!award.IsGiftPack())
            return [award];
        if (ConfigManager.Instance.giftPackConfMan.GetInfo(award.id) is { } pack)
            return Enumerable.Repeat(pack.itemList, Math.Max(0, award.num)).SelectMany(items => items);
        DebugWrap.LogError($"There is no gift pack {award.id}.");
        return [];
    }
}
