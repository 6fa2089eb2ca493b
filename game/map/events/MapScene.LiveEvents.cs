/// <content>The map's side of the live events.</content>
public sealed partial class MapScene
{
    /// <summary>The hand that points at the next level.</summary>
    public SceneObject? GuideHand { get; private set; }

    public SceneObject? snailRacingDlg { get; private set; }

    public void ShowGuideHandFun() => GuideHand?.Active = false;

    public void ShowGuideHandStop() => Player.OpenedLevelWin = true;

    public void LuckySpinButtonClick() => ShowGuideHandStop();

    void FurnishIcons(SceneObject canvas) => FurnishGifts(canvas);

    void UpdateShopRedbot()
    {
        Every(first: 0, period: 1, () => shopRedDot.SetRedBot(ShopWinControl.OffersVideo ? 1 : 0));
        StartRoutine(WatchTheDay());
    }

    partial void HearLiveEvents(string cmd, object? p);
    partial void InitActivityGoList();
    partial void HideAllActivityIcon();
    partial void UpdateLuckySpinBtn();
    partial void updateActivityIconList();
    partial void RefreshBanner();
    partial void IsShowAdMob(bool justPosition);
    partial void FbFirstLoading();
    partial void SetPraiseBtnEnable();
    partial void StartHardLevels();
    partial void StartGuideHand();
    partial void CheckUpgrade();
    partial void AnotherDayCheck();
    partial void UpdateDailyTask();
    partial void OpenTower();
    partial void StopCollectDisplay();
    partial void OpenDiscountGiftPackDlg(bool showTip);
    partial void OpenGoldenPigDlg();
}
