namespace Zintaro.Tests;

/// <summary>Whole games on the levels that ship: each ends, and always in the same way.</summary>
public class WholeLevelTests
{
    const int Levels = 40, GamesEach = 13;

    [Fact]
    public void Every_game_ends()
    {
        var games = from level in Enumerable.Range(1, Levels) from seed in Enumerable.Range(1, GamesEach) select (level, seed);
        Parallel.ForEach(games, new ParallelOptions { MaxDegreeOfParallelism = 4 }, game => SeededGames.Finish(game.level, game.seed, sensible: game.seed % 2 == 0));
    }

    /// <summary>A picture, sound, clip or effect that a game asks for and that does not ship fails here.</summary>
    [Fact]
    public void Every_level_finds_what_it_shows_and_sounds() =>
        Parallel.For(1, Levels + 1, new ParallelOptions { MaxDegreeOfParallelism = 4 }, level => SeededGames.Finish(level, seed: level, sensible: true, seen: true));

    [Fact]
    public void A_second_process_plays_the_same_games() =>
        SecondProcess.Agrees(string.Join('\n', Enumerable.Range(1, Levels).Select(level => SeededGames.Finish(level, seed: 99, sensible: false))));
}
