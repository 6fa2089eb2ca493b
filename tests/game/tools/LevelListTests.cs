namespace Zintaro.Tests;

public class LevelListTests
{
    [Theory]
    [InlineData(-1, -1, true, 2, "1 2 4 6 1 2 4 6")]
    [InlineData(-1, 4, true, 1, "1 2")]
    [InlineData(-1, 7, true, 1, "1 2 4 6")]
    [InlineData(4, -1, true, 1, "4 6")]
    [InlineData(3, -1, true, 1, "")]
    [InlineData(2, 6, true, 1, "2 4 6")]
    [InlineData(2, 5, false, 1, "2 3 4 5")]
    [InlineData(5, 3, false, 1, "")]
    [InlineData(1, 6, true, 0, "")]
    [InlineData(1, 6, true, -1, "")]
    public void A_range_is_taken_from_the_list(int start, int end, bool onlyListed, int times, string expected) =>
        Assert.Equal(expected, string.Join(' ', CommonFun.SetAutoTestIdList(start, end, [1, 2, 4, 6], onlyListed, false, times)));

    [Fact]
    public void Pools_are_counted_from_1_and_the_last_stands_for_all_after_it()
    {
        using var test = new TestWorld();
        StartUp.Run();
        var table = ConfigManager.Instance.loopLevelConfMan;
        var last = table.GetPoolCount(firstPlay: false);

        Assert.Equal([.. Pool(2), .. Pool(3)], Range(2, 3));
        Assert.Equal([.. Pool(last), .. Pool(last)], Range(last, last + 1));
        Assert.Empty(Range(0, 3));
        Assert.Empty(Range(1, -1));

        static List<int> Range(int start, int end) => CommonFun.SetAutoTestIdList(start, end, [], true, isLooplevel: true, 1);

        IEnumerable<int> Pool(int number) => table.GetInfo(false, number - 1, out var pool) ? pool.levelIds : [];
    }
}
