using Zintaro.Qa;
using static VoZurovaRevevo.GameEnum;
using static Zintaro.Tests.GuiHand;

namespace Zintaro.Tests;

public sealed class QaPanelTests
{
    const int Newest = 12;

    static TripleEngineData Player => TripleEngineData.instance;

    static Configure Settings => Configure.instance;

    static int FrameLimit => World.Current.Device.Window.FrameLimit;

    [Fact]
    public void No_stored_value_brings_anything_out_in_a_players_build()
    {
        string[] switches =
        [
            Configure.string_frameratemode, Configure.string_frame_custom, Configure.string_powersavingmode, Configure.string_selfrunlevel,
            Configure.string_drop_continuity, Configure.string_debugtool, Configure.string_repeatlevel, Configure.string_show_decinfo,
            Configure.string_show_fuuuinfo,
        ];
        string shipped;
        using (var plain = new Launch(Newest))
            shipped = GoThrough(plain);
        using var game = new Launch(Newest, store =>
        {
            Array.ForEach(switches, key => store.Set(key, 1));
            Array.ForEach(["gravity_add", "bounce_time", "drop_speed", "drop_gravity"], key => store.Set(key, 1f));
        });
        Assert.Equal(shipped, GoThrough(game));

        static string GoThrough(Launch game)
        {
            OpenSettings(game);
            Assert.False(game.World.Scenes.HaveGui);
            game.Enter(Newest);
            Pause(game);
            Assert.Equal((false, null, 0, false), (game.World.Scenes.HaveGui, Header.current!.DebugTools, FrameLimit, Settings.selfrunlevel));
            var fall = Engine.Instance.engineConfig.jewelMoveConfig;
            return $"{fall.drop_continuity} {fall.gravity_add} {fall.bounce_time} {fall.drop_speed} {fall.drop_gravity}";
        }
    }

    [Fact]
    public void Each_control_has_its_effect()
    {
        using var game = Tester();
        Assert.Equal(-1, PrefsWrap.GetInt(Configure.string_repeatlevel, -1));
        (Settings.OneLevelFailCur, Settings.curMaxLevelFail) = (3, 3);
        TripleGameData.Instance.UpdateVideoUseTimeInLevel();
        var overrides = TripleGameData.Instance.ABTEST_DEBUG_REMOTEVALUE;
        (string Steps, Func<object> Effect, object Wanted)[] table =
        [
            ("Coins", () => Player.playerCoin > 100_000, true),
            ("Lives", () => Settings.life >= 10, true),
            ("Boosters", () => TripleGameData.Instance.CheckPropsFree(propsType.windMillPre), true),
            ("Stars", () => Player.levelStatistics[20].star, 3),
            ("Clear failures", () => Settings.OneLevelFailCur + Settings.curMaxLevelFail, 0),
            ("Clear videos", () => PrefsWrap.GetInt(Configure.string_video_times_level), 0),
            ("Frames, Custom", () => (FrameLimit, Find("FrameCustomText").Text!), (45, "45")),
            ("30", () => (FrameLimit, Find("Custom").IsOn), (30, false)),
            ("No limit", () => (FrameLimit, Settings.frame_number), (0, -1)),
            ("FrameCustomText=0, Set rate", () => (Settings.frame_number, Sees("invalid")), (-1, true)),
            ("FrameCustomText=24, Set rate", () => (Stored(Configure.string_frame_custom), Stored(Configure.string_frameratemode)), (24, 24)),
            ("Custom", () => (FrameLimit, Find("60").IsOn), (60, true)),
            ("Width=0, Height=800, Set size", () => game.World.Device.Window.Resizes, 0),
            ("Width=450, Set size", () => game.World.Device.Window.WantedSize!, (450, 800)),
            ("Power saving", () => Stored(Configure.string_powersavingmode), 1),
            ("Log each level", () => Settings.selfrunlevel, false),
            ("Fill mode", () => Player.findFallPosMode, 0),
            ("toggle_debugtool", () => Stored(Configure.string_debugtool), 1),
            ("toggle_repeatlevel", () => Stored(Configure.string_repeatlevel), 1),
            ("toggle_show_dec", () => Stored(Configure.string_show_decinfo), 1),
            ("toggle_show_fuuu", () => Stored(Configure.string_show_fuuuinfo), 1),
            ("Continuous fall", () => Engine.Instance.engineConfig.jewelMoveConfig.drop_continuity, true),
            ("Fall, Gravity added=-1.5, OnClick_SetGravityAdd", () => EleMoveParams.Getgravity_add(), -1.5f),
            ("Gravity added=NaN, OnClick_SetGravityAdd", () => PrefsWrap.GetFloat("gravity_add"), -1.5f),
            ("Gravity region=2, OnClick_SetGravityRegion", () => EleMoveParams.Getgravity_region(), 2f),
            ("Gravity decay=3, OnClick_SetGravityAddNumMultiple", () => EleMoveParams.Getgravity_decay(), 3f),
            ("Bounce height=4, OnClick_SetBounceHeight", () => EleMoveParams.Getbounce_height(), 4f),
            ("Bounce time=5, OnClick_SetBounceTime", () => EleMoveParams.Getbounce_time(), 5f),
            ("Stop time=6, OnClick_SetDropStopTime", () => EleMoveParams.Getdrop_stop_time(), 6f),
            ("First speed=7, OnClick_SetDropSpeed", () => EleMoveParams.Getdrop_speed().Y, 7f),
            ("Gravity=8, OnClick_SetDropGravity", () => EleMoveParams.Getdrop_gravity(), 8f),
            ("Top speed=9, OnClick_SetDropSpeedMax", () => EleMoveParams.Getdrop_speed_max(), 9f),
            ("A/B", () => (overrides["m4_ab_character"], overrides["m4_jewel_move"], overrides["m4_ab_level"]), (1, 0, -1)),
            ("m_ABtestToggle2_2", () => overrides["m4_ab_background"], 2),
            ("m_ABtestToggle3_1", () => Player.dailyTaskABValue, 1),
            ("m_ABtestPlaySoundToggle_0", () => Player.PlaySound_ABValue, 0),
            ("m_ABtestVideoForItemToggle_1", () => Player.videoAdForItem, 1),
            ("Levels, Level=0, Jump", () => (Player.openedLevel, Find("Win with one star").IsEnabled), (Newest, false)),
            ("First level=3, Failures=x, Start the run", () => (Settings.AutoRunLevel, Player.openedLevel), (false, Newest)),
            ("Common, Common", () => Sees("Cheats"), false),
        ];
        foreach (var (steps, effect, wanted) in table)
        {
            Do(steps);
            game.World.Step();
            Assert.Equal((steps, wanted), (steps, effect()));
        }

        static int Stored(string key) => PrefsWrap.GetInt(key);
    }

