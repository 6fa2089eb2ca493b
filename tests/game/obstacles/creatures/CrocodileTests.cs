namespace Zintaro.Tests;

public class CrocodileTests
{
    [Fact]
    public void It_swallows_one_jewel_which_counts_for_nothing_and_the_cell_fills_again()
    {
        using var meadow = new Meadow("g b p g b p O", "O 15", "orange 99");
        var jewel = meadow.Play.Level.GetJewel(6, 0)!;
        var scale = jewel.Object.LocalScale;
        Chrocodile.Below(6, 0);
        meadow.World.Run(0.3);
        Assert.True(jewel.Position.Y < -0.3f && Turn.Holds(Holding.Swaps));
        Assert.True(meadow.World.RunUntil(() => !Turn.IsHeld, 1));
        meadow.Play.Settle();
        Assert.Equal((99, scale), (meadow.Missing(VoZurovaRevevo.GameEnum.TargetType.orange), jewel.Object.LocalScale));

        var next = meadow.Play.Level.GetJewel(6, 0)!;
        meadow.World.Run(3);
        Assert.Equal(("yellow", new Vector3(6, 0, 0)), (next.color, next.Position));
        new StillBoard(meadow.Play).Check();
    }

    [Fact]
    public void Below_a_crate_it_waits_for_a_move_and_eats_what_lies_there_then()
    {
        using var meadow = new Meadow("C b p g b p y", "C 140", "red 999");
        Chrocodile.Below(0, 0);
        Assert.False(meadow.World.RunUntil(Eats, 2));
        meadow.Match();
        Assert.True(meadow.World.RunUntil(Eats, 10));
        meadow.World.Run(1);
        meadow.Play.Settle();
        new StillBoard(meadow.Play).Check();
    }

    [Theory, InlineData(0.05), InlineData(0.25)]
    public void A_jewel_that_is_hit_between_its_jaws_leaves_the_board_sound(double after)
    {
        using var meadow = new Meadow("g b p g b p y", "O 15", "red 999");
        Chrocodile.Below(6, 0);
        meadow.World.Run(after);
        meadow.Play.Level.GetJewel(6, 0)!.OnHit(new JewelHit());
        meadow.World.Run(1);
        meadow.Play.Settle();
        new StillBoard(meadow.Play).Check();
    }

    static bool Eats() => Turn.Holders.Contains("crocodile");
}
