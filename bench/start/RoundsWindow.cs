using System.Reflection;
using Provane.Adrotator;
using VoZurovaRevevo.Core;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using Zintaro.Tests;
using Zintaro.Window;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Bench;

/// <summary>Opens the shops and the windows of all events and wins a level, round after round, and watches the memory of the process.</summary>
sealed class RoundsWindow : Component
{
    const int Width = 720, Height = 1280;
    const int Rounds = 10, Newest = 65, Replayed = 58, FewMoves = 4;
    const int BudgetMegabytes = 300, NoiseMegabytes = 16;
    const float LookingTime = 0.5f, Patience = 120;

    /// <summary>The windows that need not be told of an event.</summary>
    static readonly MapWindow[] Plain =
    [
        MapWindow.CoinShop, MapWindow.LifeShop, MapWindow.TowerLifeShop, MapWindow.Settings, MapWindow.Profile, MapWindow.CheckIn,
        MapWindow.FreeGift, MapWindow.LuckySpin, MapWindow.StarMore, MapWindow.DailyTasks, MapWindow.CrownRanking, MapWindow.HardLevels,
        MapWindow.TurtleRace,
    ];

    readonly List<long> _rounds = [];
    readonly SortedDictionary<string, int> _drawCalls = [];
    readonly DrawList _drawn = new();
    long _peak;
    double _lastProgress;

    static bool IsClear => PopupManager.Instance.NothingIsShowing() && !Rewards.IsShowing && AdPlaceholder.current is null;

    /// <summary>Whether memory stayed within its budget and did not grow after the second round. Draw calls are only told.</summary>
    public static bool Run()
    {
        var content = typeof(RoundsWindow).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .First(a => a.Key == "PackedContent").Value!;
        using var profile = new Profile(silentServer: false);
        using var world = new World(new WorldOptions { ContentFolder = content, DataFolder = profile.Folder, FollowsCalendar = true });
        using var window = new WorldWindow(world, new WindowOptions { Size = (Width, Height), RunsInBackground = true });
        // A Friday in the winter festival: only the treasure is closed.
        LiveEvents.SetClock(new DateTime(2026, 12, 25, 12, 0, 0));
        world.Preferences.Set(Configure.is_first_login, 1);
        world.Preferences.Set(Configure.first_loading, 1);
        world.Preferences.Set(Configure.opened_level, Newest);
        world.Preferences.Set(Configure.level_gifts_taken, LevelGifts.MarksUpTo(Newest));
        GameScenes.Begin(world);
        var watch = new SceneObject("rounds") { Survives = true }.Add<RoundsWindow>();
        window.Run();
        return watch.Report();
    }

    protected override void OnStart() => StartRoutine(GoRound());

    protected override void OnStep()
    {
        _peak = Math.Max(_peak, Environment.WorkingSet >> 20);
        if (Clock.Real.TotalSeconds - _lastProgress < Patience)
            return;
        Console.WriteLine($"Stuck in '{World.Scenes.Current}', below {PopupManager.Instance.Top?.Object}.");
        World.End();
    }

    IEnumerator<Wait> GoRound()
    {
        yield return Wait.Run(ClearMap());
        LiveEvents.Open(switchType.superTreasure);
        MapScene.instance!.updateActivityIconList();
        yield return Wait.Run(ClearMap());
        while (_rounds.Count < Rounds)
        {
            var map = MapScene.instance!;
            foreach (var window in Plain)
                yield return Wait.Run(Visit(() => map.Open(window)));
            foreach (var icon in map.allActivityCtrlDict.Values.Where(icon => icon.Object.Active).ToList())
                yield return Wait.Run(Visit(icon.ActivityButtonClick));
            yield return Wait.Run(WinLevel());
            yield return Wait.Run(ClearMap());

            // No collection is forced: the player's program has none either.
            _rounds.Add(Environment.WorkingSet >> 20);
            Console.WriteLine($"After round {_rounds.Count,2}: {_rounds[^1]} MB, {World.Scenes.ObjectCount} objects. On the way up to {_peak} MB.");
            _peak = 0;
        }

        World.End();
    }

    IEnumerator<Wait> Visit(Action open)
    {
        open();
        yield return Wait.Seconds(LookingTime);
        var name = PopupManager.Instance.Top?.Object.Name ?? "the map";
        World.Drawing.Draw(_drawn);
        _drawCalls[name] = Math.Max(_drawCalls.GetValueOrDefault(name), _drawn.Batches.Length);
        yield return Wait.Run(CloseAll());
    }

    IEnumerator<Wait> WinLevel()
    {
        QvGameData.CurrentLevel = Configure.instance.level = Replayed;
        Transition.LoadLevel(GameScenes.Play);
        yield return Wait.Until(static () =>
            !Transition.IsUnderWay && GameManager.current is { GameMode: GameModes.Play } && QvMapData.Instance.isTurnOver);
        var loop = GameManager.current!;
        foreach (var target in loop.level.targetInfoDict.Values)
            target.currentNum = 0;
        HeaderMoves.current!.SetMoves(FewMoves);
        var move = loop.level.GetHint();
        loop.SwipeJewels(move.jewels![0]!, move.jewels[1]!, glove: false);

        yield return Wait.Until(() => World.Scenes.FindAny<LevelEndWindow>() is not null);
        yield return Wait.Seconds(3 * LookingTime);
        World.Scenes.FindAny<LevelEndWindow>()!.LevelEndWindowClickMap();
    }

    IEnumerator<Wait> ClearMap()
    {
        yield return Wait.Until(static () => MapScene.instance is not null && !Transition.IsUnderWay);
        do
        {
            yield return Wait.Run(CloseAll());
            yield return Wait.Seconds(LookingTime);
        }
        while (!IsClear || MapScene.instance!.WaitingFor() != "");
    }

    IEnumerator<Wait> CloseAll()
    {
        const float betweenPresses = 0.3f;
        while (!IsClear)
        {
            if (World.Scenes.FindAny<ChestWindow>() is { } chest)
            {
                chest.BackgroundOnClick();
            }
            else
            {
                World.Input.Press(Key.Back);
                World.Input.Release(Key.Back);
            }

            yield return Wait.Seconds(betweenPresses);
        }

        _lastProgress = Clock.Real.TotalSeconds;
    }

    bool Report()
    {
        Console.WriteLine($"Draw calls: {string.Join(", ", _drawCalls.Select(window => $"{window.Key} {window.Value}"))}.");
        var holds = _rounds.Count == Rounds && _rounds.Max() <= BudgetMegabytes && _rounds[^1] <= _rounds[1] + NoiseMegabytes;
        Console.WriteLine(holds ? $"No round leaves over {BudgetMegabytes} MB, and memory does not grow." : "The budget is missed.");
        return holds;
    }
}
