/// <content>Offers a booster that has run out for a video: in a level, and one of each kind a day.</content>
public sealed partial class PropsIcon
{
    /// <summary>The reward tag of such a video is this, "_" and the booster's type.</summary>
    internal const string VideoTag = "AdForItem";

    /// <summary>Whether today's video for this booster has been watched. Those that no video gives count as watched.</summary>
    public bool GetItemByAdToday() => _props.propsType switch
    {
        propsType.hitOne => TripleEngineData.instance.AdForItemHitOneCount > 0,
        propsType.hitCross => TripleEngineData.instance.AdForItemHitCrossCount > 0,
        propsType.glove => TripleEngineData.instance.AdForItemGloveCount > 0,
        propsType.reset => TripleEngineData.instance.AdForItemResetCount > 0,
        _ => true,
    };

    /// <summary>Whether a video is on offer now. If all that is missing is the video, one is asked for.</summary>
    public bool CanGetItemByAd()
    {
        var player = TripleEngineData.instance;
        return Engine.Instance.engineConfig.GetInt(Tunables.LevelPlayVideoAdForItem) <= player.openedLevel
            && GameManager.current is not null && player.videoAdForItem == 1 && !GetItemByAdToday()
            && ReadyRotator() is not null;
    }

    /// <summary>Shows the video; false when there is none, or the player is not at play.</summary>
    public bool PlayVideoAd()
    {
        if (GameManager.current is not { GameMode: GameModes.Play } || ReadyRotator() is null)
            return false;
        RewardVideo.ShowNow($"{VideoTag}_{(int)_props.propsType}");
        return true;
    }

    static MyAdRotator? ReadyRotator()
    {
        if (MyAdRotator.current is not { } rotator)
            return null;
        if (rotator.IsVideoLoaded())
            return rotator;
        rotator.RequestVideo();
        return null;
    }

    void AskForMore()
    {
        if (CanGetItemByAd() && PlayVideoAd())
            VideoPause.Begin();
        else
            Ask(EventNames.PROPS_ICON_ONCLICK_TOBUY);
        Refresh_States();
    }
}
