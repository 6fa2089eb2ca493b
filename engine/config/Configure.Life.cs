namespace VoZurovaRevevo.Triple;

/// <content>Lives, timed infinite lives and the tower's lives, from one run of the game to the next.</content>
public sealed partial class Configure
{
    /// <summary>The map's counter of lives, which advances <see cref="timer"/> while it is there.</summary>
    const string LifeBar = "LifeBar";

    int _life;

    /// <summary>The lives, never below 0.</summary>
    public int life
    {
        get => _life;
        set => _life = Math.Max(0, value);
    }

    /// <summary>Seconds until the next life comes back, as they were at <see cref="exitDateTime"/>.</summary>
    public float timer { get; set; } = -1;

    public bool lifeInit { get; set; }

    public string exitDateTime { get; set; } = "";

    /// <summary>Seconds for which lives are not spent, as they were at <see cref="exitDateTimeInfinite"/>.</summary>
    public float timerInfinite { get; set; } = -1;

    public string exitDateTimeInfinite { get; set; } = "";

    /// <summary>What a season pass adds to the most lives.</summary>
    public int maxLifeAdd { get; set; }

    public int goldLife { get; set; }

    /// <summary>Seconds until the next life of the tower, as they were at <see cref="goldLifeExitDateTime"/>.</summary>
    public float goldLifeTimer { get; set; } = -1;

    public bool goldLifeInit { get; set; }

    public string goldLifeExitDateTime { get; set; } = "";

    public int GetMaxLife() => Engine.Instance.engineConfig.GetInt(Tunables.maxLife) + maxLifeAdd;

    /// <summary>Whether the lives were loaded before; from now on they count as loaded.</summary>
    public bool LifeInit()
    {
        var before = lifeInit;
        lifeInit = true;
        return before;
    }

    /// <summary>Whether the tower's lives were loaded before; from now on they count as loaded.</summary>
    public bool GoldLifeInit()
    {
        var before = goldLifeInit;
        goldLifeInit = true;
        return before;
    }

    /// <summary>Loads the lives and the tower's, unless they were loaded before: who changes them earlier would lose the stored ones.</summary>
    public void LoadLives()
    {
        if (!LifeInit())
            LoadLife();
        if (!GoldLifeInit())
            LoadGoldLife();
    }

    /// <summary>Stores all that was loaded, for a pause or the end of the game.</summary>
    public void SaveLifeInfo()
    {
        var now = EngineCommonFun.NowDateTimeToString();
        if (lifeInit)
        {
            PrefsWrap.SetFloat(stringTimerInfinite, timerInfinite);
            PrefsWrap.SetFloat(stringTimer, timer);
            PrefsWrap.SetInt(stringLife, life);
            // Without the bar nobody has advanced the timer: lives that came back since then are still to be counted.
            PrefsWrap.SetString(exit_date_time, World.Scenes.Find(LifeBar) is null ? exitDateTime : now);
            PrefsWrap.SetString(exit_date_timeInfinite, now);
            SaveFailures();
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_ADSREVENUE_SAVETOPREFS);
            PrefsWrap.Save();
        }

        if (goldLifeInit && GoldLifeData.isUpdating)
        {
            PrefsWrap.SetFloat(goldlife_timer_key, goldLifeTimer);
            PrefsWrap.SetInt(goldlife_key, goldLife);
            PrefsWrap.SetString(goldlife_exit_date_time_key, now);
            PrefsWrap.Save();
        }
    }

    /// <summary>Takes up the tower's lives as a pause stored them.</summary>
    public void UpdateGoldLife()
    {
        if (GoldLifeData.isUpdating)
            LoadGoldLife();
    }

    void LoadLife()
    {
        exitDateTime = StoredStamp(exit_date_time);
        timer = PrefsWrap.GetFloat(stringTimer);
        life = PrefsWrap.GetInt(stringLife, GetMaxLife());
        timerInfinite = PrefsWrap.GetFloat(stringTimerInfinite);
    }

    void LoadGoldLife()
    {
        goldLifeExitDateTime = StoredStamp(goldlife_exit_date_time_key);
        goldLifeTimer = PrefsWrap.GetFloat(goldlife_timer_key);
        goldLife = PrefsWrap.GetInt(goldlife_key, Engine.Instance.engineConfig.GetInt(Tunables.maxGoldLife));
    }

    static string StoredStamp(string key)
    {
        var never = EngineCommonFun.NewDateTimeToString();
        var stored = PrefsWrap.GetString(key, never);
        return EngineCommonFun.CheckDateTimeStrFormat(stored) ? stored : never;
    }
}
