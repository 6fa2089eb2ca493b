namespace VoZurovaRevevo.Triple;

/// <content>How often the player failed which level.</content>
public sealed partial class Configure
{
    /// <summary>The failures in a row of the level <see cref="OneLevelFailId"/>.</summary>
    public int OneLevelFailCur { get; set; }

    public int OneLevelFailId { get; set; }

    /// <summary>The failures of the newest level, <see cref="maxLevelFailId"/>.</summary>
    public int curMaxLevelFail { get; set; }

    public int maxLevelFailId { get; set; }

    /// <summary>How often today the drops were made kinder.</summary>
    public int curMaxLevelDecCount { get; set; }

    /// <summary>The videos offered after failures since the program was started.</summary>
    public int OneLevelFailPlayVideoCur { get; set; }

    /// <summary>The moves bought by video in the level <see cref="AddMoveFailId"/>.</summary>
    public int AddMoveTimes { get; set; }

    public int AddMoveFailId { get; set; }

    /// <summary>Whether the level in play is played for the first time.</summary>
    public bool level_is_first_int { get; set; }

    /// <summary>The last level that was entered for the first time.</summary>
    public int level_first_in { get; set; }

    public int looplevelloop1_first_in { get; set; }

    public int looplevelloopn_first_in { get; set; }

    /// <summary>Takes up the counters where the last run of the game left them.</summary>
    public void InitPrefs()
    {
        OneLevelFailId = PrefsWrap.GetInt(string_OneLevelFailId);
        OneLevelFailCur = PrefsWrap.GetInt(string_OneLevelFailCur);
        maxLevelFailId = PrefsWrap.GetInt(string_MaxLevelFailId);
        curMaxLevelFail = PrefsWrap.GetInt(string_MaxLevelFailCur);
        curMaxLevelDecCount = PrefsWrap.GetInt(string_MaxLevelDecayCount);
        LastDailyTask = PrefsWrap.GetString(string_last_date_dailytask);
        level_first_in = PrefsWrap.GetInt(string_level_first_in);
        looplevelloop1_first_in = PrefsWrap.GetInt(string_looplevelloop1_first_in);
        looplevelloopn_first_in = PrefsWrap.GetInt(string_looplevelloopn_first_in);
    }

    void SaveFailures()
    {
        PrefsWrap.SetInt(string_OneLevelFailId, OneLevelFailId);
        PrefsWrap.SetInt(string_OneLevelFailCur, OneLevelFailCur);
        PrefsWrap.SetInt(string_MaxLevelDecayCount, curMaxLevelDecCount);
        PrefsWrap.SetInt(string_MaxLevelFailId, maxLevelFailId);
        PrefsWrap.SetInt(string_MaxLevelFailCur, curMaxLevelFail);
    }
}
