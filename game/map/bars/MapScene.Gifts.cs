using System.Numerics;

/// <content>The buttons of the check-in and the free gift.</content>
public sealed partial class MapScene
{
    public const string CheckInButton = "check-in";

    SceneObject _checkInDot = null!;

    public void DailyRewardsButtonClick() => Open(MapWindow.CheckIn);

    public void FreeGiftButtonClick()
    {
        if (!AwardChestControl.isOpen)
            Open(MapWindow.FreeGift);
    }

    /// <summary>Shows a video for the purpose that the caller has put into <see cref="TripleEngineData.VideoRequestType"/>.</summary>
    public void PlayVideoAd() => StartRoutine(RewardVideo.Show(Player.VideoRequestType));

    void FurnishGifts(SceneObject canvas)
    {
        var place = new Vector2(16, 120);
        var calendar = Layout.PictureOn(canvas, "event_check_in", Anchor.Left, 190, place).Object;
        Layout.Pressable(calendar, DailyRewardsButtonClick).Object.Name = CheckInButton;
        _checkInDot = Layout.PictureOn(calendar, "red_dot", Anchor.TopRight, 50).Object;
    }

    IEnumerator<Wait> WatchTheDay()
    {
        var seconds = new SecondHand();
        while (true)
        {
            if (seconds.HasMoved(Clock))
                _checkInDot.Active = !CheckIn.IsTakenToday;
            yield return Wait.Frame;
        }
    }
}
