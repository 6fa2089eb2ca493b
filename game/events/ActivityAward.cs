using static VoZurovaRevevo.GameEnum;

/// <summary>The awards that ended events have left unclaimed. The map grants and shows them. No event leaves any yet.</summary>
public sealed class ActivityAward : Singleton<ActivityAward>
{
    const int FirstFestival = 100, LastFestival = 109;

    public Queue<GetAwardInfo> getAwardInfoQueue { get; } = [];

    public void Clear() => getAwardInfoQueue.Clear();

    /// <summary>Queues an award, unless one of that event is waiting.</summary>
    public void AddAutoAwardToCache(switchType t, List<GameItemConf> list, OutputType output, Action? callback, int param1 = -1)
    {
        if (!getAwardInfoQueue.Any(entry => entry.id == t))
            getAwardInfoQueue.Enqueue(new GetAwardInfo(t, list, output, callback, param1));
    }

    public void AutoGetAward()
    {
        AutoGetLastCrownGroupAward();
        AutoGetSeasonAward();
    }

    /// <summary>Queues what an event leaves whose period has just ended.</summary>
    public void AutoGetAwardOf(switchType type)
    {
        if (type == switchType.season)
            AutoGetSeasonAward();
        else if ((int)type is >= FirstFestival and <= LastFestival)
            AutoGetFestivalAward(type);
    }

    public void AutoGetLastCrownGroupAward()
    {
    }

    public void AutoGetSeasonAward()
    {
    }

    public void AutoGetFestivalAward(switchType type)
    {
    }

    /// <param name="callback">Clears the award at its source. It is the mark of the grant, and must store at once.</param>
    /// <param name="param1">Stands for "{0}" in the event's name, unless it is -1.</param>
    public sealed record GetAwardInfo(switchType id, List<GameItemConf> itemList, OutputType outputType, Action? callback, int param1);
}
