namespace VoZurovaRevevo.Triple;

/// <content>Decides when the boosters that the player brought come onto the board, and pays for them.</content>
public static partial class LevelHandle
{
    /// <summary>A board with fewer jewels that can move has no room for start items.</summary>
    const int LeastMovableJewels = 4;

    const int DrawnJewels = 8;

    /// <summary>In variant A the first start booster makes two line blasters and a bomb.</summary>
    const int JewelsOfLineBooster = 3;

    /// <summary>Hands the start items to their window; false when there are none, or they have to wait for a later turn.</summary>
    public static bool ProcessUsedItemWhenGameStart()
    {
        if (GameManager.current is not { GameMode: not GameModes.Hint } loop || Player.showChoosedItem)
            return false;
        var needed = GetJewelsNeedToPowerUp(out var useItem);
        if (!useItem)
            return false;
        ItemStatistics.SetMapData();
        if (ItemStatistics.GetJewelMoveableCount() < LeastMovableJewels)
            return false;
        var jewels = loop.level.GetRandomNonePowerUpJewelListAvoidClose(Math.Max(DrawnJewels, needed));
        if (jewels.Count < needed)
            return false;

        var items = BroughtItems().ConvertAll(static item => new GameItemConf((int)item, 1, 0));
        // Before the window is asked for: if that is done at once, the board is searched and this is called again.
        StartItems.Send();
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_OPEN_BUYMOVESHOWITEM_DLG, items, jewels);
        UpdateItemNumUsed();
        return true;
    }

    /// <summary>How many plain jewels the start items need; <paramref name="useItem"/> tells whether there are any.</summary>
    public static int GetJewelsNeedToPowerUp(out bool useItem)
    {
        var items = BroughtItems();
        useItem = items.Count > 0;
        return items.Sum(static item => item == propsType.linePre && !FireBaseABVersion.HasStartItemsB ? JewelsOfLineBooster : 1);
    }

    /// <summary>Pays for the chosen boosters. What a streak or a video gave is free.</summary>
    public static void UpdateItemNumUsed()
    {
        if (!Player.showChoosedItem)
            return;
        foreach (var booster in ChosenBoosters())
        {
            Player.AddTasksNumList(DailyTaskKind.UseBoosters, 1);
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_CHANGE_PROPS_COUNT, booster, -1);
        }

        StartItems.Spend();
    }

    static List<propsType> BroughtItems()
    {
        var items = ChosenBoosters();
        var streak = ActivityData.Instance.winningStreakData;
        if (GameManagerSplit.current?.IsWinningStreakEffective() == true && streak.IsOpenWinningStreak())
            items.AddRange(streak.GetAwardItems());
        if (Player.beginAdItem == 1)
            items.Add(Player.beginAdItemId);
        return items;
    }

    static List<propsType> ChosenBoosters()
    {
        var chosen = new List<propsType>();
        if (Player.beginChooseOne == 1)
            chosen.Add(propsType.linePre);
        if (Player.beginChooseTwo == 1)
            chosen.Add(propsType.doubleMissilePre);
        if (Player.beginChooseThree == 1)
            chosen.Add(propsType.windMillPre);
        return chosen;
    }
}
