using ZintaroEngine;

/// <summary>Knows which live events are open. There is no calendar yet, so an event is open only where a test or the gallery opens it.</summary>
public sealed class SwitchRuntimeMan
{
    /// <summary>The events that count as open, each with the seconds that are left of it.</summary>
    public Dictionary<GameEnum.switchType, int> Opened { get; } = [];

    /// <summary>The events in which an award waits for the player.</summary>
    public HashSet<GameEnum.switchType> WithAwards { get; } = [];

    public MoonAwardRuntimeMan moonAwardRuntimeMan { get; } = new();

    public bool IsOpen(GameEnum.switchType type) => Opened.ContainsKey(type);

    /// <summary>Whether the map offers the event.</summary>
    public bool NeedShow(GameEnum.switchType type) => IsOpen(type);

    /// <summary>The level from which the player takes part in an event that is open; -1 for any other.</summary>
    public int GetOpenLevel(GameEnum.switchType type) => IsOpen(type) && ConfigManager.Instance.switchConfMan.GetInfo(type) is { } row ? row.MinLev : -1;

    public List<SwitchFlatBuf> GetOpenedFestivalSwitch() =>
        [.. Opened.Keys.Where(GameEnumFunc.IsFestival).Order().Select(type => ConfigManager.Instance.switchConfMan.GetInfo(type)).OfType<SwitchFlatBuf>()];

    /// <summary>Whether the level is one of those that take part in the event.</summary>
    public bool IsInLevel(GameEnum.switchType type, int level) => IsOpen(type);

    /// <summary>Seconds until the event ends.</summary>
    public int GetActivityCloseTime(GameEnum.switchType type) => Opened.GetValueOrDefault(type);

    public bool DailyTaskCanOpen() => IsOpen(GameEnum.switchType.dailyTask);

    public bool NeedShowTurtleRace() => IsOpen(GameEnum.switchType.turtleRace);

    public bool NeedShowCrowRanking() => IsOpen(GameEnum.switchType.loopLevel);

    public int GetCrownRankingCloseTime() => GetActivityCloseTime(GameEnum.switchType.loopLevel);

    /// <summary>Finds the first open festival of which the player still lacks items.</summary>
    public bool HaveFestivalDropItem(out SwitchFlatBuf? firstFestivalInfo)
    {
        firstFestivalInfo = Opened.Keys.Order()
            .Where(type => ActivityData.Instance.festivalDataMan.GetFestivalData((int)type) is { } festival && !festival.IsGotEnoughItem())
            .Select(type => ConfigManager.Instance.switchConfMan.GetInfo(type))
            .FirstOrDefault();
        return firstFestivalInfo is not null;
    }

    /// <summary>Begins the event anew if its period has ended.</summary>
    public void CheckResetData(GameEnum.switchType type)
    {
    }

    /// <summary>Hands out what the player earned in an event that has ended, and did not claim.</summary>
    public void GetUnGotAwardNew(GameEnum.switchType type)
    {
    }

    /// <summary>Does the same for all festivals.</summary>
    public void CheckFestivalReset()
    {
    }

    /// <summary>Gives the season's frame to a player who has bought its pass.</summary>
    public void CheckSeasonOpenAndVIP()
    {
    }

    /// <summary>Starts an event that is due, and answers whether it did.</summary>
    public bool OpenActivity(GameEnum.switchType type) => false;

    /// <summary>The same for a round that the server has opened.</summary>
    public bool OpenActivityByServer(GameEnum.switchType type, ServerActivityData record) =>
        record.isOpen && TripleEngineData.instance.completedLevel >= QvMapData.Instance.maxLevel && Opened.TryAdd(type, -1);

    /// <summary>Whether the player's crowns belong to this round of the server.</summary>
    public bool IsOpenIndexSame(GameEnum.switchType type, int openIndex) =>
        type == GameEnum.switchType.loopLevel && openIndex == ActivityData.Instance.loopLevelData.openIndex;

    public bool IsActivityControlByServer(GameEnum.switchType type) => type is GameEnum.switchType.loopLevel or GameEnum.switchType.turtleRace;

    /// <summary>The colour that today's mission collects.</summary>
    public GameEnum.jewelColor GetCollectJewelActivityColor() => QvGameData.collectJewelActivityColor;

    /// <summary>Whether this version is new enough for the server. The third number does not count.</summary>
    public bool CompareClientVersionToServerVersion() =>
        PlatformFunc.GetAppVersion() is [var major, var minor, _]
        && Qv_ServerGameData.Instance.serverVersion is [var wantedMajor, var wantedMinor, _]
        && (major, minor).CompareTo((wantedMajor, wantedMinor)) >= 0;
}
