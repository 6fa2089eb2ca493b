/// <summary>Asks a player who wants to give up a level of the tower whether they mean it.</summary>
public sealed class TowerLevelExit : Component
{
    public const string Key = "towerLevelExitDlg";

    Popup _pop = null!;
    bool _isGivenUp;

    public TowerFloorProgress Progress { get; private set; } = null!;

    bool IsAnswered => _isGivenUp || _pop.IsClosing;

    /// <summary>Goes back to the level, past the pause window.</summary>
    public void Close()
    {
        if (IsAnswered)
            return;
        _pop.Close();
        EventSystem.Instance.PushEvent(EventNames.EVENT_PAUSEDLG_CONTINUE);
    }

    public void GameQuit()
    {
        if (IsAnswered)
            return;
        _isGivenUp = true;
        EventSystem.Instance.PushEvent(EventNames.EVENT_QUIT_MAP, levelResult.quit);
        LevelLog.NoteAbandoned();
    }

    public void AwardBtnOnClick() => Progress.AwardBtnOnClick();

    public void CloseAwardTips() => Progress.CloseAwardTips();

    protected override void OnWake() => World.Scenes.FindAny<PauseControl>()?.ShowPanel(false);

    protected override void OnStart() => Progress.UpdateUI();

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        var question = new TowerLevelExit { _pop = window.Popup };
        window.Popup.replaceClose = question.Close;
        window.Spacing(gap: 24, above: 146, below: 80);
        window.Hero(HeroineMood.Sad);
        window.Title("IDS_EVENT_TOWER");
        question.Progress = new TowerFloorProgress(window);
        window.Button("IDS_COMMON_OUT_WIN_3", question.Close);
        window.Button("IDS_PAUSE_GIVE_UP", question.GameQuit, ButtonLook.Red);
        window.CloseButton(question.Close);
        made.Add(question);
    }
}
