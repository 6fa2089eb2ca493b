namespace Zintaro.Tests;

public sealed class CommonTests
{
    [Theory]
    [InlineData(-1)]
    [InlineData(-1, 0, 0)]
    [InlineData(0, 5)]
    [InlineData(1, 0, 3, 0)]
    public void An_index_without_weight_is_never_drawn(int expected, params int[] weights)
    {
        using var test = new TestWorld();
        for (var i = 0; i < 20; i++)
            Assert.Equal(expected, EngineCommonFun.GetIndexByProbability(weights));
    }

    [Fact]
    public void Stamps_are_read_as_they_are_written()
    {
        using var test = new TestWorld();
        var time = new DateTime(2026, 12, 5, 4, 3, 2);
        test.World.Clock.LocalSource = () => time;
        Assert.Equal("2026/12/05 04:03:02", EngineCommonFun.NowDateTimeToString());
        Assert.True(EngineCommonFun.ParseDateTime(EngineCommonFun.NowDateTimeToString(), out var read));
        Assert.Equal(time, read);
        Assert.True(EngineCommonFun.ParseDateTime(EngineCommonFun.NewDateTimeToString(), out read));
        Assert.Equal(new DateTime(1900, 4, 30), read);

        Assert.False(EngineCommonFun.CheckDateTimeStrFormat(""));
        Assert.Empty(test.Lines);
        Assert.False(EngineCommonFun.CheckDateTimeStrFormat("soon"));
        Assert.Contains("ParseDateTime soon failed!", Assert.Single(test.Lines).Text);
    }

    [Fact]
    public void A_ring_remembers_the_last_five()
    {
        var ring = new LoopArray();
        Assert.True(ring.IsExist(0));
        for (var i = 1; i <= 6; i++)
            ring.Add(i);
        Assert.False(ring.IsExist(1));
        Assert.Equal(1, ring.curIndex);

        var copy = new LoopArray();
        copy.SetLoopArray(ring);
        copy.Add(7);
        Assert.True(copy.IsExist(7));
        Assert.False(copy.IsExist(2));
        Assert.True(ring.IsExist(2));
    }
}
