/// <summary>Pauses the level for as long as the video for a booster runs, whether it ends with a reward or not.</summary>
sealed class VideoPause : Singleton<VideoPause>
{
    /// <summary>Both the reward and the video's end call End, and between the two the level may pause for its offer of moves.</summary>
    bool _isOn;

    /// <summary>A window that is open has paused the level for reasons of its own.</summary>
    static bool IsWindowOpen => !PopupManager.Instance.NothingIsShowing();

    public static void Begin()
    {
        Instance._isOn = true;
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_GAMEMANAGER_SETGAMEMODE, GameModes.Paused);
        GameManager.current?.StartRoutine(EndWithVideo());
    }

    /// <summary>Lets the level go on, unless it has ended or was left meanwhile, or a window lies over it.</summary>
    public static void End()
    {
        if (!Instance._isOn || IsWindowOpen)
            return;
        Instance._isOn = false;
        if (GameManager.current is { GameMode: GameModes.Paused })
            GameManagerSplit.current?.ResumePlay();
    }

    static IEnumerator<Wait> EndWithVideo()
    {
        yield return Wait.While(static () => MyAdRotator.current is { IsVideoPlaying: true } || IsWindowOpen);
        End();
    }
}
