using Zintaro.Lives;

namespace Zintaro.Tests;

/// <summary>A few short lives. The long ones are a program of their own: <c>tests/lives</c>.</summary>
public sealed class LifetimeTests
{
    [Theory]
    [InlineData(1, 1, false)]
    [InlineData(2, 55, true)]
    [InlineData(3, 462, false)]
    [InlineData(4, 1519, true)]
    public void Five_unlucky_days_break_no_promise(int seed, int firstLevel, bool isHasty)
    {
        using var life = new Lifetime(seed, dice => Habits.Draw(dice) with
        {
            FirstLevel = firstLevel,
            IsHasty = isHasty,
            Buys = isHasty,
            Regularity = 1,
            SittingsADay = 1,
            Minutes = 12,
            MishapsAnHour = 20,
        });

        var story = life.Live(days: 5);

        Assert.True(story.Fault is null, story.Fault);
        Assert.InRange(story.Levels, 3, int.MaxValue);
    }

    [Fact]
    public void A_seed_lives_the_same_life_again()
    {
        Assert.Equal(Diary(), Diary());

        static List<string> Diary()
        {
            var lines = new List<string>();
            using var life = new Lifetime(5, dice => Habits.Draw(dice) with { FirstLevel = 70, MishapsAnHour = 40 }, lines.Add);
            life.Live(days: 1);
            return lines;
        }
    }

    [Theory]
    [InlineData("an error", "Logged: on purpose")]
    [InlineData("coins from nowhere", "gold in place of")]
    [InlineData("a life from nowhere", "pointLife in place of")]
    [InlineData("a life for the tower less", "pointGoldLife in place of")]
    [InlineData("a grant again", "Granted twice")]
    [InlineData("a show without a grant", "which were not granted")]
    [InlineData("a level less", "The newest level fell")]
    [InlineData("a window again", "is open twice")]
    [InlineData("a window beneath another", "has opened beneath")]
    [InlineData("a dimmed screen", "The screen is dimmed")]
    [InlineData("a dead end", "nothing leads to the map")]
    public void A_broken_promise_ends_the_life(string mischief, string sentence)
    {
        var isDone = false;
        using var life = new Lifetime(6, dice => Habits.Plain(dice) with { FirstLevel = 10 }, line =>
        {
            if (isDone || !line.Contains("Level 10"))
                return;
            isDone = true;
            Do(mischief);
        });

        var fault = life.Live(days: 1).Fault;

        Assert.Contains(sentence, fault);
        Assert.Contains("--seed 6", fault);
    }

    [Fact]
    public void A_coin_that_is_lost_with_the_program_ends_the_life()
    {
        using var life = new Lifetime(6, Habits.Plain, static line =>
        {
            if (line.EndsWith("the program is closed"))
                TripleEngineData.instance.SavePlayerCoin(TripleEngineData.instance.playerCoin - 1, updateUI: false);
        });
        Assert.Contains("At the end of the program the player has only", life.Live(days: 1).Fault);
    }

    [Fact]
    public void Free_minutes_that_are_cut_short_are_a_fault_until_the_clock_is_set()
    {
        var dice = new Dice(7);
        using var computer = new Computer(Habits.Plain(dice), dice, replay: null);
        var progress = new ProgressWatch(computer);
        computer.Start(progress.Begin);
        object[] promise = [OutputType.dailySign, propsType.timeLife, 1, 30];
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_END_USER_OUTPUTDATA, promise);
        Assert.Throws<LifeFault>(progress.CompareFreeTimes);

        computer.SetClock(TimeSpan.FromHours(-26));

        Assert.Null(Record.Exception(progress.CompareFreeTimes));
    }

    static void Do(string mischief)
    {
        var (world, player) = (World.Current, TripleEngineData.instance);
        switch (mischief)
        {
            case "an error":
                world.Log.Error("on purpose");
                break;
            case "coins from nowhere" or "a life from nowhere":
                Rewards.Grant(mischief.StartsWith("coins") ? propsType.gold : propsType.pointLife, 1, OutputType.none);
                break;
            case "a life for the tower less":
                Configure.instance.LoadLives();
                Configure.instance.goldLife--;
                break;
            case "a grant again":
                Rewards.Grant(SignIn30.Instance.GetDailyAwardInfo(1)!.awardItemList, OutputType.dailySign);
                break;
            case "a show without a grant":
                Rewards.Show([new GameItemConf((int)propsType.glove, 3, 0)]);
                break;
            case "a level less":
                player.SaveOpendedLevel(9);
                break;
            case "a window again":
                OpenWindow();
                OpenWindow();
                break;
            case "a window beneath another":
                OpenWindow();
                MapScene.instance!.SystemButtonClick();
                foreach (var part in new[] { PopupManager.Instance.Top!.m_background!, PopupManager.Instance.Top.Object })
                    part.SetParent(world.Scenes.Find(Canvases.Main), keepWorldPlace: false);
                break;
            case "a dimmed screen":
                PopupManager.Instance.Remove(OpenWindow());
                break;
            default:
                var window = OpenWindow();
                window.canBeCloseByEsc = false;
                window.Object.GetAllBelow<Button>().ForEach(static button => button.Clickable = false);
                break;
        }

        Popup OpenWindow() =>
            PopupCreate.Instance.OpenPopupReturnPopUp(world.Templates.Find(Configure.Out), ParentCanvasName: Canvases.Highest)!;
    }
}
