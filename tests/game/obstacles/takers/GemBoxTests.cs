using static Zintaro.Tests.TakerField;

namespace Zintaro.Tests;

public class GemBoxTests
{
    static readonly HitArgs[] AllCells = [new(), new() { row = 1 }, new() { column = 1 }, new() { column = 1, row = 1 }];

    [Fact]
    public void Each_cell_gives_one_gem_at_a_time_and_they_leave_one_after_the_other()
    {
        using var field = new TakerField(GemBox, "Gem 99");
        Assert.Equal(4, field.Taken([.. AllCells, .. AllCells]));
        var left = Enumerable.Range(1, 4).Select(gems =>
        {
            Assert.True(field.World.RunUntil(() => field.Missing(TargetType.Gem) == 99 - gems, 1));
            return field.World.Clock.Now;
        }).ToList();
        Assert.All(left.Zip(left.Skip(1)), pair => Assert.Equal(0.1, pair.Second - pair.First, 0.02));
    }

    [Fact]
    public void The_lid_takes_a_whole_blast_and_the_last_gem_frees_the_cells_at_once()
    {
        using var field = new TakerField("250 v1=9", "Gem 99");
        Assert.Equal((1, 4), (field.Taken(AllCells), field.Taken(AllCells)));
        var box = field.Standing!;
        Array.ForEach(AllCells, hit => box.OnHit(hit));
        Assert.All(AllCells, cell => Assert.Null(field.Play.Level.GetMiddleBlockAtLocation(cell.column, cell.row)));
        field.Settle();
        Assert.Equal(99 - 8, field.Missing(TargetType.Gem));
    }

    [Theory]
    [InlineData("250 v1=3", 3)]
    [InlineData("250 v1=9", 8)]
    [InlineData("250", 8)]
    public void A_level_may_ask_for_no_more_gems_than_its_boxes_hold(string box, int gems)
    {
        using var test = new TestWorld();
        ItemConfigsLoader.Install();
        Assert.Equal((true, false), (CanBeMet(gems), CanBeMet(gems + 1)));

        bool CanBeMet(int wanted)
        {
            var level = BoardText.Read($"+ + .\nK + .\n\nlegend:\nK {box}\n\ntargets: Gem {wanted}");
            return !LevelCheck.Faults(level).Any(fault => fault.Contains("can't give"));
        }
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(3, 3, 0)]
    [InlineData(12, 9, 1)]
    public void It_shows_as_many_pieces_as_it_has_room_for(int asked, int held, int warnings)
    {
        using var field = new TakerField($"250 v1={asked}");
        var box = field.Get<EleGemBox>();
        Assert.Equal((held, held), (box.HitLives, box.GemList.Count(piece => piece.Active)));
        Assert.Equal(warnings, field.Play.Lines.Count(line => line.Text.Contains("a gem box holds")));
    }
}
