namespace Zintaro.Tests;

/// <summary>Whole games of the <see cref="EventfulPlayer"/>, who logs an error for all that must not be.</summary>
public class EventfulGamesTests
{
    const int Games = 12, MostGames = 60, Levels = 100;

    static readonly ParallelOptions Side = new() { MaxDegreeOfParallelism = 4 };

    static readonly Vector2[] Screens = [new(1080, 1440), new(1080, 2640)];

    [Fact]
    public void Each_is_the_same_step_for_step_without_a_window_and_on_a_wide_and_a_tall_screen() => Parallel.For(0, Games, Side, static seed =>
    {
        var unseen = Finish(seed).Ends;
        Assert.All(Screens, screen => Assert.Equal(unseen, Finish(seed, screen).Ends));
    });

    [Fact]
    public void All_that_is_thrown_in_takes_effect_and_a_second_process_plays_the_same()
    {
        string[] all = ["linePre", "doubleMissilePre", "windMillPre", "hitOne", "hitCross", "glove", "reset", "pause", "empty cell", "quick end", "suc", "lose"];
        // Few games are lost, so more are played until one is.
        List<EventfulPlayer> players = [];
        while (players.Count < Games || (players.Count < MostGames && !players.Exists(player => player.Done.Contains("lose"))))
            players.Add(Finish(Games + players.Count));
        Assert.Empty(all.Except(players.SelectMany(player => player.Done)));
        SecondProcess.Agrees(string.Join('\n', players.SelectMany(player => player.Ends)));
    }

    [Fact(Explicit = true)]
    public void Those_on_300_levels_end_too() => Parallel.For(0, 300, Side, static seed => Finish(seed, level: 1 + 5 * seed));

    static EventfulPlayer Finish(int seed, Vector2? screen = null, int? level = null)
    {
        const int longestGame = 900;
        using var test = new TestWorld(seed);
        var (world, frame, number) = (test.World, new DrawList(), level ?? 1 + 7 * seed % Levels);
        world.Widgets.LaysOut = screen is not null;
        if (screen is { } size)
        {
            world.Drawing.Screen = size;
            world.Sparkle.Reseed((int)size.Y);
        }

        StartUp.Run();
        var player = EventfulPlayer.Begin(seed, number);
        for (var second = 0; second < longestGame && player.Ends.Count == 0; second++)
        {
            world.Run(1);
            if (screen is not null)
                world.Drawing.Draw(frame);
        }

        Assert.True(player.Ends.Count > 0, $"Level {number} with seed {seed} hangs: {GameManager.current!.WhyNotStill()}\n{GameManager.current.level}");
        return player;
    }
}
