using static VoZurovaRevevo.GameEnum;

/// <summary>Offers more moves to a player who has none left: for coins, for a booster, for a video, or in the first levels for nothing.</summary>
public sealed partial class LoadingBoard : Component
{
    public const string Key = "outOfMoveDlg";

    /// <summary>The name of its object, by which a finished video finds it.</summary>
    public const string OpenName = "LoadingBoard(Clone)";

    const float WaitOfTestRun = 1;

    Popup _popUp = null!;

    /// <summary>Whether moves are on their way.</summary>
    bool _isTaken;

    public bool EnableSounds { get; set; } = true;

    static TripleEngineData Player => TripleEngineData.instance;

    static Configure Settings => Configure.instance;

    bool IsDecided => _isTaken || _popUp.IsClosing;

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
        if (IsDecided)
            return;
        if (!winStreakRoot.Active && WinStreakWarning.IsDue)
        {
            RefreshWinStreakEndTip();
            return;
        }

        _popUp.Close(esc: true);
        _popUp.MenuCloseClickAudio();
    }

    public void RefreshWinStreakEndTip()
    {
        if (!_streakWarning.Refresh())
            return;
        _question.Active = false;
        winStreakShowAnim.Play("Loadingboard_bk");
    }

    /// <summary>Closes the window after a while, without giving the level up.</summary>
    public void FadeOut(float time) => After(time, _popUp.Close);

    protected override void OnWake()
    {
        Object.Name = OpenName;
        LevelWindows.TakeLevelLook(Object);
        VideoAddMoveObj.Active = IsVideoOffered;
        ChooseOffer();
        ShowContents();
        _popUp.closeCallBack = static isGivenUp =>
        {
            if (isGivenUp)
                QvMapData.Instance.gameMode = GameModes.OutOfMoves;
        };
    }

    protected override void OnEnabled()
    {
        PlaySound("DialogOpen");
        ShowPrice();
        // Again and again, because the first press may only bring up the warning.
        if (LevelWindows.IsTestRun)
            Every(WaitOfTestRun, WaitOfTestRun, CloseWin);
    }

    /// <summary>From now on the window takes no input, so that nothing is paid twice and the level is not lost after all.</summary>
    void Take(float closesAfter)
    {
        _isTaken = true;
        _popUp.canBeCloseByEsc = false;
        FadeOut(closesAfter);
    }

    void PlaySound(string key)
    {
        if (EnableSounds)
            LevelWindows.PlaySound(key);
    }
}
