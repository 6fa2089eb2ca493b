using System.Diagnostics;
using Zintaro.Platform;

namespace Zintaro.Gallery;

/// <summary>Packs the content anew when one of its sources changes, and opens the scene again with it.</summary>
sealed class LiveContent : IDisposable
{
    static readonly TimeSpan Calm = TimeSpan.FromSeconds(0.3);

    readonly World _world;
    readonly string _sources;
    readonly FileSystemWatcher _watcher;
    readonly Timer _timer;

    public LiveContent(World world, string sources)
    {
        _world = world;
        _sources = sources;
        _timer = new Timer(_ => world.Threads.Run(Pack, Reopen));
        _watcher = new FileSystemWatcher(sources) { IncludeSubdirectories = true, EnableRaisingEvents = true };

        // An editor writes a file in several steps; the last one counts.
        FileSystemEventHandler wait = (_, _) => _timer.Change(Calm, Timeout.InfiniteTimeSpan);
        _watcher.Changed += wait;
        _watcher.Created += wait;
        _watcher.Deleted += wait;
        _watcher.Renamed += (_, _) => _timer.Change(Calm, Timeout.InfiniteTimeSpan);
    }

    public void Dispose()
    {
        _watcher.Dispose();
        _timer.Dispose();
    }

    string Pack()
    {
        using var build = Process.Start(new ProcessStartInfo("dotnet", ["build", _sources, "-v", "q", "-nologo"]) { RedirectStandardOutput = true })!;
        var said = build.StandardOutput.ReadToEnd();
        build.WaitForExit();
        return build.ExitCode == 0 ? "" : said;
    }

    void Reopen(string fault)
    {
        if (fault != "")
        {
            _world.Log.Error(fault);
            return;
        }

        _world.Set<Pictures>(null);
        _world.Clips.Load();
        _world.Scenes.Open(_world.Scenes.Current);
        _world.Log.Info("The content is new.");
    }
}
