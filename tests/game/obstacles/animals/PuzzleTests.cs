namespace Zintaro.Tests;

public class PuzzleTests
{
    [Fact]
    public void Each_piece_starts_turned_away_takes_one_hit_at_a_time_and_is_seen_upright_in_the_end()
    {
        using var meadow = new Meadow("A B C D E F G", "A 400, B 413, C 421, D 425, E 434, F 437, G 438", "Puzzle 7, red 999");
        var pieces = Enumerable.Range(0, 7).Select(meadow.At<ElePuzzle>).ToList();
        Assert.Equal([-270, -180, -90], pieces.Select(piece => piece.degree).Distinct().Order());
        var before = pieces[0].degree;
        meadow.Hit(0, wait: 0.4f);
        meadow.Hit(0);
        Assert.Equal(before + 90, pieces[0].degree);

        pieces.ForEach(piece => meadow.Solve(piece.column));
        meadow.Hit(0);
        Assert.Equal(0, meadow.Missing(TargetType.Puzzle));
        Assert.All(pieces, piece => Assert.Equal((piece.Solved[piece.index], 0), (piece.spriteRenderer!.Sprite, (int)MathF.Round(piece.spriteRenderer.Object.Rotation) % 360)));
    }

    [Fact]
    public void A_picture_of_crates_gives_way_to_them_and_leaves_the_other_picture_alone()
    {
        using var meadow = new Meadow("A B C g b p y", "A 440 v1=1, B 441 v1=1, C 440 v1=2", "Puzzle 3, Crate 3");
        var first = meadow.At<ElePuzzle>(0);
        meadow.Solve(2);
        meadow.Solve(0);
        Assert.Same(first, meadow.At<Block>(0));
        meadow.Solve(1);
        meadow.World.Run(0.6);
        Assert.All([0, 1, 2], column => Assert.Equal(140, meadow.At<EleCrate>(column).itemConfig!.id));
        Assert.Equal((0, false), (meadow.Missing(TargetType.Puzzle), first.spriteRenderer!.Object.IsActive));
    }

    [Theory]
    [InlineData("154", false)]
    [InlineData("144", true)]
    public void A_cirrus_holds_the_picture_back_and_a_cloud_does_not(string cover, bool solved)
    {
        using var meadow = new Meadow("A B p g b p y", "A 400, B 401", "red 999", change: level => new Stamp(cover).Put(level, 1, 0));
        meadow.Solve(0);
        Assert.Equal((solved, solved), (PuzzleHandle.Instance.IsPuzzleSolved(puzzelType.puzzle22, -1), PuzzleHandle.Instance.IsAllPuzzleSolved()));

        var before = meadow.At<ElePuzzle>(1).degree;
        meadow.Hit(1, by: powerUpType.LINE);
        Assert.Equal(before, meadow.At<ElePuzzle>(1).degree);
        meadow.Solve(1);
        Assert.True(meadow.At<ElePuzzle>(1).IsResolved());
    }

    [Theory]
    [InlineData(433, 0)]
    [InlineData(434, 1)]
    [InlineData(437, 1)]
    [InlineData(414, 0)]
    public void A_cirrus_on_a_piece_that_takes_no_cover_is_refused(int piece, int warnings)
    {
        using var play = GroundField.Open($"{piece} | 154");
        Assert.Equal(warnings, play.Lines.Count(static line => line.Text.Contains("a cirrus lies")));
        Assert.Equal(warnings == 0, ((ElePuzzle)play.Level.GetBlockAtLocation(0, 0)!).Cover is not null);
    }

    [Fact]
    public void A_chain_with_a_lock_takes_two_hits_and_the_middle_of_nine_takes_no_cover()
    {
        using var meadow = new Meadow("A B p g b p y", "A 430, B 434", "red 999");
        var (corner, middle) = (meadow.At<ElePuzzle>(0), meadow.At<ElePuzzle>(1));
        corner.AddChainLock();
        middle.AddChain();
        meadow.Hit(0);
        Assert.Equal((true, false), (corner.Cover is not null, middle.Cover is not null));
        meadow.Hit(0);
        Assert.Null(corner.Cover);
    }

    [Theory]
    [InlineData(true, levelResult.suc)]
    [InlineData(false, levelResult.lose)]
    public void The_last_move_wins_only_if_it_sets_the_last_piece_right(bool isLast, levelResult result)
    {
        using var meadow = new Meadow("A b p g b p B", "A 400, B 401", "red 3", moves: 1);
        if (isLast)
            meadow.Solve(6);
        while (meadow.At<ElePuzzle>(0).degree < -90)
            meadow.Hit(0);
        meadow.Match();
        Assert.True(meadow.World.RunUntil(() => meadow.Play.Result is not null, 30));
        Assert.Equal(result, meadow.Play.Result);
    }
}
