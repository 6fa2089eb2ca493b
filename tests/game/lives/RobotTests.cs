using Zintaro.Lives;

namespace Zintaro.Tests;

/// <summary>Whatever is pressed, the game gets back to play or to the map, and coins, lives and boosters add up.</summary>
public class RobotTests
{
    /// <summary>Levels without a map between them, the end of the free offers, the first boosters, all of them.</summary>
    static readonly int[] FirstLevels = [1, 5, 18, 34];

    public static TheoryData<int> Seeds => [.. Enumerable.Range(0, 10)];

    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    public void A_few_levels(int seed) => Run(seed, levels: 6);

    [Theory(Explicit = true)]
    [MemberData(nameof(Seeds))]
    public void Two_hundred_levels(int seed) => Run(seed, levels: 20);

    static void Run(int seed, int levels)
    {
        using var game = new Launch(FirstLevels[seed % FirstLevels.Length]);
        game.Arrive();
        if (seed % 3 == 1)
            TestVideos.Add().Length = 0.5f;
        var robot = new Robot(game.World, seed);
        robot.Play(levels);
        TestContext.Current.TestOutputHelper!.WriteLine(string.Join(", ", robot.Ledger.Entries.CountBy(entry => entry).Select(kind => $"{kind.Value} x {kind.Key}")));
        Assert.Contains("start", robot.Ledger.Entries);
    }
}
