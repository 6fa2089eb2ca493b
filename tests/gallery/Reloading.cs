using System.Globalization;
using VoZurovaRevevo.Core;
using Zintaro.Platform;

namespace Zintaro.Gallery;

/// <summary>Reads clips and tunables again when their files are saved, and opens the scene anew.</summary>
sealed class Reloading : IDisposable
{
    const string Tunables = "EngineConfig.csv";

    readonly World _world;
    readonly List<FileSystemWatcher> _watchers = [];

    public Reloading(World world, string sources)
    {
        _world = world;
        foreach (var folder in new[] { "tests/gallery/clips", "content/files/clips", "content/tables/EngineData" })
            if (Directory.Exists(Path.Combine(sources, folder)))
                Watch(Path.Combine(sources, folder));
    }

    public void Dispose() => _watchers.ForEach(watcher => watcher.Dispose());

    void Watch(string folder)
    {
        foreach (var file in Directory.GetFiles(folder))
            Read(file);
        var watcher = new FileSystemWatcher(folder) { EnableRaisingEvents = true };
        watcher.Changed += (_, change) => Again(change.FullPath);
        // Many editors write a new file and rename it.
        watcher.Renamed += (_, change) => Again(change.FullPath);
        _watchers.Add(watcher);
    }

    void Again(string file) => _world.Threads.Post(() =>
    {
        Read(file);
        _world.Scenes.Open(_world.Scenes.Current);
    });

    void Read(string file)
    {
        if (file.EndsWith(".txt"))
            _world.Clips.Read(File.ReadAllText(file), file);
        else if (Path.GetFileName(file) == Tunables)
            Engine.Instance.engineConfig.AddDict(File.ReadLines(file).Where(line => line.Length > 0 && line[0] != '#').Skip(1)
                .Select(line => line.Split(',')).ToDictionary(cells => cells[0], cells => float.Parse(cells[1], CultureInfo.InvariantCulture)));
    }
}
