namespace Zintaro.Tests;

/// <summary>What the map's life bar shows after play, pause, sleep and restart. A life takes 30 minutes.</summary>
public sealed class LifeBarTests : IDisposable
{
    const int Level = 5;

    readonly Launch _game = new(Level);

    public LifeBarTests() => _game.Arrive();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("", "5 Full")]
    [InlineData("watch 90, spend 1, watch 61", "4 28:59 +")]
    [InlineData("spend 2, watch 1799", "3 00:01 +")]
    [InlineData("spend 2, watch 1800", "4 30:00 +")]
    [InlineData("spend 1, watch 1900, spend 1", "4 30:00 +")]
    [InlineData("spend 3, watch 1700, sleep 2000", "4 28:20 +")]
    [InlineData("spend 3, watch 800, quit 2000", "3 13:20 +")]
    [InlineData("spend 3, watch 10, pause 3600", "4 29:50 +")]
    [InlineData("spend 3, watch 10, sleep-into-pause 3600", "4 29:50 +")]
    [InlineData("spend 3, quit 5401", "5 Full")]
    [InlineData("spend 3, watch 1, sleep 999999, quit 0", "5 Full")]
    [InlineData("spend 1, watch 600, sleep -300", "4 20:00 +")]
    [InlineData("spend 1, watch 600, quit -300", "4 25:00 +")]
    [InlineData("spend 1, watch 600, quit -999999", "4 30:00 +")]
    [InlineData("spend 1, watch 5, grant 5, watch 4000", "9 Full")]
    [InlineData("spend 1, watch 1790, grant-in-flight 1, watch 20, land 0", "5 Full")]
    [InlineData("spend 2, grant-in-flight 1, watch 20", "3 29:40 +")]
    [InlineData("spend 1, more-bars 2, watch 100", "4 28:20 +")]
    [InlineData("spend 1, refresh 50", "4 30:00 +")]
    [InlineData("lose 100", "4 28:20 +")]
    [InlineData("lose 1000, lose 1000", "4 26:40 +")]
    [InlineData("win 100", "5 Full")]
    [InlineData("spend 2, win 100", "3 28:20 +")]
    [InlineData("infinite 63, watch 55", "∞ 01:02:05")]
    [InlineData("infinite 2, more-bars 1, refresh 9, watch 61", "∞ 00:59")]
    [InlineData("infinite 900, infinite 900", "∞ 24:00:00")]
    [InlineData("infinite 10, spend 1, watch 600", "5 Full")]
    [InlineData("infinite 10, sleep 100, pause 100, quit 100", "∞ 05:00")]
    [InlineData("infinite 10, sleep -300", "∞ 10:00")]
    [InlineData("spend 1, infinite 10, quit 601", "4 19:59 +")]
    [InlineData("infinite 10, lose 100", "∞ 08:20")]
    [InlineData("infinite 10, enter 0, sleep 200, pause 100, quit 0", "∞ 05:00")]
    [InlineData("infinite 10, enter 0, sleep 700, infinite 10, quit 0", "∞ 10:00")]
    [InlineData("infinite 10, enter 0, sleep 700, spend 1, quit 0", "4 30:00 +")]
    [InlineData("spend 2, infinite 10, win 700", "3 18:20 +")]
    [InlineData("spend 4, enter 0, infinite 10, win 0, sleep 600", "1 20:00 +")]
    [InlineData("spend 4, enter 0, infinite 10, lose 600", "0 20:00 +")]
    public void The_bar_shows_what_time_has_earned(string story, string shown)
    {
        foreach (var words in story.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(deed => deed.Split(' ')))
        {
            Do(words[0], int.Parse(words[1]));
            _game.World.Run(0.05);
        }

        var bar = Life.Bar!;
        var count = bar.lifeText.Object.Active ? bar.lifeText.Text : "∞";
        Assert.Equal(shown, $"{count} {(bar.fullText.Active ? "Full" : bar.timerText.Text)}{(bar.lifeAddBtn.Active ? " +" : "")}");
    }

    [Fact]
    public void The_towers_lives_count_each_second_once_and_lead_to_their_shop_only_when_one_is_missing()
    {
        var canvas = _game.World.Scenes.Find(Canvases.Main)!;
        var (counter, second) = (GoldLifeDisplay.On(canvas), GoldLifeDisplay.On(canvas));
        counter.BuyGoldLife();
        Do("watch", 5);
        Assert.Equal((true, false), (counter.fullText.Active, counter.buyImge.Active));
        Assert.Null(_game.World.Scenes.Find(ShopGoldLifeCtrl.ObjectName));

        for (var i = 0; i < 3; i++)
            TripleEngineData.instance.ItemsUpdate(propsType.pointGoldLife, OutputType.none, -1);
        Do("watch", 100);
        Do("sleep", -3600);
        _game.World.Run(0.05);
        Do("sleep", 1200);
        counter.BuyGoldLife();
        _game.World.Run(0.05);
        Assert.Equal(("3", "18:20", "18:20"), (counter.lifeText.Text, counter.nextLifeTime.Text, second.nextLifeTime.Text));
        Assert.Equal("18:20", _game.World.Scenes.FindAny<ShopGoldLifeCtrl>()!.lifeTime.Text);
    }

    void Do(string deed, int number)
    {
        var (player, world) = (TripleEngineData.instance, _game.World);
        switch (deed)
        {
            case "watch":
                for (var i = 0; i < number; i++)
                {
                    Pass(1);
                    world.Step();
                }

                break;
            case "sleep":
                Pass(number);
                break;
            case "pause" or "sleep-into-pause":
                Pass(deed == "pause" ? 0 : number);
                world.Scenes.Pause(true);
                Pass(deed == "pause" ? number : 0);
                world.Scenes.Pause(false);
                break;
            case "quit":
                _game.Restart(number);
                _game.Arrive();
                break;
            case "spend" or "grant" or "grant-in-flight":
                var flies = deed == "grant-in-flight";
                player.ItemsUpdate(propsType.pointLife, OutputType.none, deed == "spend" ? -number : number, flies ? 10 : 0, updateUI: !flies);
                break;
            case "land":
                Rewards.Show([]);
                break;
            case "infinite":
                Rewards.Grant(propsType.timeLife, 0, OutputType.ad, number);
                break;
            case "more-bars":
                for (var i = 0; i < number; i++)
                    Life.On(world.Scenes.Find(Canvases.Main)!, null, "another");
                break;
            case "refresh":
                for (var i = 0; i < number; i++)
                    Life.Bar!.TimeUpdate();
                break;
            default:
                PlayLevel(deed, number);
                break;
        }
    }

    void PlayLevel(string end, int seconds)
    {
        _game.Enter(Level);
        Pass(seconds);
        if (end == "enter")
            return;
        if (end == "win")
            _game.Win();
        else
            _game.Lose();
        Transition.LoadLevel(GameScenes.Map);
        _game.Arrive();
    }

    void Pass(int seconds) => _game.Now = _game.Now.AddSeconds(seconds);
}
