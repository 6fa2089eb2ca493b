/// <summary>Decides which ad follows a level, and counts the failures of levels. No ad follows yet.</summary>
public static class GameFunc
{
    public enum interstitialsType { none = 0, normal = 1, video = 2 }

    public static interstitialsType CheckInterstitialsWhenSuc() => interstitialsType.none;

    public static interstitialsType CheckInterstitialsWhenFailed() => interstitialsType.none;

    /// <summary>Counts a failure of the level in play. The newest level has a counter of its own; all older ones share one.</summary>
    public static void UpdateFailedCount()
    {
        var (settings, level) = (Configure.instance, QvGameData.CurrentLevel);
        if (PlaysNewestLevel)
            (settings.curMaxLevelFail, settings.maxLevelFailId) = (Counted(settings.curMaxLevelFail, settings.maxLevelFailId), level);
        else
            (settings.OneLevelFailCur, settings.OneLevelFailId) = (Counted(settings.OneLevelFailCur, settings.OneLevelFailId), level);

        int Counted(int failures, int lastFailed) => lastFailed != 0 && lastFailed != level ? 0 : failures + 1;
    }

    public static void ResetFailedCount()
    {
        if (PlaysNewestLevel)
            Configure.instance.curMaxLevelFail = 0;
        else
            Configure.instance.OneLevelFailCur = 0;
    }

    static bool PlaysNewestLevel => QvGameData.CurrentLevel == TripleEngineData.instance.openedLevel;
}
