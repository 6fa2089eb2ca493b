/// <summary>The player's way through the pass of one festival.</summary>
public sealed class FestivalData : IEventData
{
    public int curItemCount { get; set; }

    /// <summary>Whether the count has reached the last award.</summary>
    public bool IsGotEnoughItem() => false;

    public bool isVip { get; set; }

    /// <summary>What the end of the last period has granted, until the map has shown it.</summary>
    public List<GameItemConf>? unGetAward { get; set; }

    public int lastItemCount { get; set; }

    public bool lastIsVip { get; set; }

    public int GetUnGotAwardCount() => 0;

    public void BuyVIP()
    {
        if (isVip)
            return;
        isVip = true;
        EventSystem.Instance.PushEvent(EventNames.EVENT_FESTIVAL_BUVIP);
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

    public void Reset() => (curItemCount, isVip) = (0, false);

    void IEventData.InfoToDict(IDictionary<string, object> dict) => DateToSaveDict(dict);

    void IEventData.DictToInfo(IDictionary<string, object> dict) => SaveDictToData(dict);
}
