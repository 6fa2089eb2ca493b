using System.Collections.Concurrent;
using System.Diagnostics;
using ZintaroTools;

namespace Zintaro.Games;

/// <summary>The games that are compared: levels from the whole road. The number of each is its seed, too.</summary>
sealed class GameSet(string content)
{
    const int LastLevel = 1520, LongestGame = 900, MostMoves = 80;

    /// <summary>The automatic player has each fifth level. Each tenth is also played by mouse, with boosters, pauses, bought moves and quick ends.</summary>
    const int EachByPlayer = 5, EachByMouse = 10;

    /// <summary>Writes a file for each game, with a line for each step that changed something.</summary>
    public void Play(string folder)
    {
        var watch = Stopwatch.StartNew();
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
        List<(string Name, Func<List<string>> Play)> games =
        [
            .. Each(EachByMouse).Select(level => ($"{level:0000} by mouse", (Func<List<string>>)(() => PlayByMouse(level)))),
            .. Each(EachByPlayer).Select(level => ($"{level:0000}", (Func<List<string>>)(() => PlayWell(level)))),
        ];
        Parallel.ForEach(Partitioner.Create(games, EnumerablePartitionerOptions.NoBuffering), game =>
            File.WriteAllLines(Path.Combine(folder, $"{game.Name}.txt"), game.Play()));
        Console.WriteLine($"Played {games.Count} games in {watch.Elapsed.TotalSeconds:0} s");
    }

    static IEnumerable<int> Each(int step) => Enumerable.Range(0, LastLevel / step).Select(index => 1 + index * step);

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
