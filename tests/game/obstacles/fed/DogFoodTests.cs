using static Zintaro.Tests.FedField;

namespace Zintaro.Tests;

public sealed class DogFoodTests
{
    [Fact]
    public void Bowls_are_coupled_to_those_beside_them()
    {
        using var field = new FedField("259 | 259 at=1,0 | 259 at=0,1 | 259 at=5,0 | 140 at=6,0");
        Assert.Equal(["^>", "v", "<", ""], Bowls.OrderBy(bowl => (bowl.column, bowl.row)).Select(bowl =>
            string.Concat(new[] { bowl.EdgeUp, bowl.EdgeDown, bowl.EdgeLeft, bowl.EdgeRight }.Zip("^v<>").Where(edge => edge.First.Active).Select(edge => edge.Second))));
    }

    [Theory]
    [InlineData(GameModes.Play)]
    [InlineData(GameModes.Hint)]
    public void Every_hit_brings_food_and_all_bowls_go_with_their_covers_when_there_is_enough(GameModes mode)
    {
        using var field = new FedField("259 | 259 at=4,0 | 145 at=4,0", "DogFood 4, Leaves 9");
        using var frozen = Freeze();
        field.Play.Loop.GameMode = mode;
        var target = field.Level.GetLevelTargetInfo(TargetType.DogFood)!;
        Hit(3);
        Assert.Equal((1, 3), (target.GetLastNum(), Turn.Holders.Count(who => who == "flight to a target")));
        field.Wait(2);
        Assert.DoesNotContain(Bowls, bowl => bowl.targetGot);

        // The second of them raises the notice again.
        Hit(2);
        field.Until(() => Turn.Holders.Count() == 1);
        Assert.Equal((null, null), (field.Level.GetBlockAtLocation(0, 0), field.Level.GetBlockAtLocation(4, 0)));
        Assert.Equal(8, field.Level.GetLevelTargetInfo(TargetType.Leaves)!.GetLastNum());
        field.Until(() => Bowls.TrueForAll(bowl => bowl.IsDestroyed));
    }

    [Fact]
    public void Without_its_target_a_bowl_goes_after_one_hit_and_the_turn_waits_for_that()
    {
        using var field = new FedField("259");
        Hit(1);
        field.Until(() => !Turn.IsHeld);
        Assert.Null(field.Level.GetBlockAtLocation(0, 0));
        field.Play.Settle();
        new StillBoard(field.Play).Check();
    }

    [Fact]
    public void A_cover_that_goes_with_its_bowl_after_the_last_move_and_a_pause_still_wins()
    {
        using var field = new FedField("259 | 259 at=4,0 | 145 at=4,0", "DogFood 1, Leaves 1");
        Hit(1);
        field.Play.OpenAgain();
        field.Wait(2);
        Assert.Equal((false, false), (Bowls[0].targetGot, Turn.IsHeld));

        Hit(1);
        field.Play.Pause(60);
        Assert.Equal(levelResult.suc, field.EndWithoutMoves());
    }

    static void Hit(int times)
    {
        for (var i = 0; i < times; i++)
            Bowls[0].OnHit(new HitArgs { neighborHit = true });
    }
}
