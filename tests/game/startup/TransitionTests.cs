namespace Zintaro.Tests;

public class TransitionTests
{
    [Fact]
    public void The_first_loading_screen_is_taken_over_and_used_again()
    {
        using var game = new Launch(3);
        var shown = game.World.Scenes.FindAny<LoadingImageControl>();
        game.World.Step();
        Assert.True(TripleEngineData.instance.WaitLoading());
        game.Arrive();
        Assert.False(TripleEngineData.instance.WaitLoading());

        Transition.LoadLevel(GameScenes.Map);
        Assert.True(TripleEngineData.instance.WaitLoading());
        game.World.Run(0.5);
        Assert.Same(shown, Assert.Single(game.World.Scenes.FindAll<LoadingImageControl>(alsoSleeping: true)));
        Assert.Equal(1, shown!.Picture.Alpha);
    }

    [Fact]
    public void A_second_scene_is_ignored_before_the_first_has_loaded_and_comes_after_it_otherwise()
    {
        using var game = new Launch(3);
        game.Arrive();
        List<string> built = [];
        game.World.Scenes.Define("ignored", () => built.Add("ignored"));
        game.World.Scenes.Define("back", () => built.Add("back"));
        game.World.Scenes.Define("broken", () =>
        {
            built.Add("broken");
            Transition.LoadLevel("back");
        });

        Transition.LoadLevel("broken");
        game.World.Run(0.5);
        Transition.LoadLevel("ignored");
        game.Arrive();
        Assert.Equal(["broken", "back"], built);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5)]
    [InlineData(0.95)]
    public void No_click_and_no_back_key_passes_the_loading_screen(double after)
    {
        using var game = new Launch(3);
        game.Arrive();
        Transition.LoadLevel(GameScenes.Map);
        game.World.Run(after);
        var (button, clicks) = (game.World.Scenes.Find(MapScene.SettingsButton)!, 0);
        button.Get<Button>()!.Clicked += () => clicks++;

        game.Click(button);
        game.World.Input.Press(Key.Back);
        game.World.Step();
        Assert.Equal((0, false), (clicks, game.World.Input.IsPressed(Key.Back)));

        game.World.Input.Release(Key.Back);
        game.Arrive();
        game.PressBack();
        Assert.NotNull(game.World.Scenes.FindAny<OutControl>());
    }

    [Theory]
    [InlineData(Transition.Tower, true, "tower", 0)]
    [InlineData(Transition.ShopLife, true, "", 1)]
    [InlineData(Transition.ShopLife, false, "", 1)]
    [InlineData("other", false, "", 0)]
    public void The_new_scene_learns_which_window_to_open(string window, bool showsLoading, string atBuild, int shops)
    {
        using var game = new Launch(3);
        game.Arrive();
        var (told, heard, began) = ("?", 0, game.World.Clock.Now);
        game.World.Scenes.Define("next", () => told = MapScene.autoOpenDlgName);
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_SHOPLIFE_UISHOW, (_, _) => heard++);

        Transition.LoadLevel("next", OpenWin: window, showLoading: showsLoading);
        game.Arrive();
        Assert.Equal(showsLoading ? 1.1 : 0, game.World.Clock.Now - began, tolerance: 0.1);
        game.World.Run(0.1);
        Assert.Equal((atBuild, shops), (told, heard));
    }

    [Fact]
    public void Ads_begin_with_the_first_change_after_their_level()
    {
        using var game = new Launch(4);
        game.Arrive();
        Assert.Null(MyAdRotator.current);

        TripleEngineData.instance.SaveOpendedLevel(5);
        for (var i = 0; i < 2; i++)
        {
            Transition.LoadLevel(GameScenes.Map);
            game.Arrive();
            Assert.Equal("Rk5AdRotator", Assert.Single(game.World.Scenes.FindAll<MyAdRotator>()).Object.Name);
        }
    }

    [Fact]
    public void Changes_of_scene_leave_nothing_behind()
    {
        using var game = new Launch(3);
        game.Arrive();
        var first = Visit();
        for (var i = 0; i < 3; i++)
            Assert.Equal(first, Visit());

        (int Objects, int Handlers) Visit()
        {
            Transition.LoadLevel(GameScenes.Play);
            game.World.Run(5);
            Transition.LoadLevel(GameScenes.Map);
            game.Arrive();
            return (game.World.Scenes.ObjectCount, EventSystem.Instance.HandlerCount);
        }
    }

    [Fact]
    public void The_loading_screen_stands_still_in_all_frames_on_the_way_to_a_level_and_back()
    {
        // On this level the camera jumps by less than a screen.
        using var game = new Launch(1273);
        game.Arrive();
        var (drawing, list, page) = (game.World.Drawing, new DrawList(), new Texture("mark", 8, 8));
        var screen = Assert.Single(game.World.Scenes.FindAll<LoadingImageControl>(alsoSleeping: true));
        var mark = new SceneObject("mark", screen.Object).Add<Image>();
        mark.Sprite = new Sprite("mark", page) { Source = (0, 0, 8, 8), Size = Vector2.One };
        mark.Frame.Fill();

        foreach (var scene in new[] { GameScenes.Play, GameScenes.Map })
        {
            Transition.LoadLevel(scene);
            for (Step(); Transition.IsUnderWay; Step())
                Assert.All([0, 0.5f, 1], between => Assert.InRange(Displacement(between), 0, 0.01f));
            Assert.Equal(scene, game.World.Scenes.Current);
        }

        void Step()
        {
            drawing.Remember();
            game.World.Step();
        }

        float Displacement(float between)
        {
            drawing.Between = between;
            drawing.Draw(list);
            var first = 4 * list.Batches.ToArray().Single(batch => batch.Texture == page).FirstQuad;
            var (a, b) = (list.Corners[first].Position, list.Corners[first + 2].Position);
            return Vector2.Distance((a + b) / 2, list.Seen.Center) + Vector2.Distance(Vector2.Abs(a - b), list.Seen.Size);
        }
    }

    [Fact]
    public void Each_of_the_five_animations_is_short()
    {
        using var test = new TestWorld();
        var keys = Enumerable.Range(0, 100).Select(_ => LoadingJewels.Any(test.World.Sparkle)).ToHashSet();
        Assert.Equal(5, keys.Count);
        foreach (var clips in keys.Select(key => SceneObject.From(test.World.Templates.Find(key))!.Get<ClipPlayer>()!))
        {
            clips.Play(LoadingJewels.Clip);
            Assert.InRange(clips.Length(LoadingJewels.Clip), 0.3f, 0.6f);
        }
    }

    [Fact]
    public void Pictures_are_fitted_to_the_width_of_the_screen()
    {
        using var test = new TestWorld();
        test.World.Drawing.Screen = new Vector2(1080, 1920);
        var picture = new SceneObject();
        picture.Add<Frame>().Size = new Vector2(400, 100);
        picture.Add<LoadingImageControl1>().imagebg = picture;
        picture.Add<LoadingImageScale>();
        test.World.Step();
        Assert.Equal((new Vector2(720, 180), new Vector2(1.125f)), (picture.Get<Frame>()!.Size, picture.LocalScale));
    }
}
