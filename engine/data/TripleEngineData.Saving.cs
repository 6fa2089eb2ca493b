namespace VoZurovaRevevo.Triple;

/// <content>Changing stored values. Each change is copied, written and flushed before the call returns.</content>
public sealed partial class TripleEngineData
{
    const int MostCoins = 1000000;
    const int CoinsWhenTooMany = 999999;

    /// <summary>Stores a value that somebody else keeps.</summary>
    public void SaveData(string key, int value)
    {
        Copy(key, value);
        PrefsWrap.SetInt(key, value);
        PrefsWrap.Save();
    }

    /// <inheritdoc cref="SaveData(string, int)"/>
    public void SaveData(string key, string value)
    {
        Copy(key, value);
        PrefsWrap.SetString(key, value);
        PrefsWrap.Save();
    }

    public void SavePlayerCoin(int coin, bool updateUI)
    {
        Save(Configure.player_coin, coin > MostCoins ? CoinsWhenTooMany : coin);
        if (updateUI)
            EventSystem.Instance.PushEvent(EventNames.EVENT_UPDATE_COIN, playerCoin);
    }

    /// <summary>Opens a level. The completed one lies below it, except at the end of the map.</summary>
    public void SaveOpendedLevel(int level)
    {
        var last = QvMapData.Instance.maxLevel;
        if (completedLevel >= level && (completedLevel, level) != (last, last))
            completedLevel = level - 1;
        PrefsWrap.SetInt(Configure.completed_level, completedLevel);
        Save(Configure.opened_level, level);
    }

    /// <summary>Notes that the first level was entered, and when.</summary>
    public void SaveFirstLoading(int num)
    {
        if (num == 1)
            PrefsWrap.SetString(Configure.register_date_time, EngineCommonFun.NowDateTimeToString());
        Save(Configure.first_loading, num);
    }

    public void SaveFirstPay() => Save(Configure.first_pay, 1);

    public void SaveRemoveAd()
    {
        EventSystem.Instance.PushEvent(EventNames.EVENT_REMOVE_ADS);
        EventSystem.Instance.PushEvent(EventNames.EVENT_SET_REMOVEAD, 1);
        Save(Configure.remove_ad, 1);
    }

    public void SaveHammer(int count) => Save(Configure.single_breaker, count);

    public void SaveCrossBreaker(int count) => Save(Configure.row_breaker, count);

    public void SaveReset(int count) => Save(Configure.rainbow_breaker, count);

    public void SaveOvenBreaker(int count) => Save(Configure.oven_breaker, count);

    public void SaveBeginOne(int count) => Save(Configure.begin_five_moves, count);

    public void SaveBeginTwo(int count) => Save(Configure.begin_bomb_breaker, count);

    public void SaveBeginThree(int count) => Save(Configure.begin_rainbow, count);

    public void SaveStartAwardId(int id) => Save(Configure.start_award_id, id);

    public void SaveActivityIds(string ids) => Save(Configure.activity_ids, ids);

    /// <summary>Sends a value to whoever copies the player's state.</summary>
    static void Copy(string key, object value) =>
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_TRIPLEGAMEDATA_SAVE2FIREBASE, key, value);

    /// <summary>Changes one of the player's own values and stores it.</summary>
    void Save(string key, object value)
    {
        var field = Array.Find(StoredFields, f => f.Key == key)!;
        field.Set(this, value);
        if (field.Copied)
            Copy(key, value);
        if (value is int number)
            PrefsWrap.SetInt(key, number);
        else
            PrefsWrap.SetString(key, (string)value);
        PrefsWrap.Save();
    }
}
