using System.Reflection;
using Zintaro.Gallery;
using static CrownRankingDlgControl;
using static VoZurovaRevevo.Core.EventNames;

namespace Zintaro.Tests;

public sealed class RankingWindowTests : IDisposable
{
    readonly WindowScreen _screen = new();

    CrownRankingDlgControl _window = null!;

    public static TheoryData<string> SceneNames => [.. Scenes.Keys];

    static Dictionary<string, MethodInfo> Scenes => typeof(Rankings).GetMethods(BindingFlags.Static | BindingFlags.NonPublic)
        .Where(method => method.IsDefined(typeof(GallerySceneAttribute)))
        .ToDictionary(method => method.GetCustomAttribute<GallerySceneAttribute>()!.Name);

    World World => _screen.World;

    RankingList Shown => _window.Shown!;

    public void Dispose() => _screen.Dispose();

    [Fact]
    public void It_opens_above_the_window_before_another_try()
    {
        using var game = new Launch(40);
        game.Enter(40);
        game.Lose();
        game.Press("IDS_LEVELEND_RETRY");
        game.World.Run(1);
        game.World.Scenes.FindAny<ObjectivesNewControl>()!.OpenStarRankingDlg();
        game.World.Run(2);

        var inReach = Lives.Sight.Targets();
        Assert.NotEmpty(inReach);
        Assert.All(inReach, static target => Assert.True(target.IsIn<CrownRankingDlgControl>()));
    }

    [Fact]
    public void Each_list_is_asked_for_once_and_waits_until_its_own_answer_comes()
    {
        var asked = Guest.Heard(EVENT_SEND_EVENT_TO_SERVER);
        Open(rows: 30, ownRank: 25, answers: false);
        Press(_window.Tabs[1]);
        EventSystem.Instance.PushEvent(EVENT_GET_STARRANKING_COMPLETE);
        World.Run(0.1);
        Assert.True(_window.gettingRank.Active && Shown.Rows.Count == 0);

        Answer();
        Press(_window.CrownTabs[1]);
        Answer();
        Assert.Equal((20, false), (Shown.Rows.Count, _window.gettingRank.Active));
        Press(_window.Tabs[0]);
        Assert.True(Shown == _window.StarList && Shown.Rows.Count == 30 && Shown.Self.Object.Active);
        Press(_window.Tabs[1]);
        Assert.Equal((_window.CrownList, 3), (Shown, asked.Count));
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(5, 1)]
    [InlineData(40, 0.96)]
    [InlineData(500, 0.5)]
    [InlineData(998, 0)]
    public void The_pinned_row_leads_to_the_players_own_and_hides_while_that_is_in_view(int rank, double position)
    {
        Open(rows: 1000, rank);
        Shown.Scroll.JumpTo(Shown.Scroll.Farthest / 4);
        World.Run(0.1);
        _screen.Click(Shown.Self.Object);
        World.Run(1);

        Assert.Equal(position, Shown.ScrollPosition, tolerance: 0.01);
        Assert.False(Shown.Self.Object.Active);
        Assert.Equal(rank, Assert.Single(Items(), item => item.Data!.IsOwn).Data!.rank);
        Assert.InRange(Items().Count, 9, 11);
    }

    [Fact]
    public void Rows_without_name_face_or_rank_get_the_plain_ones()
    {
        Guest.Told.starRankings.AddRange([new(9, "", -1, -1), new(8, "Mira", 7, 99_999)]);
        Open(rows: 0, ownRank: 1001);
        Assert.Equal([new StarRankingItemData(1, "Anna", 43, 48, 9), new StarRankingItemData(2, "Mira", 43, 48, 8)], Shown.Rows);
        Assert.Equal("-", Shown.Self.Object.GetBelow<Label>()!.Text);
    }

    [Theory]
    [InlineData("""{"code":1,"star_rank":0,"star_ranking":[]}""", "IDS_RANKING_NOBODY")]
    [InlineData("""{"code":1,"star_rank":0}""", "IDS_CROWN_RANKING_2")]
    [InlineData("", "IDS_CROWN_RANKING_2")]
    public void Without_rows_it_tells_an_empty_list_from_a_server_that_can_not_be_reached(string answer, string message)
    {
        var asked = Guest.Heard(EVENT_SEND_EVENT_TO_SERVER);
        Open(rows: 0, ownRank: 0, answers: false);
        ((Qv_Client.RequestCallBack)((object?[])asked.Single()!)[^1]!)(answer == "" ? 0 : 200, ServerJson.ReadObject(answer));
        World.Run(0.1);
        Assert.Single(Shown.Object.GetAllBelow<LocalizationText>(), text => text.KeyString == message);
        Assert.False(_window.gettingRank.Active);
    }

