namespace Zintaro.Tests;

public sealed class BoardEffectTests : IDisposable
{
    readonly LevelWorld _test = new();

    World World => _test.World;

    public void Dispose() => _test.Dispose();

    [Fact]
    public void A_state_player_is_told_one_value_a_step_and_never_an_old_one_last()
    {
        Errors.Expect("There is no clip");
        var player = new SceneObject("snail").Add<StatePlayer>();
        player.Table = new StateTable { { "rest", "jump", "jump" }, { "jump", "rest", "lives=1" }, { "jump", "fly", "lives=3" }, { "fly", "rest", "lives=1" } };
        player.Play("rest");
        var handle = player.Object.Add<AnimatorHandle>();
        handle.Init(player);
        handle.SetInteger("lives", 1);
        handle.SetInteger("lives", 3);
        handle.SetTrigger("jump");
        World.Step();
        Assert.Equal("jump", player.State);
        World.Step();
        Assert.Equal("fly", player.State);
        World.Run(0.1);
        Assert.Equal("fly", player.State);
    }

    [Fact]
    public void A_spawner_shows_at_most_three_of_its_elements_and_none_when_its_list_is_empty()
    {
        var spawner = SceneObject.From(World.Templates.Find("game/level/element/spawner")!).Get<Qv_SpawnCtrl>()!;
        var red = N_ItemConfigs.Instance.GetJewel("red", (int)powerUpType.NONE, 0)!.id;
        spawner.ShowIcon([red, red, red, red]);
        Assert.Equal(3, Icons());
        spawner.ShowIcon([red, -5]);
        Assert.Equal(1, Icons());
        spawner.ShowIcon([]);
        Assert.Equal(0, Icons());

        int Icons() => spawner.Object.GetAllBelow<SpriteView>().Count(view => view.Sprite?.Name == "jewel_red");
    }

    [Fact]
    public void A_touched_jewel_shines_until_it_is_released_and_a_lifted_one_comes_back_to_its_order()
    {
        var piece = SceneObject.From(World.Templates.Find("redJewel")!).Get<Qv_Jewel>()!;
        piece.SetColor("red");
        piece.itemConfig = N_ItemConfigs.Instance.GetJewel("red", 0, 0);
        piece.OnTouch();
        World.Run(0.05);
        Assert.InRange(piece.JewelPic!.Brightness, 0.07f, 0.14f);
        World.Run(0.1);
        Assert.Equal(0.15f, piece.JewelPic.Brightness);
        piece.OnTouchRelease();
        World.Run(0.12);
        Assert.Equal(0, piece.JewelPic.Brightness);

        var order = piece.JewelPic.Order;
        piece.SetJewelMaxAni();
        piece.SetJewelMaxAni();
        Assert.Equal(order + 100, piece.JewelPic.Order);
        piece.Object.Active = false;
        piece.Object.Active = true;
        Assert.Equal(order, piece.JewelPic.Order);
    }

    [Fact]
    public void A_piece_that_broke_is_whole_again_when_it_comes_back()
    {
        var piece = SceneObject.From(World.Templates.Find("redJewel")!).Get<Qv_Jewel>()!;
        piece.PlayAni("JewelBreak");
        World.Run(0.3);
        Assert.Equal(0, piece.JewelTipsAni!.Object.LocalScale.X);
        piece.Object.Active = false;
        piece.Object.Active = true;
        Assert.Equal(1, piece.JewelTipsAni.Object.LocalScale.X);
    }

    [Fact]
    public void Effects_on_a_piece_do_not_come_back_with_it()
    {
        var piece = SceneObject.From(World.Templates.Find("redJewel")!).Get<Qv_Jewel>()!;
        piece.AddEffect("synthesisMainJewelEnd", 2, jewelParent: true);
        piece.JewelTips();
        Assert.Equal(2, Effects());
        piece.DestroyJewel();
        piece.Object.Active = true;
        Assert.Equal(0, Effects());

        int Effects() => piece.Object.GetAllBelow<EffectManager>().Count;
    }

    [Fact]
    public void Each_piece_of_a_hint_has_a_light_of_its_own()
    {
        var (first, second) = (Piece(), Piece());
        first.JewelTips();
        first.HideTipes();
        second.JewelTips();
        first.JewelTips();
        Assert.Equal((1, 1), (Lights(first), Lights(second)));

        Qv_Jewel Piece() => SceneObject.From(World.Templates.Find("redJewel")!).Get<Qv_Jewel>()!;

        static int Lights(Qv_Jewel piece) => piece.Object.GetAllBelow<Qv_JewelMagicTipsControl>().Count(static light => light.Object.IsActive);
    }

    [Fact]
    public void A_lily_pad_shows_how_many_hits_it_still_takes()
    {
        var piece = Qv_Jewel.FurnishBody<Qv_Jewel>(new SceneObject("lily pad") { Active = false });
        piece.IsLilipad = true;
        piece.Object.Active = true;
        piece.SetItemConfig(N_ItemConfigs.Instance.GetItemConfig(1850)!);
        var shown = new List<string>();
        for (var hits = 3; hits >= 0; hits--)
        {
            piece.SetHitPoint(hits, true, null);
            shown.Add(piece.JewelPic!.Sprite!.Name);
        }

        Assert.Equal(["lily_pad_3", "lily_pad_2", "lily_pad_1", "lily_pad_1"], shown);
    }
}
