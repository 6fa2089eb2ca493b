/// <summary>After several losses of a level, offers an item for a video. <see cref="GameEventProcess"/> grants it.</summary>
/// <remarks>The end window has gone by then, so every way out leads into the level or to the window before it.</remarks>
public sealed partial class AdPropControl : Component
{
    public const string ObjectName = "AdProp(Clone)", VideoTag = "Item";

    Popup _popup = null!;

    static TripleEngineData Player => TripleEngineData.instance;

    /// <summary>Picks the item at random, a storm or a coin, and shows the video that pays for it.</summary>
    public void PlayVideoAd()
    {
        if (_popup.IsClosing || MyAdRotator.current is { IsVideoPlaying: true })
            return;
        var item = TripleEngineData.RandomNum((int)propsType.reset, (int)propsType.gold + 1);
        Player.Video.ForItem($"{VideoTag}{item + 1}", item, 1);
        if (MapScene.instance is { } map)
            map.PlayVideoAd();
        else
            StartRoutine(RewardVideo.Show(Player.VideoRequestType));
    }

    /// <summary>Shows the item that the video gave: in the reward window, or here while that shows something else.</summary>
    public void ShowAwrad()
    {
        if (_popup.IsClosing)
            return;
        var award = new GameItemConf(Player.AwardItemId, Player.AwardItemNum, 0);
        GiftBg.Active = GiftItemText.Active = LookVideoBtn.Active = _noVideo.Active = CloseBtn.Active = false;
        GiftItem.Object.Active = GetVideoBtn.Active = true;
        GiftItem.SetInfoX(Player.AwardItemId, Player.AwardItemNum, showBg: true, showEffect: false);
        MyAdRotator.current?.RequestVideo();
        if (Rewards.IsShowing)
            return;
        Rewards.Show([award], new RewardShow { Canvas = Canvases.Main, SceneName = GameScenes.Play });
        _popup.Close();
    }

    /// <summary>Opens the window before the level. Closing this one is the caller's part.</summary>
    public void CloseWin()
    {
        ObjectivesNewControl.Open(Canvases.Main, Player.isLoopLevel ? levelCategory.loop : levelCategory.normal);
        if (GetVideoBtn.Active)
            StartItems.GiveBesideAward();
    }

    protected override void OnStart()
    {
        if (!TripleGameData.IsAdReady())
            MyAdRotator.current?.RequestVideo();
        OnStep();
    }

    protected override void OnStep()
    {
        if (GetVideoBtn.Active || MyAdRotator.current is { IsVideoPlaying: true })
            return;
        LookVideoBtn.Active = TripleGameData.IsAdReady();
        _noVideo.Active = !LookVideoBtn.Active;
    }

    void Leave()
    {
        if (_popup.IsClosing)
            return;
        StopRoutines();
        _popup.Close();
        CloseWin();
    }
}
