/// <summary>The start of the program for testers: it can begin at any level, and logs in nowhere.</summary>
public sealed class levelBtnForEditor : levelBtn
{
    public const int NoLevel = -1;

    public static new levelBtnForEditor? current => levelBtn.current as levelBtnForEditor;

    /// <summary>Becomes the player's newest level.</summary>
    public int testLevelID { get; set; } = NoLevel;

    protected override void OnWake()
    {
        base.OnWake();
        if (testLevelID == NoLevel)
            return;
        LevelFactory.CurrentLevel = testLevelID;
        Player.SaveOpendedLevel(testLevelID);
    }

    protected override void GoOn(SwitchRuntimeMan calendar)
    {
        Player.StarAllNumber = 0;
        OnClickLeveWait();
        calendar.CheckResetData(switchType.season);
    }

    protected override void LogIn()
    {
    }

    protected override void ChooseLevel(int level)
    {
    }
}
