/// <summary>A mission that counts what is collected or made in levels.</summary>
public sealed class CollectMissionData(collectID id) : IEventData
{
    public collectID collectID => id;

    /// <summary>The mission's step, from 1.</summary>
    public int curLevel { get; set; } = 1;

    /// <summary>What has been counted towards it.</summary>
    public int itemCountCurLevel { get; set; }

    /// <summary>What the level in play has brought so far.</summary>
    public int theNumOfItemGainedInMap { get; set; }

    /// <summary>What the last win brought, until the map shows it.</summary>
    public int itemCountInCache { get; set; }

    public bool Completed => false;

    public void SetDataWhenLevelComplete() => (itemCountInCache, theNumOfItemGainedInMap) = (theNumOfItemGainedInMap, 0);

    /// <summary>Takes the last win's items into the mission. It has no levels yet, so there is no award.</summary>
    public void UpdateDataAndGetAward() => itemCountInCache = 0;

    public void Init()
    {
    }

    public void DateToSaveDict(IDictionary<string, object> dict)
    {
    }

    public void SaveDictToData(IDictionary<string, object> dict)
    {
    }

    public void Reset()
    {
    }

    void IEventData.InfoToDict(IDictionary<string, object> dict) => DateToSaveDict(dict);

    void IEventData.DictToInfo(IDictionary<string, object> dict) => SaveDictToData(dict);
}
