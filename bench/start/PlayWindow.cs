using System.Diagnostics;
using System.Reflection;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using Zintaro.Window;

namespace Zintaro.Bench;

/// <summary>A window in which the game plays itself, as fast as the machine draws it.</summary>
sealed class PlayWindow : Component
{
    const int Width = 720, Height = 1280;

    /// <summary>The first seconds compile what the others run.</summary>
    const double Begins = 10, Ends = 30;

    /// <summary>A frame that took longer than this came too late for a monitor of 60 Hz.</summary>
    const double Late = 1.5 / 60;

    readonly Stopwatch _time = Stopwatch.StartNew();
    double _before;
    int _frames, _late;

    public static void Run()
    {
        var content = typeof(PlayWindow).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "PackedContent").Value!;
        using var world = new World(new WorldOptions { ContentFolder = content });
        using var window = new WorldWindow(world, new WindowOptions { Size = (Width, Height), RunsInBackground = true, DrawsEachStep = true });
        Configure.instance.AutoRunLevel = true;
        GameScenes.Begin(world);
        new SceneObject("measure") { Survives = true }.Add<PlayWindow>();
        window.Run();
    }

    /// <summary>Each frame is one step here.</summary>
    protected override void OnStep()
    {
        var now = _time.Elapsed.TotalSeconds;
        if (now > Begins)
        {
            _frames++;
            _late += now - _before > Late ? 1 : 0;
        }

        _before = now;
        if (now < Ends)
            return;
        Console.WriteLine($"In play at {Width} x {Height}: {_frames / (now - Begins):0.0} frames a second, {_late} of {_frames} came late.");
        World.End();
    }
}
