/// <summary>Tells what giving up costs, and lets the player go back to the level, leave it, or begin it anew.</summary>
public sealed class LevelLost_1Control : Component
{
    Popup _popUp = null!;
    LifeNotice _lifeNotice = null!;
    WinStreakWarning _streakWarning = null!;
    bool _isGivenUp;

    /// <summary>The caption.</summary>
    public LocalizationText LevelNumber { get; private set; } = null!;

    public SceneObject winStreakEndTip => _streakWarning.Object;

    public SceneObject[] winStreakIcon => _streakWarning.Icons;

    public SceneObject loseLifeTip => _lifeNotice.Tip;

    public SceneObject loseLifeIcon => _lifeNotice.Icon;

    public SceneObject InfiniteLifeObj => _lifeNotice.Infinite;

    static TripleEngineData Player => TripleEngineData.instance;

    PauseControl? Pause => World.Scenes.FindAny<PauseControl>();

    bool IsAnswered => _isGivenUp || _popUp.IsClosing;

    /// <summary>Goes back to the level, past the pause window.</summary>
    public void Close()
    {
        if (IsAnswered)
            return;
        _popUp.Close();
        EventSystem.Instance.PushEvent(EventNames.EVENT_PAUSEDLG_CONTINUE);
    }

    public void GameQuit() => GiveUp(EventNames.EVENT_QUIT_MAP, levelResult.lose);

    public void PlayAgain()
    {
        if (!GiveUp(EventNames.EVENT_PLAY_AGAIN, Player.isLoopLevel))
            return;
        Pause?.Dismiss();
        _popUp.Close();
    }

    public void RefreshWinStreakEndTip() => _lifeNotice.Object.Active = !_streakWarning.Refresh() && LifeNotice.IsDue;

    protected override void OnWake()
    {
        Pause?.ShowPanel(false);
        _popUp.closeCallBack = byBackKey => Pause?.ShowPanel(byBackKey);
        LevelWindows.TakeLevelLook(Object);
        RefreshWinStreakEndTip();
    }

    protected override void OnStart()
    {
        if (Player.isLoopLevel)
            LevelNumber.ShowLoopLevel();
        else
            LevelNumber.ShowLevel();
    }

    /// <returns>False if the player has answered before.</returns>
    bool GiveUp(string eventName, object payload)
    {
        if (IsAnswered || Player.WaitLoading())
            return false;
        _isGivenUp = true;
        _popUp.canBeCloseByEsc = false;
        EventSystem.Instance.PushEvent(eventName, payload);
        LevelLog.NoteAbandoned();
        return true;
    }

    [Template(Configure.LevelLost)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        var question = new LevelLost_1Control { _popUp = window.Popup };
        window.Spacing(gap: 32, above: 146, below: 80);
        window.Hero(HeroineMood.Sad);
        question.LevelNumber = window.Title("");
        question._lifeNotice = LifeNotice.On(window, "IDS_QUIT_LIFE");
        question._streakWarning = WinStreakWarning.OnStage(window, "IDS_QUIT_STREAK");
        window.Button("IDS_COMMON_OUT_WIN_3", question.Close);
        var ways = window.Row(gap: 12);
        ways.Button("IDS_LEVELEND_RETRY", question.PlayAgain, Half(ButtonLook.Blue));
        ways.Button("IDS_PAUSE_GIVE_UP", question.GameQuit, Half(ButtonLook.Red));
        window.CloseButton(question.Close);
        made.Add(question);

        static ButtonLook Half(ButtonLook look) => look with { Width = 412, LongestText = 316, TextSize = 54 };
    }
}
