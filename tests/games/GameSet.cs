using System.Collections.Concurrent;
using System.Diagnostics;
using ZintaroTools;

namespace Zintaro.Games;

/// <summary>The games that are compared: levels from the whole road, each with a seed of its own.</summary>
sealed class GameSet(bool isEventful, string content)
{
    const int LastLevel = 1516, LongestGame = 900, MostMoves = 80;

    public bool IsEventful => isEventful;

    /// <summary>Writes a file for each game, with a line for each step that changed something.</summary>
    public void Play(string folder)
    {
        var watch = Stopwatch.StartNew();
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
        var levels = Enumerable.Range(1, LastLevel).Where(level => level % (isEventful ? 10 : 5) == 1).ToList();
        Parallel.ForEach(Partitioner.Create(levels, EnumerablePartitionerOptions.NoBuffering), level =>
            File.WriteAllLines(Path.Combine(folder, $"{level:0000}.txt"), isEventful ? PlayByMouse(level) : PlayWell(level)));
        Console.WriteLine($"Played {levels.Count} games in {watch.Elapsed.TotalSeconds:0} s");
    }

    List<string> PlayWell(int level)
    {
        GameRecord record = null!;
        using var play = new LevelPlay(Options(level), level, () => record = new SceneObject(nameof(GameRecord)) { Survives = true }.Add<GameRecord>());
        for (var left = MostMoves; left > 0 && play.CanMove && play.Choose() is { } move; left--)
            play.Swap(move);
        return [.. record.Lines, .. play.Errors, play.Hang ?? "end"];
    }

    List<string> PlayByMouse(int level)
    {
        using var world = new World(Options(level));
        List<string> errors = [];
        world.Log.Written += line =>
        {
            if (line.IsError)
                errors.Add(line.Text);
        };
        StartUp.Run();
        var player = EventfulPlayer.Begin(level, level);
        world.RunUntil(() => player.Ends.Count == 1, LongestGame);
        return [.. player.Record.Lines, .. errors, player.Ends.FirstOrDefault() ?? "no end"];
    }

    WorldOptions Options(int level) => new() { Seed = level, ContentFolder = content };
}
