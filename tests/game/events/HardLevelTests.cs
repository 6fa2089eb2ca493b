using static Zintaro.Tests.MapTrip;

namespace Zintaro.Tests;

/// <summary>No box of hard levels ships, so these tests bring their own to the map.</summary>
public sealed class HardLevelTests : IDisposable
{
    readonly Launch _game = new(30);

    public HardLevelTests() => _game.Settle();

    static TripleEngineData Player => TripleEngineData.instance;

    static HardLevelControl Window => Map.HardLevelWin!.Get<HardLevelControl>()!;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("0:0:0", "111", "111", "100", false)]
    [InlineData("0:2:0", "101", "001", "111", false)]
    [InlineData("3:3:0", "001", "001", "111", false)]
    [InlineData("0:0:1", "110", "000", "111", true)]
    public void The_button_counts_stars_and_the_window_progress(string stars, string onButton, string inWindow, string open, bool isClaimed)
    {
        var (box, button) = (Box(stars), Map.HardLevelBtn.Get<HardLevelBtnGhostControl>()!);
        button.Init(box);
        button.OpenWin();
        Assert.Equal((onButton, inWindow), (Shown(button.GhostPic), Shown(Window.GhostPic)));
        Assert.Equal(open, string.Concat(Window.LevelBtnList.Select(level => level.isOpen ? 1 : 0)));

        Window.GetGiftBtn();
        Assert.Equal((isClaimed, isClaimed ? "0010" : "1000"), (box.isGet == 1, Shown(button.BoxTypePic)));
        _game.PressBack();
        Assert.True(PopupManager.Instance.NothingIsShowing());
        button.OpenWin();
        Assert.True(Window.IsRunning);
    }

    [Theory]
    [InlineData("2:0:0", 2.5, "4-2", 0)]
    [InlineData("2:1:3", 3, "", 1)]
    public void After_a_win_the_road_leads_to_the_next_level_or_the_chest(string stars, double seconds, string nextLevel, int isTaken)
    {
        var box = Box(stars);
        Map.OpenHardLevelWin(box, isFirst: true);
        _game.World.Run(seconds - 0.1);
        Assert.Equal(("", 0), (Player.HardLevelName, box.isGet));
        _game.World.Run(0.25);
        Assert.Equal((nextLevel, isTaken, isTaken == 0), (Player.HardLevelName, box.isGet, Map.IsOpen(MapWindow.Level)));
    }

    [Fact]
    public void The_green_button_leads_into_the_next_level_and_cuts_the_walk_short()
    {
        Map.OpenHardLevelWin(Box("2:0:0"), isFirst: true);
        _game.World.Run(0.5);
        _game.Click(Window.GiftBox[2]);
        Assert.Equal(("4-2", "011"), (Player.HardLevelName, Shown(Window.GhostPic)));
        _game.World.Run(0.5);
        _game.PressBack();
        _game.World.Run(3);
        Assert.False(Map.IsOpen(MapWindow.Level));
    }

    [Fact]
    public void A_box_that_has_just_opened_is_shut_until_its_ghosts_appear()
    {
        var button = Map.HardLevelBtn.Get<HardLevelBtnGhostControl>()!;
        Player.IsOpenHardLevel = button.Object.Active = true;
        button.Init(Box("0:0:0"));
        Assert.Equal(("000", "0001"), (Shown(button.GhostPic), Shown(button.BoxTypePic)));
        button.BoxShow();
        _game.World.Run(1);
        Assert.Equal(("111", "1000"), (Shown(button.GhostPic), Shown(button.BoxTypePic)));
    }

    [Fact]
    public void A_closed_level_does_nothing_and_one_without_lives_opens_their_shop()
    {
        Map.OpenHardLevelWin(Box("0:0:0"), isFirst: false);
        Window.LevelBtnList[1].OpenLevelWin();
        Configure.instance.life = 0;
        Window.LevelBtnList[0].OpenLevelWin();
        Assert.Equal((0, false, true), (Player.HardLevelId, Map.IsOpen(MapWindow.Level), Map.IsOpen(MapWindow.LifeShop)));
    }

    [Fact]
    public void The_list_opens_where_it_was_left_and_only_an_open_box_leads_to_the_map()
    {
        HardLevel[] boxes = [Box("1:1:1"), .. Enumerable.Range(2, 20).Select(id => new HardLevel { id = id, openlevel = 14 * id })];
        OpenList().Scroll.JumpTo(300);
        _game.PressBack();
        _game.World.Run(0.5);

        var list = OpenList();
        var entries = list.Object.GetAllBelow<HardLevelMoreBoxBtnControl>();
        Assert.Equal(300, list.Scroll.Distance);
        Assert.Equal(["001", "010", "100"], entries.Take(3).Select(entry => Shown([entry.ClosedObj, entry.OpenObj, entry.PassedObj])));
        entries[2].Click();
        Assert.Equal(0, Player.IsGoToHardLevel);
        entries[1].Click();
        Assert.True(Player.IsGoToHardLevel == 1 && list.Get<Popup>()!.IsClosing);

        HardLevelMoreControl OpenList()
        {
            Map.HardLevelMoreButtonClick();
            _game.World.Run(0.5);
            var opened = _game.World.Scenes.FindAny<HardLevelMoreControl>()!;
            opened.Show(boxes);
            _game.World.Step();
            return opened;
        }
    }

    static string Shown(SceneObject[] things) => string.Concat(things.Select(thing => thing.Active ? 1 : 0));

    static HardLevel Box(string stars)
    {
        var box = new HardLevel { openlevel = 25, number = "4", numberb = "1:2:3", levellist = "22:23:24", award = "7#50:2#1" };
        box.SetServerData(1, stars, "0");
        return Player.HardLevelDict[1] = box;
    }
}
