/// <summary>Offers more moves to a player who has none left: for coins, for a booster, for a video, or in the first levels for nothing.</summary>
public sealed partial class LoadingBoard : MovesOffer
{
    public const string Key = "outOfMoveDlg";

    /// <summary>The name of its object, by which a finished video finds it.</summary>
    public const string OpenName = "LoadingBoard(Clone)";

    const float WaitOfTestRun = 1;

    /// <summary>With no more than this share of the level's work left, the goal counts as close.</summary>
    const float CloseToGoal = 0.25f;

    bool _isWarningNew;

    static bool IsFar => GameManager.current?.level is not null
        && QvMapProgress.GetCurFuuuValue() > CloseToGoal * QvMapProgress.GetFuuuValue(QvMapProgress.levelTargatData);

    /// <summary>Shows one of <see cref="Boards"/>, if there is one of that number, and prepares the video button.</summary>
    public void SetBoard(int board)
    {
        if (board < Boards.Length)
            for (var i = 0; i < Boards.Length; i++)
                Boards[i].Active = i == board;
        if (!IsVideoLoaded)
            MyAdRotator.current?.RequestVideo();
        ShowVideoButton();
    }

    /// <summary>The cross: gives the level up. If that ends a win streak, the first press only warns.</summary>
    public void CloseWin()
    {
        // The second half of a double click must not pass the warning.
        const float readingTime = 0.4f;
        if (IsDecided || _isWarningNew)
            return;
        if (!winStreakRoot.Active && WinStreakWarning.IsDue)
        {
            RefreshWinStreakEndTip();
            _isWarningNew = true;
            After(readingTime, () => _isWarningNew = false);
            return;
        }

        GiveUp();
    }

    public void RefreshWinStreakEndTip()
    {
        if (!_streakWarning.Refresh())
            return;
        _question.Object.Active = false;
        winStreakShowAnim.Play("Loadingboard_bk");
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.Name = OpenName;
        LevelWindows.TakeLevelLook(Object);
        VideoAddMoveObj.Active = IsVideoOffered;
        if (IsFar)
            _question.KeyString = "IDS_OFFER_QUESTION_FAR";
        ChooseOffer();
        ShowContents();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowPrice();
        // Again and again, because the first press may only bring up the warning.
        if (LevelWindows.IsTestRun)
            Every(WaitOfTestRun, WaitOfTestRun, CloseWin);
    }
}