    [Theory]
    [InlineData(10, false)]
    [InlineData(40, true)]
    public void Scrolling_a_long_list_shows_the_buttons_to_its_ends_for_three_seconds(int rows, bool areShown)
    {
        Open(rows, ownRank: 1);
        World.Input.MovePointer(World.Drawing.Screen * 0.4f);
        World.Input.TurnWheel(-1);
        World.Run(1);
        Assert.Equal((areShown, areShown), (_window.Jumps.Top.Active, _window.Jumps.Bottom.Active));
        if (!areShown)
            return;

        _screen.Click(_window.Jumps.Bottom);
        World.Run(2.8);
        Assert.Equal((0f, true, false), (Shown.ScrollPosition, _window.Jumps.Top.Active, _window.Jumps.Bottom.Active));
        World.Run(0.4);
        Assert.False(_window.Jumps.Top.Active);
    }

    [Fact]
    public void At_the_end_of_the_event_the_stars_come_and_the_crowns_are_not_open()
    {
        Open(rows: 5, ownRank: 1, WindowType.CrownRanking);
        LiveEvents.SetClock(World.Clock.Local.AddHours(2));
        World.Run(0.1);
        Assert.Same(_window.StarList, Shown);
        Press(_window.Tabs[1]);
        Assert.True(_window.Shown is null && _window.activityNotOpenMsg.Active);

        Assert.Equal(1, TripleGameData.Instance.hideBannerAdFlag);
        PopupManager.Instance.RemoveTopPopup();
        World.Run(1);
        Assert.Equal(0, TripleGameData.Instance.hideBannerAdFlag);
    }

    [Fact]
    public void Only_the_players_own_head_opens_the_profile_and_the_list_takes_the_new_name()
    {
        Canvas.Create(Canvases.High, order: 5);
        Open(rows: 8, ownRank: 2);
        _screen.Click(Head(rank: 1));
        World.Run(0.5);
        Assert.Null(World.Scenes.FindAny<PlayerInfoDlgControl>());

        _screen.Click(Head(rank: 2));
        World.Run(0.5);
        var profile = World.Scenes.FindAny<PlayerInfoDlgControl>()!;
        Assert.True(Head(rank: 2).Child("edit_mark")!.Active);
        profile.nameInput.Text = "Juno";
        profile.CloseBtnClick();
        World.Run(0.5);
        Assert.Equal(("Juno", false), (Shown.Rows[1].nickname, Head(rank: 2).Child("edit_mark")!.Active));

        SceneObject Head(int rank) => Items().Single(item => item.Data!.rank == rank).Object.GetBelow<HeadControl>()!.Object;
    }

    [Theory]
    [MemberData(nameof(SceneNames))]
    public void Every_text_fits_in_each_state_of_the_gallery(string name)
    {
        var faults = new List<string>();
        foreach (var language in Localization.Names)
        {
            using var test = new TestWorld();
            PrefsWrap.SetLanguage(language);
            StartUp.Run();
            Scenes[name].Invoke(null, [test.World]);
            test.World.Run(0.6);
            foreach (var size in WindowTextTests.Screens)
            {
                test.World.Drawing.Screen = size;
                test.World.Run(0.05);
                WindowTextTests.Measure(PopupManager.Instance.Top!.Object, $"{language} at {size.X} x {size.Y}", faults);
            }
        }

        // A long name may shrink further than other texts.
        faults.RemoveAll(fault => fault.Contains("57\" shrinks"));
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    void Open(int rows, int ownRank, WindowType tab = default, bool answers = true)
    {
        LiveEvents.Open(switchType.loopLevel, seconds: 3600);
        LiveEvents.WinAllLevels();
        SampleRankings.Tell(rows, ownRank);
        _window = PopupCreate.Instance.OpenPopup(World.Templates.Find(CrownRankingDlgControl.Window))!.Get<CrownRankingDlgControl>()!;
        _window.curWindowType = tab;
        World.Run(0.5);
        if (answers)
            Answer();
    }

    void Answer()
    {
        EventSystem.Instance.PushEvent(Shown.Completion);
        World.Run(0.1);
    }

    void Press(Button button)
    {
        _screen.Click(button.Object);
        World.Run(0.1);
    }

    List<CrownRankingItemControl> Items() => Shown.Object.GetAllBelow<CrownRankingItemControl>();
}
