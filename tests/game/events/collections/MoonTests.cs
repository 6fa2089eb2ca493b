using static Zintaro.Tests.Collecting.Collector;

namespace Zintaro.Tests.Collecting;

/// <summary>The steps lie at 10, 30, 70 ... 1450 moons. The first gives 30 coins, the second 60.</summary>
public sealed class MoonTests : IDisposable
{
    readonly Launch _game = Start();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, "naaaaaaaa", 0, 0)]
    [InlineData(10, "Rnaaaaaaa", 1, 0)]
    [InlineData(38, "RRnaaaaaa", 2, 0.2f)]
    [InlineData(1451, "RRRRRRRRR", 9, 0)]
    public void Each_step_is_reached_next_or_ahead(int moons, string looks, int due, float next)
    {
        Moons.AddMoonGetNum(moons);
        var window = _game.Open<CollectPopupControl>(switchType.moonAward);
        var steps = window.ItemList;

        Assert.Equal(looks, string.Concat(steps.Select(step => step.AchievedObj.IsActive ? 'R' : step.CurAchievedObj.IsActive ? 'n' : 'a')));
        Assert.Equal(looks.Select(look => look switch { 'R' => 1, 'n' => next, _ => 0 }), steps.Select(step => step.Bar.Value));
        Assert.Equal((due, due, false), (Moons.AwardCountNotGet(), steps.Count(step => step.OpenBtn.Active), window.TimeText.Object.IsActive));
        _game.PressBack();
        _game.World.Run(1);
        Assert.True(window.IsDestroyed);
    }

    [Theory]
    [InlineData(1500, 1449, 8, true)]
    [InlineData(1500, 1450, 8, true)]
    [InlineData(1500, 1450, 9, false)]
    [InlineData(1519, 12, 1, true)]
    [InlineData(1520, 12, 1, false)]
    public void The_icon_goes_when_no_award_waits_and_no_level_can_lead_to_one(int level, int moons, int taken, bool isShown)
    {
        Data.openedLevel = level;
        Moons.AddMoonGetNum(moons);
        for (var id = 1; id <= taken; id++)
            Moons.SetMoonGetAward(id, 1);
        Map.updateActivityIconList();
        _game.World.Run(0.1);
        Assert.Equal(isShown, Map.GetActivityCtrl(switchType.moonAward)!.Object.IsActive);
    }

    [Fact]
    public void Behind_the_last_level_the_window_asks_for_no_wins_and_the_last_claim_takes_the_icon()
    {
        Data.openedLevel = QvMapData.Instance.maxLevel;
        Moons.AddMoonGetNum(10);
        var window = _game.Open<CollectPopupControl>(switchType.moonAward);
        Assert.DoesNotContain(window.Object.GetAllBelow<LocalizationText>(), static text => text.KeyString == "IDS_MOONS_HELP");
        _game.Click(window.ItemList[0].OpenBtn);
        Assert.Equal((1, false), (_game.Dismiss(), Map.GetActivityCtrl(switchType.moonAward)!.Object.IsActive));
    }

    [Fact]
    public void A_claim_marks_the_id_of_its_step_and_the_others_are_still_due_a_year_later()
    {
        Moons.AddMoonGetNum(70);
        var step = _game.Open<CollectPopupControl>(switchType.moonAward).ItemList[1];
        _game.Click(step.OpenBtn);
        Assert.Equal((1, false, true), (_game.Dismiss(), step.OpenBtn.Active, step.IsGetBtn.Active));

        _game.Restart(afterSeconds: 400 * 86400);
        _game.Resume();
        var ids = new List<int>();
        var waiting = Moons.GetUnGotAwardList(ref ids);
        Assert.Equal([1, 3], ids);
        Assert.Equal((70, 1), (Moons.moonCount, PrefsWrap.GetInt("MoonAwardGet_2")));
        Assert.Equal(130, Assert.Single(waiting, award => award.id == (int)propsType.gold).num);
    }
}
