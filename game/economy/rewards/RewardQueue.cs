/// <summary>Opens the shows that were asked for, one at a time. Those that still wait outlive a change of scene.</summary>
sealed class RewardQueue : MonoSingleton<RewardQueue>
{
    readonly Queue<(List<GameItemConf> Awards, RewardShow Show)> _waiting = [];

    public bool IsEmpty => _waiting.Count == 0;

    public void Add(List<GameItemConf> awards, RewardShow show)
    {
        _waiting.Enqueue((awards, show));
        OpenNext();
    }

    // Late, so that nothing is seen between two shows.
    protected override void OnLateStep() => OpenNext();

    void OpenNext()
    {
        while (!IsEmpty && !QvGameData.isShowWaiting && !Rewards.IsOnScreen && !Transition.IsUnderWay
            && !TripleEngineData.instance.WaitLoading())
        {
            var (awards, show) = _waiting.Dequeue();
            if (awards.Count == 0 || !Open(awards, show))
                Rewards.EndShow(show.Closed);
        }
    }

    bool Open(List<GameItemConf> awards, RewardShow show)
    {
        if (World.Scenes.Find(show.Canvas) is null
            || PopupCreate.Instance.OpenPopup(World.Templates.Find(show.Template), false, show.Canvas, NotAddBg: true) is not { } window)
            return false;
        show.Prepare?.Invoke(window);
        window.Get<GiftControl>()?.SetCommonInfo(new GiftAwards(awards)
        {
            JustShow = true,
            Heading = show.Heading,
            SceneName = show.SceneName,
            Claimed = show.Claimed,
            Closed = show.Closed,
        });
        window.Get<ChestWindow>()?.SetCommonInfo(new ChestAwards(awards)
        {
            JustShow = true,
            HideBanner = show.HidesBanner,
            Opened = show.Opened,
            Got = show.Claimed,
            Closed = show.Closed,
        });
        return true;
    }
}
