namespace Zintaro.Tests;

/// <summary>Obstacles and boosters change pieces whenever they like. The board comes to rest all the same.</summary>
public class DisturbedBoardTests
{
    const string Board = """
        r g b g r g b g
        g r r b g b g r
        b g b r b r g b
        r g b g r g b g
        g b r b g b g r
        b g b g b r g b
        """;

    const int Games = 100, Rounds = 6, DisturbancesEach = 12;

    [Fact]
    public void A_piece_that_vanishes_while_nothing_moves_makes_room()
    {
        using var play = new Play(Board);
        play.Level.GetJewel(3, 0)!.DestroySelf();
        play.Settle();
        Assert.NotNull(play.Level.GetJewel(3, 0));
    }

    /// <summary>The two sets of jewel motion fall in different ways.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whatever_is_done_to_pieces_each_comes_to_rest_in_its_cell(bool firstMotion) =>
        Parallel.For(1, Games + 1, new ParallelOptions { MaxDegreeOfParallelism = 4 }, seed =>
        {
            using var play = new Play(Board, moves: 1000, seed);
            Engine.Instance.engineConfig.SetJewelMoveConfig(firstMotion);
            var (hand, still) = (new Rng(seed), new StillBoard(play));
            for (var round = 0; round < Rounds && play.Result is null; round++)
            {
                var done = "";
                for (var i = 0; i < DisturbancesEach; i++)
                {
                    if (play.Level.GetJewelInView(hand.Range(0, 8), hand.Range(0, 6)) is { } piece)
                        done += $" {Disturb(play, piece, hand)} {piece.column},{piece.row}";
                    play.World.Run(hand.Range(0, 0.7f));
                }

                play.ComeToRest();
                try
                {
                    still.Check(lingers: false);
                }
                catch (Exception e)
                {
                    throw new InvalidOperationException($"Seed {seed}:{done}\n{e.Message}");
                }
            }
        });

    static string Disturb(Play play, Qv_Jewel piece, Rng hand)
    {
        switch (hand.Range(0, 7))
        {
            case 0:
                piece.OnHit(new JewelHit { isEffectHit = hand.Range(0, 2) == 0 });
                return "hit";
            case 1:
                piece.DestroySelf();
                return "gone";
            case 2 when piece is { IsLanded: true, isdestroyed: false }:
                piece.SetPowerUp(ClashHand.Kinds[hand.Range(0, ClashHand.Kinds.Length)], hand.Range(0, 2) == 0);
                return "special";
            case 3 when piece.PowerUp == powerUpType.NONE:
                piece.SetShellIceLevel(hand.Range(0, 3));
                return "ice";
            case 4:
                EventSystem.Instance.PushSynchronizationEvent(EventNames.DELAY_NOMOVECHECK_THING_HAPPEN, 1);
                play.Loop.After(hand.Range(0f, 1f), static () => EventSystem.Instance.PushSynchronizationEvent(EventNames.DELAY_NOMOVECHECK_THING_HAPPEN, -1));
                return "reaction";
            case 5:
                play.Loop.UpdateAllJewel();
                return "mixed";
            default:
                play.Loop.Swipe(piece, (Actions)hand.Range(0, 4));
                return "swap";
        }
    }
}
