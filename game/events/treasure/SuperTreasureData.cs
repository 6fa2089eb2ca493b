/// <summary>A chain of offers that are taken one after the other.</summary>
public sealed class SuperTreasureData : IEventData
{
    public const string CUR_ID = "supertreasure_curid";

    /// <summary>The next offer.</summary>
    public int curId => PrefsWrap.GetInt(CUR_ID, 1);

    /// <summary>Gives the current offer's award, and goes on to the next.</summary>
    public void Buy()
    {
        EventSystem.Instance.PushEvent(EventNames.EVENT_BUY_SUPERTREASURE, curId);
        var awards = ConfigManager.Instance.superTreasureConfMan.GetInfo(curId)?.awardList ?? [];
        Rewards.Grant(awards, GameEnum.OutputType.superTreasure, () => TripleEngineData.instance.SaveData(CUR_ID, curId + 1));
    }

    public bool IsGetAllTresure() => curId > ConfigManager.Instance.superTreasureConfMan.maxId;

    public void Init()
    {
    }

    public void Reset() => EventStore.Store(CUR_ID, 1);
}
