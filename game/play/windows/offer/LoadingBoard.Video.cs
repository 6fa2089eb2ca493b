/// <content>The video button, which comes and goes with the videos.</content>
public sealed partial class LoadingBoard
{
    const float RefreshEvery = 1;

    /// <summary>Seconds since the video button was last brought up to date.</summary>
    public float RefreshTime { get; private set; } = RefreshEvery;

    /// <summary>Stays set once the video button was used: it works once.</summary>
    public Routine? playVideoAdRoutine { get; private set; }

    public override void PlayVideoAdClick()
    {
        if (!IsDecided)
            playVideoAdRoutine ??= StartRoutine(PlayVideoAd());
    }

    protected override void ReportVideo()
    {
        if (Player.isLoopLevel)
            UserDataHandle.SendWatchAdToGetStepTopLevelData();
        else
            UserDataHandle.SendWatchAdToGetStepData();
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
}
