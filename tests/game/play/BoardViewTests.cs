namespace Zintaro.Tests;

/// <summary>What a level draws around its pieces when there is a scene to see it in.</summary>
public sealed class BoardViewTests : IDisposable
{
    readonly Play _play = new(string.Join('\n', Enumerable.Repeat(".........", 9)));

    GameManager Loop => _play.Loop;

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_level_lays_its_floor_and_shows_it_whole()
    {
        Assert.Equal(81, _play.World.Scenes.FindAll<CellBackgroundControl>().Count);
        Assert.True(PlayNewSceneObjs.instance!.GameCamera!.Seen.Contains(new Rect(-0.75f, -0.75f, 8.75f, 8.75f)));
    }

    [Fact]
    public void A_tall_board_appears_up_to_its_last_row()
    {
        using var play = new Play(string.Join('\n', Enumerable.Repeat(".........", 14)));
        play.World.Run(1);
        foreach (var jewel in play.Loop.poolManager.GetVisiableJewelList())
            Assert.Equal(1, jewel.Object.GetBelow<SpriteView>()!.Alpha);
    }

    [Theory]
    [InlineData(2, "yellow")]
    [InlineData(1, "pink")]
    public void A_dye_sprays_in_its_own_colour(int column, string color)
    {
        using var play = new Play("""
            b p y b
            p y b p
            r g p y
            """);
        var dye = play.Level.GetJewel(column, 0)!;
        dye = dye.SetPowerUp(GameEnum.powerUpType.DYE) ?? dye;
        dye.OnHit(new JewelHit());
        Assert.True(play.World.RunUntil(() => play.World.Scenes.Find("Dye_Color") is not null, 1));
        Assert.Equal($"special_dye_{color}", play.World.Scenes.Find("Dye_Color")!.Get<SpriteView>()!.Sprite!.Name);
    }

    [Fact]
    public void Every_piece_of_a_level_has_a_picture()
    {
        using var play = new Play("""
            r g b p y o
            g w r g b p
            b r g w r g
            p y o r g b
            """);
        Assert.All(play.Loop.poolManager.GetJewels().Where(static piece => piece.IsActive), static piece => Assert.NotNull(piece.JewelPic?.Sprite));
    }

    [Fact]
    public void Blasts_light_the_cells_that_they_reach_and_no_others()
    {
        Send(EventNames.EVENT_BOOM_CELL_HIGHLIGHTEFF, 4, 4, false);
        Assert.Equal(25, Flashes().Count);
        _play.World.Run(0.6);
        Assert.Empty(Flashes());

        Send(EventNames.EVENT_BOOM_CELL_HIGHLIGHTEFF, 0, 0, true);
        Assert.Equal(6, Flashes().Count);
        _play.World.Run(0.6);

        Send(EventNames.EVENT_ADDCELL_HIGHLIGHT, 7, 2, true);
        _play.World.Run(0.09);
        Assert.Equal([6, 7, 8], Flashes().Select(flash => (int)flash.Position.X).Order());
        _play.World.Run(0.06);
        Assert.Equal([5, 6, 7, 8], Flashes().Select(flash => (int)flash.Position.X).Order());
    }

    [Fact]
    public void A_chain_of_blasts_shakes_the_screen_once_in_a_while()
    {
        var camera = PlayNewSceneObjs.instance!.GameCamera!.Object;
        var place = camera.Position;
        _play.World.Run(1);
        Loop.ShakeByTweenEffect(0.1f, 60);
        Assert.True(Shakes());
        Loop.ShakeByTweenEffect(0.1f, 60);
        Assert.False(Shakes());
        Loop.ShakeByTweenEffect(0.1f, 60, ignoreWaitTime: true);
        Assert.True(Shakes());

        Loop.ShakeByTweenEffect2(0.1f, 60, 1, 1, 0.1f, 60, 1, 1);
        _play.World.Run(1);
        Loop.ShakeByTweenEffect3();
        Assert.False(Shakes());
        Send(EventNames.EVENT_SET_SHAKE_ORB_WAITTIMEBOO, false);
        _play.World.Run(1);
        Send(EventNames.EVENT_SHAKE_SCREEN, 0.1f, 60, 1f, 1f);
        Assert.True(Shakes());
        Assert.Equal(place, camera.Position);

        bool Shakes()
        {
            _play.World.Run(0.05);
            var shaken = camera.Offset != Vector2.Zero;
            _play.World.Run(0.1);
            return shaken;
        }
    }

    [Fact]
    public void Plain_jewels_shine_through_an_effect_that_passes_over_them()
    {
        var jewel = Loop.level.GetJewel(4, 4, skipIceCover: false)!;
        var picture = jewel.JewelPic!;
        var order = picture.Order;
        var effect = new SceneObject("effect");
        effect.Add<Area>();
        effect.Add<EffectAnimation>();

        Assert.Equal(order + 200, OrderAt(jewel.Position));
        jewel.SetPowerUp(GameEnum.powerUpType.LINE);
        Assert.Equal(order, OrderAt(new Vector3(20, 0, 0)));
        Assert.Equal(order, OrderAt(jewel.Position));

        int OrderAt(Vector3 place)
        {
            effect.Position = place;
            _play.World.Run(0.05);
            return picture.Order;
        }
    }

    List<SceneObject> Flashes() =>
        [.. _play.World.Scenes.FindAll<EffectManager>().Select(effect => effect.Object).Where(effect => effect.Name.StartsWith("CellHighlight"))];

    static void Send(string cmd, params object?[] payload) => EventSystem.Instance.PushSynchronizationEvent(cmd, payload);
}
