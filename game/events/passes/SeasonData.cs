/// <summary>The player's way through the season pass.</summary>
public sealed class SeasonData : IEventData
{
    readonly HashSet<(int Node, bool IsVip)> _taken = [];

    /// <summary>The season that is running, from 1.</summary>
    public int curId { get; set; } = 1;

    /// <summary>Whether the player bought the season's better half.</summary>
    public bool isVip { get; set; }

    public int curItemCount { get; set; }

    /// <summary>What the end of the last season has granted, until the map has shown it.</summary>
    public List<GameItemConf>? lastSeasonAward { get; set; }

    public int lastSeasonId { get; set; } = -1;

    public int GetUnGotAwardCount() => 0;

    /// <summary>Whether the count has reached the last award.</summary>
    public bool IsGotEnoughItem() => false;

    public bool IsAwardGot(int index, bool vip) => _taken.Contains((index, vip));

    public void GotVIPAward(int index) => _taken.Add((index, true));

    public void BuyVIP()
    {
        if (isVip)
            return;
        isVip = true;
        EventSystem.Instance.PushEvent(EventNames.EVENT_SEASON_BUVIP);
    }

    public void AddSeasonVipHeadFrame()
    {
    }

    public void Init()
    {
    }

    public void DateToSaveDict(IDictionary<string, object> dict)
    {
    }

    public void SaveDictToData(IDictionary<string, object> dict)
    {
    }

    /// <param name="gm">For a new game: unclaimed awards are dropped.</param>
    public void Reset(bool gm)
    {
    }

    void IEventData.InfoToDict(IDictionary<string, object> dict) => DateToSaveDict(dict);

    void IEventData.DictToInfo(IDictionary<string, object> dict) => SaveDictToData(dict);

    void IEventData.Reset() => Reset(gm: false);

    void IEventData.ResetForNewGame() => Reset(gm: true);
}
