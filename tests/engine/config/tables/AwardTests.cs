namespace Zintaro.Tests;

public class AwardTests
{
    const int Coins = 7;
    const int RandomCoins = 53;

    [Theory]
    [InlineData("7,50,0", "7,100,0", "7,150,0")]
    [InlineData("30,2,0", "30,0,60", "30,2,0 30,0,60")]
    [InlineData("30,2,0", "30,1,60", "30,3,0 30,0,60")]
    [InlineData("30,0,10", "30,1,60", "30,0,70 30,1,0")]
    [InlineData("30,2,0 30,0,10", "30,1,60", "30,3,0 30,0,70")]
    [InlineData("7,50,0", "8,1,0", "7,50,0 8,1,0")]
    public void An_award_joins_those_of_its_kind(string list, string award, string merged)
    {
        var awards = Read(list);
        GameItemConf.MergeGameItemConf(awards, Read(award)[0]);
        Assert.Equal(merged, Write(awards));
    }

    [Fact]
    public void Summing_up_leaves_the_source_alone()
    {
        var source = Read("7,100,0 3,1,0");
        var summary = GameItemConf.MergeGameItemConf(GameItemConf.MergeGameItemConf([], source), source);
        Assert.Equal("7,200,0 3,2,0", Write(summary));
        Assert.Equal("7,100,0 3,1,0", Write(source));
    }

    [Fact]
    public void Random_coins_lie_in_their_range()
    {
        using var test = new TestWorld();
        var drawn = Enumerable.Range(0, 2000).Select(_ => GameItemConf.CreateRandomCoinItem(new(RandomCoins, 50_0100, 9))).ToList();
        Assert.All(drawn, award => Assert.Equal((Coins, 0), (award.id, award.minute)));
        Assert.Equal((50, 99), (drawn.Min(award => award.num), drawn.Max(award => award.num)));
        Assert.Equal(30, GameItemConf.CreateRandomCoinItem(new(RandomCoins, 30_0030, 0)).num);

        var plain = new GameItemConf(10000, 1, 0);
        Assert.Same(plain, GameItemConf.CreateRandomCoinItem(plain));
        Assert.False(plain.IsGiftPack());
        Assert.True(new GameItemConf(10001, 1, 0).IsGiftPack());
    }

    [Theory]
    [InlineData("""{"Award":[{"Id":1,"Section1":"0","Section2":50,"ItemList":"7#10"}]}""", 1, 0)]
    [InlineData("""{"Award":[{"Id":1,"Section1":0,"Section2":50,"ItemList":"7#10"},{"Id":"x"}]}""", 1, 1)]
    [InlineData("""{"Award":7}""", 0, 1)]
    [InlineData("rubbish", 0, 1)]
    public void Free_gifts_are_read_as_far_as_they_go(string file, int gifts, int lines)
    {
        using var test = new TestWorld();
        Errors.Allow("The free gifts end after");
        test.World.Files.ReplaceContent(JsonLoader.FreeGifts, System.Text.Encoding.UTF8.GetBytes(file));
        Assert.Equal(gifts, JsonLoader.instance.FreeGiftList.Count);
        Assert.Equal(lines, test.Lines.Count);
    }

    static List<GameItemConf> Read(string text) =>
        [.. text.Split(' ').Select(award => award.Split(',').Select(int.Parse).ToArray()).Select(cells => new GameItemConf(cells[0], cells[1], cells[2]))];

    static string Write(IEnumerable<GameItemConf> awards) => string.Join(' ', awards.Select(award => $"{award.id},{award.num},{award.minute}"));
}
