/// <summary>Opens the shows that were asked for, one at a time. Those that still wait outlive a change of scene.</summary>
sealed class RewardQueue : MonoSingleton<RewardQueue>
{
    readonly Queue<(List<GameItemConf> Awards, RewardShow Show)> _waiting = [];

    /// <summary>Whether a window has gone in this step, and the next one takes its place.</summary>
    bool _replaces;

    public bool IsEmpty => _waiting.Count == 0;

    public void Add(List<GameItemConf> awards, RewardShow show)
    {
        _waiting.Enqueue((awards, show));
        OpenNext();
    }

    /// <summary>A show is over. Its window fades, or that of the next one takes its place at once: the scene does not flash between them.</summary>
    public void Close(Popup window)
    {
        if (window.IsClosing)
            return;
        _replaces = !IsEmpty;
        if (_replaces)
            window.CloseTime = 0;
        window.Close();
    }

    // Late, so that nothing is seen between two shows.
    protected override void OnLateStep()
    {
        OpenNext();
        _replaces = false;
    }

    void OpenNext()
    {
        while (!IsEmpty && !QvGameData.isShowWaiting && (_replaces || !Rewards.IsOnScreen) && !Transition.IsUnderWay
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
        if (_replaces)
            window.Get<StatePlayer>()!.Play("Open", from: 1);
        _replaces = false;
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
