using static Zintaro.Tests.MapTrip;

namespace Zintaro.Tests;

/// <summary>The profile in the started program, by mouse and keys.</summary>
public sealed class ProfileTests : IDisposable
{
    readonly Launch _game = new(12);
    readonly PlayerInfoDlgControl _window;

    public ProfileTests()
    {
        _game.Settle();
        TripleGameData.Instance.SetPropsCount(propsType.headIcon2, 1);
        TripleGameData.Instance.SetPropsCount(propsType.seasonHeadFrame1, 1);
        Click(Map.IconImage);
        _window = _game.World.Scenes.FindAny<PlayerInfoDlgControl>()!;
    }

    static Qv_PlayerInfo Profile => Qv_Account.Instance.playerInfo;

    static (string, int, int, bool) Stored => (Profile.nickName, Profile.headIconID, Profile.headFrameID, QvGameData.isModifyPlayerInfo);

    static HeadControl BarHead => Map.IconImage.Get<HeadControl>()!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_choice_is_stored_told_to_the_server_and_shown_on_the_map()
    {
        ChooseFaceAndFrame();
        Click(_window.nameInput.Object);
        _game.World.Input.Type("\tbelle of the ball room");
        _game.World.Step();
        _game.Press("IDS_PROFILE_DONE");
        _game.Settle();

        Assert.All([BarHead, Map.Avatar.Head], head => Assert.Equal((PictureNames.Find("avatar_2"), 26), Look(head)));
        Assert.Contains("Annabelle of the\"", PrefsWrap.GetString(Responder.StateKey));
        _game.Restart();
        _game.Settle();
        Assert.Equal(("Annabelle of the", 44, 26, true), Stored);
    }

    [Fact]
    public void The_back_key_discards_the_choice_also_on_the_map()
    {
        var before = Look(BarHead);
        ChooseFaceAndFrame();
        Assert.Equal((PictureNames.Find("avatar_2"), 26), Look(BarHead));
        _game.PressBack();
        _game.Settle();
        Assert.Equal((("Anna", 43, 48, false), before), (Stored, Look(BarHead)));

        Click(Map.IconImage);
        Assert.True(Map.IsOpen(MapWindow.Profile));
    }

    [Theory]
    [InlineData("Anna", false)]
    [InlineData("", true)]
    public void An_empty_name_keeps_the_old_one_but_counts_as_a_change(string typed, bool isChange)
    {
        _window.nameInput.Text = typed;
        _window.CloseBtnClick();
        Assert.Equal(("Anna", 43, 48, isChange), Stored);
    }

    [Fact]
    public void A_locked_face_shows_one_tip_until_that_expires_or_the_tab_changes()
    {
        var locked = _window.headIconCtrlList[^1].Object;
        Click(locked);
        Click(locked);
        Assert.Equal(43, _window.selHeadIcon);
        Assert.Contains($" {ConfigManager.Instance.starAwardConfMan.StarsFor(47)} ", Assert.Single(Tips()).text.Text);
        _game.World.Run(2);
        Assert.Empty(Tips());

        Click(locked);
        Assert.Single(Tips());
        Click(_window.Tabs[1].Object);
        Assert.Empty(Tips());

        List<HeadTipsControl> Tips() => _game.World.Scenes.FindAll<HeadTipsControl>();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(4)]
    public void The_tip_of_a_locked_face_hides_no_face_to_choose_and_no_button(int seasons)
    {
        propsType[] faces = [propsType.seasonHead1, propsType.seasonHead2, propsType.seasonHead3, propsType.seasonHead4];
        foreach (var face in faces[..seasons])
            TripleGameData.Instance.SetPropsCount(face, 1);
        _game.PressBack();
        _game.Settle();
        Click(Map.IconImage);
        var window = _game.World.Scenes.FindAny<PlayerInfoDlgControl>()!;
        var done = window.Object.GetAllBelow<Image>().Last(static image => image.Object.Name == "button_green");
        var kept = window.headIconCtrlList.Where(static face => !face.@lock).Select(static face => Staged.Place(face.icon)).Append(Staged.Place(done)).ToList();
        Assert.Equal(seasons + 3, kept.Count);

        foreach (var locked in window.headIconCtrlList.Where(static face => face.@lock))
        {
            Click(locked.Object);
            var tip = Assert.Single(_game.World.Scenes.FindAll<HeadTipsControl>()).Object.GetAllBelow<Image>().First();
            Assert.DoesNotContain(kept, thing => thing.Touches(Staged.Place(tip)));
            _game.World.Run(3);
        }
    }

    [Fact]
    public void Every_frame_has_both_its_templates_and_is_kept_while_only_the_face_changes()
    {
        foreach (var (frame, inMap) in from id in (int[])[26, 27, 28, 29, 48, 52] from map in (bool[])[false, true] select (id, map))
        {
            var head = HeadControl.On(_window.Object, 100);
            head.Set(43, frame, inMap);
            var made = head.frameControl;
            head.Set(22, frame, !inMap);
            Assert.Equal((made, (PictureNames.Find("avatar_season_1"), frame)), (head.frameControl, Look(head)));
        }
    }

    static (Sprite?, int) Look(HeadControl head) => (head.frameControl!.headIconImage!.Sprite, head.frameId);

    void ChooseFaceAndFrame()
    {
        Click(_window.headIconCtrlList[1].Object);
        Click(_window.Tabs[1].Object);
        Click(_window.headFramectrlList[1].Object);
    }

    void Click(SceneObject thing)
    {
        _game.Click(thing);
        _game.World.Run(0.4);
    }
}
