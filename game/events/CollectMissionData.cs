/// <summary>A mission that counts what is collected or made in levels.</summary>
public sealed class CollectMissionData
{
    /// <summary>What the level in play has brought so far.</summary>
    public int theNumOfItemGainedInMap { get; set; }

    /// <summary>What the last win brought, until the map shows it.</summary>
    public int itemCountInCache { get; private set; }

    public bool Completed => false;

    public void SetDataWhenLevelComplete() => (itemCountInCache, theNumOfItemGainedInMap) = (theNumOfItemGainedInMap, 0);

    /// <summary>Takes the last win's items into the mission. It has no levels yet, so there is no award.</summary>
    public void UpdateDataAndGetAward() => itemCountInCache = 0;
}
