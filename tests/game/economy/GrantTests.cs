namespace Zintaro.Tests;

/// <summary>Awards are read, given and stored, with no scene and no window.</summary>
public sealed class GrantTests
{
    const string Mark = "taken";

    [Theory]
    [InlineData(null, 0, 0, 0)]
    [InlineData("", 0, 0, 0)]
    [InlineData("7", 7, 0, 0)]
    [InlineData("9#0#30", 9, 0, 30)]
    [InlineData("7#100#0#five", 7, 100, 0)]
    [InlineData("7#100#x", 0, 0, 0, true)]
    [InlineData("coins#100", 0, 0, 0, true)]
    public void A_reward_is_read_from_its_text(string? text, int id, int num, int minute, bool isLogged = false)
    {
        using var test = new TestWorld();
        var award = GameItem.GetGameItem(text);
        Assert.Equal((id, num, minute, isLogged), (award.id, award.num, award.minute, test.Lines.Exists(line => line.Text.Contains("no number"))));
    }

    [Theory]
    [InlineData("7#100::8#1:3#0", "7#100:8#1")]
    [InlineData("10001#1", "3#2:7#120:9#30")]
    [InlineData("10001#2:3#1", "3#5:7#240:9#60")]
    [InlineData("53#700070", "7#70")]
    public void The_player_gets_what_the_grant_returns(string awards, string gains)
    {
        using var player = new Player();
        var owned = new Belongings();
        var given = Rewards.Grant(GameItem.GetGameItems(awards), OutputType.star);
        Assert.Equal((gains, gains), (owned.Gains, Belongings.Of(given)));
        Assert.DoesNotContain(given, award => award.IsEmpty);
    }

    [Fact]
    public void What_is_taken_is_not_given_again_even_to_a_listener_of_the_grant()
    {
        using var player = new Player();
        var owned = new Belongings();
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_ITEM_UPDATEED, (_, _) => Take());
        Assert.Single(Take());
        Assert.Empty(Take());
        player.CrashFor(0);
        Assert.Empty(Take());
        Assert.Equal("7#10", owned.Gains);

        static List<GameItemConf> Take() =>
            Rewards.Grant(GameItem.GetGameItems("7#10"), OutputType.star, () => PrefsWrap.SetInt(Mark, 1), () => PrefsWrap.GetInt(Mark) == 0);
    }

    [Fact]
    public void Nothing_is_stored_before_the_outermost_hold_ends()
    {
        using var player = new Player();
        var owned = new Belongings();
        _ = player.World.Preferences.HoldSaves();
        Rewards.Grant(GameItem.GetGameItems("7#10:3#1:9#0#5"), OutputType.star, () => Player.Data.SaveData(Mark, 1));
        player.CrashFor(0);
        Assert.Equal(("", 0), (owned.Gains, PrefsWrap.GetInt(Mark)));
    }

    [Fact]
    public void A_mark_that_fails_does_not_hold_later_saves_back()
    {
        using var player = new Player();
        var owned = new Belongings();
        Assert.Throws<IOException>(() => Rewards.Grant(GameItem.GetGameItems("3#1"), OutputType.star, static () => throw new IOException()));
        Rewards.Grant(propsType.gold, 5, OutputType.star);
        player.CrashFor(0);
        Assert.Equal("7#5", owned.Gains);
    }
}
