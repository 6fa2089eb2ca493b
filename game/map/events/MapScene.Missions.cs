using System.Numerics;
using static VoZurovaRevevo.GameEnum;

/// <content>What a level has brought the two collection missions flies into their icons.</content>
public sealed partial class MapScene
{
    public const string MissionGainWindow = "collectMissionGetDlg";

    static readonly switchType[] Missions = [switchType.collectJewelMission, switchType.makePowerUpJewelMission];

    public SceneObject collectJewelMissionTargetUI { get; private set; } = null!;
    public SceneObject makePowerUpJewelMissionTargetUI { get; private set; } = null!;

    /// <summary>Whether the last level has brought a live event something that its icon has not shown yet.</summary>
    public bool HasGainsToShow =>
        Player.ActivityCollectInfoList.Count > 0 || Missions.Any(HasGain);

    /// <param name="p">The mission's switch.</param>
    public IEnumerator<Wait> ProcessGainAndAward(object? p)
    {
        const int aboveWindow = 101, resting = 100;
        if (p is not switchType type || !Missions.Contains(type) || GetActivityCtrl(type) is not { } icon)
            yield break;

        // The tower's window asks for the tasks and the missions at once when it closes, and not through the map.
        beingProcessMission |= icon.IsCounting;
        if (IsShowingTasks)
        {
            var otherWindow = new MapWait("an open window", static _ => !PopupManager.Instance.Open.All(IsMissionGain));
            yield return WaitForAll("a mission", period: 0, MapWait.Tasks, otherWindow, MapWait.Loading);
            if (!icon.IsCounting)
                yield break;
        }

        var (target, flight, side) = type == switchType.collectJewelMission
            ? (collectJewelMissionTargetUI, FlyingAward.Jewel, Vector3.UnitX)
            : (makePowerUpJewelMissionTargetUI, FlyingAward.PowerUp, -Vector3.UnitX);

        // Two gains stand side by side, or their numbers would read as one. Out of the folder, the jewels' icon is the right one too.
        var start = Missions.All(HasGain) ? side : Vector3.Zero;
        var isDimmed = PopupManager.Instance.Open.Any(IsMissionGain);
        var window = PopupCreate.Instance.OpenPopupReturnPopUp(
            EngineAssetManager.Instance.GetTemplate(MissionGainWindow), ParentCanvasName: Canvases.High, NotAddBg: isDimmed);
        icon.SetDisplayLayer(Layers.UILayer, aboveWindow);
        yield return Wait.Run(ShowShootingEffect(start, rightLayoutGroup.HomeOf(target), flight, icon.collectCountInCache));
        window.Alive()?.Close();
        icon.SetDisplayLayer(Layers.Default, resting);
        icon.GetCollectMissionItem();
        yield return Wait.Run(icon.AddGainNum());
    }

    /// <summary>Both missions count at once, but an award that finds the first one's on the screen would not be shown.</summary>
    public IEnumerator<Wait> WaitForTurnToAward(switchType mission)
    {
        var first = new MapWait("the first", static map => map.IsCounting(switchType.collectJewelMission));
        if (mission == switchType.makePowerUpJewelMission && first.Holds(this))
            yield return WaitFor("the second mission", first, MapWait.Reward);
    }

    /// <summary>Lets the icons show the stored counts at once. What is flying flies on.</summary>
    public void StopCollectDisplay()
    {
        // An award that no window shows any more has yet to reach the counters.
        if (Missions.Any(HasGain) && !Rewards.IsShowing)
        {
            ShowLives();
            UpdateCoinAmountLabel();
        }

        foreach (var type in Missions)
            GetActivityCtrl(type)?.UpdateCollectUIToNew();
        beingProcessMission = false;
    }

    /// <param name="p">The mission's switch.</param>
    public void UpdateCollectItem(object? p)
    {
        if (p is switchType type)
            ActivityData.Instance.MissionOf(type)?.UpdateDataAndGetAward();
    }

    public void UpdateWhenCollectDlgClose()
    {
        StarBtnObj.Active = true;
        updateStarAward();
        ShowBanner();
    }

    static bool IsMissionGain(Popup window) => window.Object.Template?.Name == MissionGainWindow;

    /// <summary>Whether its icon has something to count that the last level has brought.</summary>
    bool HasGain(switchType mission) => GetActivityCtrl(mission)?.collectCountInCache > 0;

    bool IsCounting(switchType mission) => GetActivityCtrl(mission)?.IsCounting == true;

    void StartCollectDisplay()
    {
        if (_autoOpenTowerDlg)
            return;
        foreach (var type in Missions)
        {
            if (!Scheduler.IsOpen(type) || GetActivityCtrl(type) is not { } icon)
                continue;
            beingProcessMission = true;
            icon.UpdateCollectSlider();
        }
    }

    /// <summary>The light out of which the items fly.</summary>
    [Template(MissionGainWindow)]
    static void FurnishMissionGain(SceneObject made)
    {
        const float size = 420;
        made.Add<Frame>().Fill();
        made.Add<Popup>(static window => window.backgroundColor = Palette.Dim);
        var light = Layout.PictureOn(made, "mission_glow", Anchor.Center, size);
        light.KeepsClicks = false;
        light.Object.Playing("map/GainLight");
    }

    /// <summary>The light goes out while the items fly: it has nothing more to show.</summary>
    [Clips]
    static string GainClips() => """
        map/GainLight
          scale: 0 0.3, 0.2 1.08, 0.32 1, 1.3 1, 1.8 0.5
          alpha: 0 0, 0.15 1, 1.3 1, 1.8 0
        """;
}
