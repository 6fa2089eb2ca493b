using System.Globalization;

namespace Zintaro.Bench;

/// <summary>How long a player waits from a swap until the board is still, on the levels that ship.</summary>
/// <remarks>The seconds are those of the game's clock, so they are the same on every machine. What ships takes about 1.5 s on average.</remarks>
static class MoveTimes
{
    const int Levels = 40, GamesEach = 10;

    /// <summary>Prints a line for the tunables that ship, and one for each tuning, which is written as "key=value,key=value".</summary>
    public static void Print(string[] tunings)
    {
        Console.WriteLine("moves  mean  10 %  50 %  90 %  stumbles  overlaps   won  tuning; levels never won");
        foreach (var tuning in tunings.Prepend(""))
        {
            var games = (from level in Enumerable.Range(1, Levels).AsParallel()
                         from seed in Enumerable.Range(1, GamesEach)
                         select Play(level, seed, tuning)).ToList();
            var times = games.SelectMany(game => game.Times).Order().ToList();
            var neverWon = games.GroupBy(game => game.Level).Where(level => !level.Any(game => game.IsWon)).Select(level => level.Key).Order();
            Console.WriteLine(
                $"{times.Count,5} {times.Average(),5:0.00} {Below(10),5:0.00} {Below(50),5:0.00} {Below(90),5:0.00}"
                + $" {Share(falls => falls.Stumbles),9:0.0%} {Share(falls => falls.Overlaps),9:0.0%} {games.Count(game => game.IsWon),5}"
                + $"  {(tuning == "" ? "as shipped" : tuning)}; {string.Join(' ', neverWon)}");

            double Below(int percent) => times[times.Count * percent / 100];
            double Share(Func<FallWatch, int> count) => (double)games.Sum(game => count(game.Falls)) / games.Sum(game => game.Falls.Steps);
        }
    }

    /// <summary>Follows the hints. The last move does not count: the end of the level is part of it.</summary>
    static (int Level, bool IsWon, List<double> Times, FallWatch Falls) Play(int level, int seed, string tuning)
    {
        using var game = new Game(seed, () =>
        {
            QvGameData.CurrentLevel = level;
            Tune(tuning);
        });
        var times = new List<double>();
        var falls = new FallWatch();
        while (!game.IsOver)
        {
            var began = game.World.Clock.Now;
            game.Move(falls.Look);
            if (!game.IsOver)
                times.Add(game.World.Clock.Now - began);
        }

        return (level, game.IsWon, times, falls);
    }

    static void Tune(string tuning)
    {
        var config = Engine.Instance.engineConfig;
        var pairs = tuning.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('='));
        config.AddDict(pairs.ToDictionary(pair => pair[0], pair => float.Parse(pair[1], CultureInfo.InvariantCulture)));
        config.SetJewelMoveConfig(true);
    }
}
