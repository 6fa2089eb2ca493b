/// <summary>A chain of treasures that are taken one after the other: gifts, some for a video, some for money.</summary>
public sealed class SuperTreasureData : IEventData
{
    public const string CUR_ID = "supertreasure_curid", VideoTag = "SuperTreasure";

    int _curId = 1;

    /// <summary>The next treasure. Where videos are passed over, the window may begin with a later one.</summary>
    public int curId
    {
        get => _curId;
        set => EventStore.Store(CUR_ID, _curId = value);
    }

    static SuperTreasureConfMan Table => ConfigManager.Instance.superTreasureConfMan;

    int NextId => Table.GetNextVisiableInfo(curId)?.id ?? curId;

    public void Init() => _curId = PrefsWrap.GetInt(CUR_ID, 1);

    public void Reset()
    {
        curId = 1;
        EventSystem.Instance.PushEvent(EventNames.EVENT_RESET_ACTIVITY_DATE, switchType.superTreasure);
    }

    /// <summary>Gives a treasure that has not been taken, and goes on to the one after it.</summary>
    public void GetAward(int id)
    {
        if (id >= curId)
            UpdatePlayerItem(Table.GetInfo(id)?.awardList ?? [], mark: () => curId = id + 1);
    }

    /// <summary>A pack is given once, however high its count, and not at all if its count is 0.</summary>
    public List<GameItemConf> UpdatePlayerItem(IEnumerable<GameItemConf> list, Action? mark = null, CounterUpdate? counters = null) => Rewards.Grant(
        list.Where(static award => award.num != 0 || award.minute > 0)
            .Select(static award => award.IsGiftPack() ? new(award.id, 1, 0) : award),
        OutputType.superTreasure,
        mark,
        counters: counters);

    /// <summary>The first treasure that the player sees has been paid for, with money or a video. It needs no window.</summary>
    public void Buy()
    {
        var id = NextId;
        EventSystem.Instance.PushEvent(EventNames.EVENT_BUY_SUPERTREASURE, id);
        UserDataHandle.SendSuperTreasurePayRewardData();
        GetAward(id);
    }

    /// <summary>The store has sold a product. If the chain has begun anew while it was asking, the treasure that was paid for counts.</summary>
    /// <param name="payId">The product's row in the cash shop.</param>
    public void Deliver(int? payId)
    {
        if (SoldBy(payId) is not { } paid || paid.id == NextId)
        {
            Buy();
            return;
        }

        UserDataHandle.SendSuperTreasurePayRewardData();
        Rewards.Show(UpdatePlayerItem(paid.awardList, counters: CounterUpdate.AfterShow));
    }

    /// <summary>The next treasure that a product pays for.</summary>
    /// <param name="payId">The product's row in the cash shop.</param>
    public SuperTreasureInfo? SoldBy(int? payId) =>
        Enumerable.Range(1, Table.GetCount()).Select(Table.GetInfo).FirstOrDefault(info => info?.payId == payId && info?.id >= NextId);

    public bool IsGetAllTresure() => Table.GetCount() < curId;
}
