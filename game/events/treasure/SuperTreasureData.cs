using static VoZurovaRevevo.GameEnum;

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

    /// <summary>A pack is given once whatever its count, and not at all without one.</summary>
    public void UpdatePlayerItem(IEnumerable<GameItemConf> list, Action? mark = null) => Rewards.Grant(
        list.Where(static award => award.num != 0 || award.minute > 0)
            .Select(static award => award.IsGiftPack() ? new(award.id, 1, 0) : award),
        OutputType.superTreasure,
        mark);

    /// <summary>The first treasure that the player sees has been paid for, with money or a video. It needs no window.</summary>
    public void Buy()
    {
        var id = Table.GetNextVisiableInfo(curId)?.id ?? curId;
        EventSystem.Instance.PushEvent(EventNames.EVENT_BUY_SUPERTREASURE, id);
        UserDataHandle.SendSuperTreasurePayRewardData();
        GetAward(id);
    }

    public bool IsGetAllTresure() => Table.GetCount() < curId;
}
