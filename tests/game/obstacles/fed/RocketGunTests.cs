using static Zintaro.Tests.FedField;

namespace Zintaro.Tests;

public sealed class RocketGunTests
{
    [Fact]
    public void Help_for_a_failing_player_never_takes_its_colour_away()
    {
        using var field = new FedField("272 RG_T=3");
        QvMapData.Instance.dropDecayNum = PoolManager.POINT_PER_COLOR;
        for (var seed = 1; seed <= 30; seed++)
        {
            field.Play.World.Random.Reseed(seed);
            EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_GAMEMANAGER_SPAWN_COMPLETE, false);
            var pool = field.Play.Loop.poolManager.GetCurrentLevelColorPool();
            Assert.Equal((4, true), (pool.Count, pool.Contains(jewelColor.blue)));
        }
    }

    [Theory]
    [InlineData(1, "2,4 2,5 2,6")]
    [InlineData(2, "2,2 2,1 2,0")]
    [InlineData(3, "1,3 0,3")]
    [InlineData(4, "3,3 4,3 5,3 6,3")]
    [InlineData(7, "2,4 2,5 2,6")]
    public void It_strikes_each_cell_to_the_edge_and_its_number_stands_upright(int direction, string cells)
    {
        using var field = new FedField($"270 RG_D={direction} RG_T=1 at=2,3");
        using var frozen = Freeze();
        Assert.Equal(0, Gun.Get<RocketGunTextCtrl>()!.targetNumText.Object.Rotation, 0.01);
        var hits = Strikes();
        field.Load();
        field.Until(() => Turn.Holders.Count() == 1);
        Assert.Equal(cells, string.Join(' ', hits.Select(hit => $"{hit.column},{hit.row}")));
        field.Wait(0.5f);
        Assert.All(hits, hit => Assert.Null(field.Level.GetJewel(hit.column, hit.row)));
        Assert.True(field.Level.IsCellEmpty(2, 3));
        field.Until(() => Gun.IsDestroyed);
    }

    [Fact]
    public void One_that_nobody_sees_yet_takes_nothing()
    {
        using var play = new Play("""
            M g b p
            g b p r
            b p r g
            r g b p
            g b p r
            G p r g

            legend:
            M 113
            G 270 RG_T=2

            screens: 0-2 3-5
            """);
        var flights = play.World.Scenes.FindAny<FlyGoManager>()!;
        Assert.False(flights.CreateFlyJewelToRocketGun("red", default));

        play.Use(BoosterNames.Hammer, 0, 5);
        Assert.True(play.World.RunUntil(() => Gun.inView, 10));
        Assert.True(flights.CreateFlyJewelToRocketGun("red", default));
    }

    [Theory]
    [InlineData(GameModes.Play)]
    [InlineData(GameModes.Hint)]
    public void It_is_full_when_the_jewels_are_sent_and_counts_them_as_they_arrive(GameModes mode)
    {
        using var field = new FedField("272 RG_T=3");
        using var frozen = Freeze();
        field.Play.Loop.GameMode = mode;
        var number = Gun.Get<RocketGunTextCtrl>()!.targetNumText;
        Assert.Equal([false, true, true, true, false], new[] { "red", "blue", "blue", "blue", "blue" }.Select(field.Load));
        Assert.Equal((true, "3", 0f), (Gun.GetFull(), number.Text, Gun.Bar.Fill));

        field.Until(() => number.Text == "1");
        Assert.Equal((2 / 3f, false), (Gun.Bar.Fill, Gun.IsShooted));
        field.Until(() => Gun.IsShooted);
    }

    [Fact]
    public void Each_shot_has_its_own_number_and_the_parts_of_a_boulder_outlast_it()
    {
        using var field = new FedField("270 RG_D=4 RG_T=1 | 270 RG_D=4 RG_T=1 at=0,3 | 115 at=2,0 | 143 at=5,0 | 145 at=5,0");
        using var frozen = Freeze();
        var hits = Strikes();
        field.Load();
        field.Load();
        field.Until(() => Turn.Holders.Count() == 1);
        Assert.Equal([(0, 1), (3, 2)], hits.Select(hit => (hit.row, hit.mortalStrikeIndex)).Distinct());
        Assert.Equal(itemType.WALL, field.Level.GetBlockAtLocation(3, 0)?.itemType);
        Assert.Null(field.Level.GetBlockAtLocation(5, 0));
    }

    [Theory]
    [InlineData("202 at=2,0", "2,0 3,0 4,0 5,0 6,0")]
    [InlineData("202 at=2,0 | 143 at=4,0", "2,0 3,0")]
    [InlineData("202 at=2,1", "2,1")]
    public void A_shot_carries_lawn_from_jewel_to_jewel(string elements, string lawn)
    {
        using var field = new FedField($"270 RG_D=4 RG_T=1 | {elements}");
        Fire(field);
        Assert.Equal(lawn, GroundField.Cells(field.Play, LawnHandle.Instance.HasLawn));
    }

    [Fact]
    public void A_shot_frees_a_cat_from_a_closed_bag()
    {
        using var field = new FedField("270 RG_D=4 RG_T=1 | 286 at=3,0", "CatBackpack 9");
        Fire(field);
        Assert.Equal(8, GroundField.Missing(field.Play, TargetType.CatBackpack));
    }

    [Fact]
    public void A_shot_survives_a_pause_and_leaves_nothing_to_the_next_level()
    {
        using var field = new FedField("270 RG_T=1 | 191 at=0,6");
        field.Load();
        field.Until(() => Gun.IsShooted);
        field.Play.Pause(60);
        field.Play.Settle();
        new StillBoard(field.Play).Check();
        Assert.Equal(98, field.Level.GetLevelTargetInfo(TargetType.Skull)!.GetLastNum());

        field.Play.OpenAgain();
        field.Load();
        field.Until(() => field.Level.GetBlockAtLocation(0, 0) is null);
        field.Play.OpenAgain();
        Assert.Equal((0, false), (EleRocketGun.attackIndex, Turn.IsHeld));
    }

    [Fact]
    public void A_target_that_the_shot_meets_after_the_last_move_still_wins()
    {
        using var field = new FedField("270 RG_T=1 | 191 at=0,6", "Skull 1");
        field.Load();
        Assert.Equal(levelResult.suc, field.EndWithoutMoves());
    }

    [Fact]
    public void A_gun_that_asks_for_nothing_is_refused_and_in_play_asks_for_one()
    {
        using var field = new FedField("270 RG_T=0");
        Assert.Single(field.Play.Lines, line => line.Text.Contains("fewer than 1 jewel"));
        Assert.Equal(1, Gun.GetLastNum());
    }

    [Fact]
    public void Guns_walls_and_bowls_together_take_few_draw_calls()
    {
        using var field = new FedField(string.Join('|', Enumerable.Range(0, 6).Select(c => $"{270 + c} RG_T=2 at={c},0 | 259 at={c},1"))
            + "| 320 CI=140 size=2x2 at=0,2 | 320 CI=15 size=3x1 at=3,2", "DogFood 9");
        field.Until(() => !field.Play.Loop.headerTargetIsShowing);
        var frame = new DrawList();
        field.Play.World.Drawing.Draw(frame);
        Assert.True(frame.Batches.Length < 12, string.Join('\n', frame.Batches.ToArray().Select(batch => batch.Texture.Name)));
    }

    static void Fire(FedField field)
    {
        field.Load();
        GroundField.RunStill(field.Play, 5);
    }

    static List<CellHit> Strikes()
    {
        List<CellHit> hits = [];
        EventSystem.Instance.RegisterEventHandle([EventNames.EVENT_GAMEMANAGER_ONHIT], (_, p) => hits.Add(CellHit.Read(p)!.Value));
        return hits;
    }
}
