using static VoZurovaRevevo.GameEnum;

/// <content>Three moves for a video.</content>
public sealed partial class LoadingBoard
{
    const string VideoRequest = "AddMoves3";
    const int MovesOfVideo = 3;
    const float RefreshEvery = 1, WaitBeforeVideo = 0.1f, WaitBeforeMoves = 0.35f, CloseAfterVideo = 0.5f;

    /// <summary>The place in <see cref="GameManager.UseItemNum"/> of the videos that were watched for moves.</summary>
    const int VideosSlot = 7;

    /// <summary>Seconds since the video button was last brought up to date.</summary>
    public float RefreshTime { get; private set; } = RefreshEvery;

    /// <summary>Stays set once the video button was used: it works once.</summary>
    public Routine? playVideoAdRoutine { get; private set; }

    static bool IsVideoLoaded => MyAdRotator.current?.IsVideoLoaded() == true;

    static bool HasVideosLeft => Settings.AddMoveTimes < Engine.Instance.engineConfig.GetInt(Tunables.AddMoveTimesMax);

    static bool IsVideoOffered => IsVideoLoaded && HasVideosLeft;

    public void PlayVideoAdClick()
    {
        if (!IsDecided)
            playVideoAdRoutine ??= StartRoutine(PlayVideoAd());
    }

    /// <summary>The video was watched to its end.</summary>
    public void AdMobVideoBack()
    {
        if (IsDecided)
            return;
        var level = QvGameData.CurrentLevel;
        Settings.AddMoveTimes = Settings.AddMoveFailId != 0 && Settings.AddMoveFailId != level ? 0 : Settings.AddMoveTimes + 1;
        Settings.AddMoveFailId = level;
        GameManager.current?.UseItemNum[VideosSlot] += 1;
        (QvMapData.Instance.moveCount, QvMapData.Instance.gameMode) = (MovesOfVideo, GameModes.Play);
        closeBtn.Active = false;
        Take(CloseAfterVideo);

        if (Player.isLoopLevel)
            UserDataHandle.SendWatchAdToGetStepTopLevelData();
        else
            UserDataHandle.SendWatchAdToGetStepData();
        After(WaitBeforeMoves, () =>
        {
            _itemList = [new GameItemConf((int)propsType.threeMove, 1, 0)];
            GameManagerSplit.current?.BuyMoveShowItem(_itemList, null);
            MyAdRotator.current?.RequestVideo();
        });
    }

    protected override void OnStep()
    {
        if (RefreshTime <= RefreshEvery)
        {
            RefreshTime += Clock.Step;
            return;
        }

        RefreshTime = 0;
        // A window that is about to close keeps its shape.
        if (IsDecided)
            return;
        VideoAddMoveObj.Active = IsVideoOffered;
        if (HasVideosLeft)
            ShowVideoButton();
    }

    void ShowVideoButton() => (WatchVideoAd.Active, NoWatchVideoAd.Active) = (IsVideoLoaded, !IsVideoLoaded);

    IEnumerator<Wait> PlayVideoAd()
    {
        if (MyAdRotator.current is not { } ads)
        {
            // As given up: after a plain close nobody would end the pause.
            _popUp.Close(esc: true);
            yield break;
        }

        if (!ads.IsVideoLoaded())
        {
            ads.RequestVideo();
            yield break;
        }

        yield return Wait.Seconds(WaitBeforeVideo);
        if (IsDecided)
            yield break;
        Player.VideoRequestType = VideoRequest;
        ads.ShowVideoFast();
    }
}
