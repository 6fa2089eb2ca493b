using Zintaro.Lives;
using Zintaro.Tests;
using Zintaro.Window;

namespace Zintaro.Bench;

/// <summary>A robot plays the late player's game, faster than a hand can, and the memory is watched.</summary>
sealed class SittingWindow
{
    /// <summary>Seconds of play that make a line, and steps that a frame shows.</summary>
    const int Span = 300, QuickSpeed = 20;

    readonly World _world;
    readonly WorldWindow _window;
    readonly List<(long Usual, long Most)> _spans = [];
    (long Sum, long Most, string? Where, int Frames) _span;

    SittingWindow(World world, WorldWindow window) => (_world, _window) = (world, window);

    public static void Run(int minutes)
    {
        using var profile = new Profile(silentServer: false);
        using var world = LatePlayer.Load(profile);
        var options = new WindowOptions { Size = (Budget.Width, Budget.Height), RunsInBackground = true, DrawsEachStep = true };
        using var window = new WorldWindow(world, options);
        GameScenes.Begin(world);
        new SittingWindow(world, window).Play(minutes);
    }

    void Play(int minutes)
    {
        while (MapScene.instance is null || Transition.IsUnderWay)
            Step();
        MapScene.instance.OpenEvents(SampleEvents.All);

        var robot = new Robot(_world, seed: 1, Step) { LastLevel = QvMapData.Instance.maxLevel };
        while (_spans.Count * Span < minutes * 60)
        {
            robot.PlayOn();
            if (_world.Clock.UnscaledNow >= (_spans.Count + 1) * Span)
                EndSpan();
        }

        var (first, last, most) = (_spans[0].Usual, _spans[^1].Usual, _spans.Max(span => span.Most));
        Budget.Judge("memory", "a long sitting", most < Budget.Megabytes, $"{most} MB at most, in {minutes} minutes and {robot.Ledger.Levels} levels");
        Budget.Judge("memory", "a long sitting", last <= first + Budget.NoiseMegabytes,
            $"usually {first} MB in the first five minutes, {last} in the last");
    }

    /// <summary>A change of scene is shown step by step: a hurried one would hold the pages of both scenes at once.</summary>
    void Step()
    {
        var step = _world.Clock.Steps;
        if (step % QuickSpeed != 0 && !Transition.IsUnderWay)
        {
            _world.Step();
            return;
        }

        // The first frame of a window takes no step.
        while (_world.Clock.Steps == step)
        {
            if (_world.IsOver)
                throw new LifeFault("The game has ended itself.");
            _window.ShowNextFrame();
        }

        Watch(Environment.WorkingSet >> 20);
    }

    void Watch(long megabytes)
    {
        _span.Frames++;
        _span.Sum += megabytes;
        if (megabytes <= _span.Most)
            return;
        _span.Most = megabytes;
        _span.Where = Sight.Window is { } top ? Sight.NameOf(top) : _world.Scenes.Current;
    }

    void EndSpan()
    {
        _spans.Add((_span.Sum / _span.Frames, _span.Most));
        Console.WriteLine($"After {_spans.Count * Span / 60} minutes: usually {_spans[^1].Usual} MB, {_span.Most} at most ({_span.Where}); "
            + $"now {_world.Get<Pictures>().Held >> 20} MB of pictures, {GC.GetTotalMemory(forceFullCollection: false) >> 20} of objects.");
        _span = default;
    }
}
