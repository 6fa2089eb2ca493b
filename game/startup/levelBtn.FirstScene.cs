/// <content>A new player begins in the first level, any other on the map.</content>
public partial class levelBtn
{
    public void OnClickLeve() => OnClickLeveWait();

    public void OnClickLeveWait()
    {
        if (Player.openedLevel == 1 || Player.firstLoading == 0 && FirstLoadingBoo)
        {
            LogIn();
            FirstLoadingBoo = false;
            OnClickLeve2();
            return;
        }

        var level = RepairProgress();
        ChooseLevel(level);
        Open(ChooseChapter(level));
        LogIn();
    }

    /// <summary>Leads into the level, however far the player is.</summary>
    public void OnClickLeve2()
    {
        // Only once: this also stores the date of the player's first start.
        if (Player.firstLoading == 0)
            Player.SaveFirstLoading(1);
        Configure.instance.OldPos = Configure.NoMapPlace;
        Open(GameScenes.Play);
    }

    public IEnumerator<Wait> WaitMapChange(string mapName)
    {
        yield return Wait.Frame;
        Open(mapName);
    }

    protected virtual void LogIn() => Qv_Client.instance?.LoginServer();

    protected virtual void ChooseLevel(int level) => QvGameData.CurrentLevel = level;

    /// <summary>The newest level. A player who has won the last one goes on when more are added; one who is beyond the last comes back to it.</summary>
    static int RepairProgress()
    {
        var (level, last) = (Player.openedLevel, QvMapData.Instance.maxLevel);
        var repaired = Math.Max(1, Math.Min(Player.GetLevelScore(level) > 0 ? level + 1 : level, last));
        if (repaired != level)
            Player.SaveOpendedLevel(repaired);
        return repaired;
    }

    /// <summary>Makes the chapter of a level the player's, and answers its scene.</summary>
    static string ChooseChapter(int level)
    {
        var chapters = ConfigManager.Instance.backgroundConfMan;
        var chapter = chapters.ChapterOf(level);
        if (chapter < 0)
            return GameScenes.FirstChapter;
        Player.ChooseMap = chapter;
        return chapters.LevelMapNameList[chapter] ?? GameScenes.FirstChapter;
    }

    void Open(string scene)
    {
        toMap?.SetMapName(scene);
        toMap?.PerformTransition();
    }
}
