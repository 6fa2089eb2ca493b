namespace Zintaro.Bench;

/// <summary>Opens the shops and the windows of all events and wins a level, round after round, and watches the memory.</summary>
/// <param name="isQuick">Runs several steps a frame, and prints only its verdict.</param>
sealed class RoundsWindow(bool isQuick) : LateGame
{
    const int Rounds = 10, FewMoves = 4, QuickSpeed = 6, FramesOfPause = 8;

    /// <summary>The windows that need not be told of an event.</summary>
    static readonly MapWindow[] Plain =
    [
        MapWindow.CoinShop, MapWindow.LifeShop, MapWindow.TowerLifeShop, MapWindow.Settings, MapWindow.Profile, MapWindow.CheckIn,
        MapWindow.FreeGift, MapWindow.LuckySpin, MapWindow.StarMore, MapWindow.DailyTasks, MapWindow.CrownRanking, MapWindow.HardLevels,
        MapWindow.TurtleRace,
    ];

    readonly List<(long After, (long Megabytes, string? Where) Peak)> _rounds = [];
    readonly SortedDictionary<string, int> _drawCalls = [];
    readonly DrawList _drawn = new();
    (long Megabytes, string? Where) _peak;
    long _lastFrame;

    /// <summary>No collection is forced: the player's program has none either.</summary>
    static long Megabytes => Environment.WorkingSet >> 20;

    protected override void OnStep()
    {
        base.OnStep();

        // A hurried change of scene would hold the pages of both scenes and of the loading screen at once.
        Clock.Speed = isQuick && !Transition.IsUnderWay ? QuickSpeed : 1;
        if (_lastFrame != World.Device.Window.FramesDrawn && Megabytes is var now && now > _peak.Megabytes)
            _peak = (now, PopupManager.Instance.Top?.Object.Name ?? World.Scenes.Current);
        _lastFrame = World.Device.Window.FramesDrawn;
    }

    protected override IEnumerator<Wait> Measure()
    {
        int[] levels = [Budget.OrdinaryLevel, .. Budget.CrowdedLevels];
        while (_rounds.Count < Rounds)
        {
            var map = MapScene.instance!;
            foreach (var window in Plain)
                yield return Wait.Run(Visit(() => map.Open(window)));
            foreach (var icon in map.allActivityCtrlDict.Values.Where(icon => icon.Object.Active).ToList())
                yield return Wait.Run(Visit(icon.ActivityButtonClick));
            yield return Wait.Run(Win(levels[_rounds.Count % levels.Length]));
            yield return Wait.Run(ClearMap());
            yield return Wait.Run(Pause());

            _rounds.Add((Megabytes, _peak));
            if (!isQuick)
                Console.WriteLine($"After round {_rounds.Count}: {Megabytes} MB, {World.Scenes.ObjectCount} objects; the most: {_peak}.");
            _peak = default;
        }

        Report();
    }

    IEnumerator<Wait> Visit(Action open)
    {
        open();
        yield return Wait.Seconds(LookingTime);
        var name = PopupManager.Instance.Top?.Object.Name ?? "the map";
        World.Drawing.Draw(_drawn);
        _drawCalls[name] = Math.Max(_drawCalls.GetValueOrDefault(name), _drawn.Batches.Length);
        yield return Wait.Run(CloseAll());
        yield return Wait.Run(Pause());
    }

    /// <summary>As short as the quickest hand could make it. It counts frames, not steps: the GPU's copy of a page goes some frames after the page.</summary>
    IEnumerator<Wait> Pause()
    {
        var until = World.Device.Window.FramesDrawn + FramesOfPause;
        yield return Wait.Until(() => World.Device.Window.FramesDrawn >= until);
    }

    IEnumerator<Wait> Win(int level)
    {
        yield return Wait.Run(Enter(level));
        foreach (var target in GameManager.current!.level.targetInfoDict.Values)
            target.currentNum = 0;
        HeaderMoves.current!.SetMoves(FewMoves);
        Move();

        yield return Wait.Until(() => World.Scenes.FindAny<LevelEndWindow>() is not null);
        yield return Wait.Seconds(3 * LookingTime);
        World.Scenes.FindAny<LevelEndWindow>()!.LevelEndWindowClickMap();
    }

    void Report()
    {
        if (!isQuick)
            Console.WriteLine($"Draw calls: {string.Join(", ", _drawCalls.Select(window => $"{window.Key} {window.Value}"))}.");
        var (peak, second, last) = (_rounds.Max(round => round.Peak), _rounds[1].After, _rounds[^1].After);
        Budget.Judge("memory", "late player's rounds", peak.Megabytes < Budget.Megabytes,
            $"{peak.Megabytes} MB at most ({peak.Where}), in {Rounds} rounds of {_drawCalls.Count} windows and a level");
        Budget.Judge("memory", "late player's rounds", last <= second + Budget.NoiseMegabytes,
            $"{second} MB after the second round, {last} after the last");
    }
}
