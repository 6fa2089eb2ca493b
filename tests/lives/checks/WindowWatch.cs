namespace Zintaro.Lives;

/// <summary>No window is open twice or opens beneath another, and the screen is never dimmed without one.</summary>
sealed class WindowWatch(Computer computer, Diary diary, Story story)
{
    /// <summary>Steps between two looks for what dims the screen. What is found at three in a row has outlasted its fading.</summary>
    const int LookEvery = 30, Looks = 3;

    const double OpeningTime = 0.3;

    readonly Dictionary<Popup, double> _opened = [];
    Popup? _looked;
    int _dimmedLooks;

    static IReadOnlyList<Popup> Open => PopupManager.Instance.Open;

    public double AgeOf(Popup window) => computer.Seconds - _opened.GetValueOrDefault(window, computer.Seconds);

    /// <param name="opened">Hears of each new window.</param>
    public void AfterStep(Action<Popup> opened)
    {
        for (var i = 0; i < Open.Count; i++)
            if (_opened.TryAdd(Open[i], computer.Seconds))
                Meet(Open[i], opened);
        if (computer.World.Clock.Steps % LookEvery != 0)
            return;
        foreach (var window in _opened.Keys)
            if (window.IsDestroyed)
                _opened.Remove(window);
        if (Sight.Window is { IsClosing: false } top && top != _looked && AgeOf(top) > OpeningTime)
            CheckOnTop(_looked = top);
        _dimmedLooks = IsDimmedForNothing() ? _dimmedLooks + 1 : 0;
        if (_dimmedLooks == Looks)
            throw new LifeFault("The screen is dimmed, but no window is open.");
    }

    void Meet(Popup window, Action<Popup> opened)
    {
        var name = Sight.NameOf(window);
        diary.Note($"{name} opens");
        story.Met.Windows.Add(name);
        story.Economy.Opened(window);
        // Each of the two missions has a flight of its own, which is made as a window.
        if (Open.Count(other => !other.IsClosing && Sight.NameOf(other) == name) > (name == MapScene.MissionGainWindow ? 2 : 1))
            throw new LifeFault($"The window {name} is open twice.");
        opened(window);
    }

    /// <summary>The newest window is the one that the back key closes, so it must be the one that is seen.</summary>
    static void CheckOnTop(Popup window)
    {
        if (Open.Count < 2)
            return;
        var inReach = Sight.Targets().Select(static target => target.Thing.Object.GetAbove<Popup>()).OfType<Popup>().ToList();
        if (inReach is [var other, ..] && !inReach.Contains(window))
            throw new LifeFault($"The window {Sight.NameOf(window)} has opened beneath {Sight.NameOf(other)}.");
    }

    bool IsDimmedForNothing()
    {
        if (!Sight.IsClear)
            return false;
        var scenes = computer.World.Scenes;
        if (scenes.Find("PopupBackground") is not null)
            return true;
        // The masks of lessons and boosters are searched for only where a player would stand before them.
        return Sight.MayMove && HintManager.current is null && QvMapData.Instance.activeBooster == ""
            && scenes.FindAny<DimView>() is { IsRunning: true };
    }
}