    [Theory]
    [InlineData("Win with one star", 1)]
    [InlineData("Win with three stars", 3)]
    public void A_tester_jumps_to_a_level_and_wins_it_from_the_pause(string button, int stars)
    {
        using var game = Tester();
        Do("Levels, Level=900, Jump");
        game.World.Run(1);
        game.Enter(900);
        Pause(game);
        Do($"Levels, {button}");
        game.World.Run(15);
        Assert.Single(game.World.Scenes.FindAll<LevelEndWindow>());
        Assert.Equal((901, stars), (Player.openedLevel, Player.levelStatistics[900].star));
    }

    [Theory]
    [InlineData("From level=3, To level=4, Speed=1, Test passing")]
    [InlineData("First level=3, Start the run")]
    public void A_robot_takes_up_the_first_level(string steps)
    {
        using var game = Tester();
        Do($"Levels, {steps}");
        Assert.True(game.World.RunUntil(static () => GameManager.current is { UseStepNum: > 0 }, atMost: 60));
        Assert.Equal(3, QvGameData.CurrentLevel);
    }

    [Fact]
    public void The_settings_make_way_for_those_of_the_automatic_player()
    {
        using var game = Tester();
        Do("Levels, AI settings");
        game.World.Run(1);
        Assert.NotNull(game.World.Scenes.FindAny<ZintaroTools.AI_UIControl>());
        Assert.Null(game.World.Scenes.FindAny<UISettingsPopup>());
    }

    [Fact]
    public void The_test_error_is_logged_and_the_game_goes_on()
    {
        using var game = Tester();
        Errors.Expect("test exception please ignore");
        Press("Test error");
        game.World.Run(0.5);
        Assert.True(Sees("Cheats"));
    }

    [Fact]
    public void A_mail_needs_its_file_and_a_failed_one_is_said()
    {
        using var game = Tester("mailAccount=qa@example.org\nsupportMail=help@example.org");
        Assert.False(Find("Mail the log of levels").IsEnabled);
        File.WriteAllText(LevelLog.SelfRun.Path, "1");
        Press("Mail the log of levels");
        Assert.True(Sees("The mail was not sent"));
    }

    [Fact]
    public void The_overlays_follow_into_a_level_and_act_there()
    {
        using var game = Tester();
        Assert.False(Sees("Mail"));
        Do("Frame rate, Drawing, Draw calls, Particles, Level in play, Special pieces, Tool bar button, Print the board");
        Do("Print special pieces, Print the screen size, Steered drops, Season items, Print Info");
        Assert.False(Find("PrintMap").IsEnabled);
        game.Enter(Newest);
        game.World.Run(1);
        Do("PrintMap, ShowPowerUp, Print Screen, Add item count, Print Info, Column=-1, FindPath, AddPowerUpDropJewelColor");
        foreach (var line in (string[])["Sample:0, avg:0, max:0", "with:1080, height:1920", "l is null"])
            Assert.Contains(game.Log, one => one.Contains(line));
        Assert.DoesNotContain("Sample:0", game.Log.Last(line => line.Contains("Sample:")));
        Assert.True(Sees($"关卡ID:{Newest}"));

        foreach (var isShown in (bool[])[true, false])
        {
            game.Click(game.World.Scenes.FindAny<DebugToolButton>()!.Object);
            Assert.Equal(isShown, Header.current!.DebugTools!.Active);
        }

        Press("ShowPss");
        game.World.Run(0.3);
        Press("ShowPss");
        Assert.True(Sees("UsedMemory."));
        Press("ShowPss");
        Assert.False(Sees("UsedMemory."));
    }

    static Launch Tester(string settings = "") => OpenSettings(new Launch(Newest, settings: settings, isQA: true));

    static Launch OpenSettings(Launch game)
    {
        Assert.True(game.World.RunUntil(static () => MapScene.instance is not null && !Transition.IsUnderWay, atMost: 20));
        MapScene.instance!.SystemButtonClick();
        game.World.Run(1);
        Assert.NotNull(game.World.Scenes.FindAny<UISettingsPopup>());
        return game;
    }

    static void Pause(Launch game)
    {
        Header.current!.ShowPauseMenu();
        game.World.Run(1);
        Assert.Equal(GameModes.Paused, QvMapData.Instance.gameMode);
    }

    /// <summary>"Level=3, Jump" types into a field and presses a button.</summary>
    static void Do(string steps)
    {
        foreach (var step in steps.Split(", "))
        {
            if (step.Split('=') is [var label, var text])
                Type(label, text);
            else
                Press(step);
        }
    }
}
