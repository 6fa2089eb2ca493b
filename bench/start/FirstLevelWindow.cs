using System.Diagnostics;
using Zintaro.Window;

namespace Zintaro.Bench;

/// <summary>Starts the game for a new player, and takes the time until the loading screen has left the first level in sight.</summary>
sealed class FirstLevelWindow : Component
{
    const double MostSeconds = 2;

    readonly Stopwatch _time = new();
    double _uncovered = double.NaN;

    public static bool Run(bool silentServer)
    {
        using var profile = new Profile(silentServer);
        using var world = new World(new WorldOptions { ContentFolder = Budget.Content, DataFolder = profile.Folder });
        using var window = new WorldWindow(world, new WindowOptions { Size = (Budget.Width, Budget.Height), RunsInBackground = true });
        GameScenes.Begin(world);
        var watch = new SceneObject("measure") { Survives = true }.Add<FirstLevelWindow>();
        window.Shown += watch._time.Start;
        window.Run();
        Console.WriteLine($"From the first frame to the level's first picture: {watch._uncovered:0.00} s; until it is in play: {watch._time.Elapsed.TotalSeconds:0.00} s.");
        return watch._uncovered < MostSeconds;
    }

    protected override void OnStep()
    {
        if (Transition.IsUnderWay || GameManager.current is not { } loop)
            return;
        if (double.IsNaN(_uncovered))
            _uncovered = _time.Elapsed.TotalSeconds;
        if (loop.GameMode is not (GameEnum.GameModes.Play or GameEnum.GameModes.Hint))
            return;
        _time.Stop();
        World.End();
    }
}
