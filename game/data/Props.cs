/// <summary>What the player has of one booster or reward: a number, and seconds for which it is free.</summary>
public sealed class Props(propsType type) : IProps
{
    public const string SAVE_COUNT_KEY = "props_key_count_";
    public const string SAVE_LASTTIME_KEY = "props_key_last_time_";

    /// <summary>Under this key earlier versions stored the date until which the item was free.</summary>
    public const string SAVE_TIME_KEY = "props_key_time_";

    public propsType propsType { get; } = type;
    public PropsConfig config { get; } = ConfigManager.Instance.propsConfigMan.GetConfig(type);
    public int count { get; set; }
    public int lastTimeSec { get; set; }

    /// <summary>Whether the seconds were reckoned from a date in this run, so that they leave out the time since the last one.</summary>
    internal bool IsFromDate { get; set; }

    public string GetCountSaveKey() => SAVE_COUNT_KEY + propsType;

    public string GetTimeSaveKey() => SAVE_TIME_KEY + propsType;

    public string GetLastTimeSaveKey() => SAVE_LASTTIME_KEY + propsType;

    public int GetCountSaveValue() => count;

    public string GetTimeSaveValue() => $"{lastTimeSec}";

    /// <summary>The free time in whole minutes.</summary>
    public int GetLastTime() => lastTimeSec < 1 ? 0 : (int)(lastTimeSec / 60f + 0.5f);
}
