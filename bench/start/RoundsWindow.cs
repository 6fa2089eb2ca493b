using VoZurovaRevevo.Core;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;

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

    readonly List<(long After, long Peak)> _rounds = [];
    readonly SortedDictionary<string, int> _drawCalls = [];
    readonly DrawList _drawn = new();
    long _peak, _lastFrame;

    /// <summary>No collection is forced: the player's program has none either.</summary>
    static long Megabytes => Environment.WorkingSet >> 20;

    protected override void OnStep()
    {
        base.OnStep();
        Clock.Speed = isQuick ? QuickSpeed : 1;
        if (_lastFrame != World.Device.Window.FramesDrawn)
            (_peak, _lastFrame) = (Math.Max(_peak, Megabytes), World.Device.Window.FramesDrawn);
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
                Console.WriteLine($"After round {_rounds.Count}: {Megabytes} MB, {World.Scenes.ObjectCount} objects; at most {_peak} MB.");
            _peak = 0;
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

    /// <summary>No hand is quicker. It counts frames, not steps: the GPU's copy of a page goes some frames after the page.</summary>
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
        Budget.Judge("memory", "late player's rounds", peak < Budget.Megabytes,
            $"{peak} MB at most, in {Rounds} rounds of {_drawCalls.Count} windows and a level");
        Budget.Judge("memory", "late player's rounds", last <= second + Budget.NoiseMegabytes,
            $"{second} MB after the second round, {last} after the last");
    }
}
