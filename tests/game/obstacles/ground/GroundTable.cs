using static Zintaro.Tests.GroundField;

namespace Zintaro.Tests;

/// <summary>Which cells take lawn, and which sewage.</summary>
public class GroundTable
{
    [Theory]
    [InlineData("a jewel", "15", true, true)]
    [InlineData("a special piece", "26", true, true)]
    [InlineData("an egg", "128", true, true)]
    [InlineData("a lily pad", "103", true, true)]
    [InlineData("a tank", "198", true, true)]
    [InlineData("a drop block", "195", false, true)]
    [InlineData("a rock mine", "285", false, true)]
    [InlineData("a crate", "143", false, true)]
    [InlineData("a chain", "153", false, true)]
    [InlineData("a cloud", "145", false, true)]
    [InlineData("lawn", Lawn, false, false)]
    [InlineData("sewage", Sewage, false, false)]
    [InlineData("ice", "107", false, false)]
    public void A_cell_with(string what, string element, bool takesLawn, bool takesSewage)
    {
        using var play = Open($"{Lawn} | {element} at=3,3");
        Assert.Equal((what, takesLawn, takesSewage), (what, Takes(play).Lawn, Takes(play).Sewage));
    }

    [Theory]
    [InlineData(itemType.HITJEWELCREATER)]
    [InlineData(itemType.MOLE)]
    [InlineData(itemType.PUFFER)]
    [InlineData(itemType.SHARK)]
    [InlineData(itemType.FIREBASKET)]
    [InlineData(itemType.SWITCH)]
    [InlineData(itemType.PUZZLE)]
    [InlineData(itemType.DOGEND)]
    public void A_cell_to_which_no_jewel_comes_takes_neither(itemType kind)
    {
        using var play = Open($"{Lawn} | 140 at=3,3");
        play.Level.GetMiddleBlockAtLocation(Middle, Middle)!.itemType = kind;
        Assert.Equal((false, false), Takes(play));
    }

    [Fact]
    public void A_squirrel_keeps_sewage_out_once_it_is_home_for_good()
    {
        using var play = Open("232 line=5> at=2,0 | 233 at=3,0");
        Assert.True(Takes(play, 2, 0).Sewage);
        play.Earn(play.Mover(2, 0));
        play.SettleClean();
        Assert.Equal((true, false), (play.Mover(3, 0).complete, Takes(play, 3, 0).Sewage));
    }

    [Fact]
    public void Holes_belts_covers_and_ghost_walls_take_neither()
    {
        using var play = new Play("- . . . .\n. . . . .\n. . . . .\n. . . . .\nL . . . .\n\nconveyor:\n.....\n.....\n>>>>>\n.....\n.....\n\nlegend:\nL 202");
        play.Level.levData.beCover[1, 1] = QvMapData.Instance.ghostWallCover[3, 1] = true;
        const string free = "1,0 2,0 3,0 4,0 0,1 2,1 4,1 0,3 1,3 2,3 3,3 4,3 1,4 2,4 3,4 4,4";
        Assert.Equal(free, Cells(play, (c, r) => !play.Level.CanLeavesSpreadAtLocation(c, r)));
        Assert.Equal(free, Cells(play, SewageHandle.Instance.CanAddSewage));
        Assert.Equal((false, false), Takes(play, 5, -1));
    }

    [Theory]
    [InlineData("202 | 107", "in the cell 0,0 lawn shares its cell with ice or sewage")]
    [InlineData("202 | 1770", "in the cell 0,0 lawn shares its cell with ice or sewage")]
    [InlineData("201 | 107 at=2,0", "in the cell 0,0 a penguin lies under no ice")]
    [InlineData("201 | 107 at=1,1", "")]
    public void The_level_check_says(string elements, string fault)
    {
        using var test = new TestWorld();
        ItemConfigsLoader.Install();
        var level = BoardText.Read(". . .\n. . .\n. . .");
        new Stamp(elements).Put(level, 0, 0);
        Assert.Equal(fault, string.Concat(LevelCheck.ElementFaults(level)));
    }

    [Fact]
    public void In_a_lesson_a_match_melts_ice_and_clears_sewage()
    {
        using var play = Open("107 at=0,3 | 1770 at=1,3");
        using var _ = Turn.Hold("the test", Holding.Pieces);
        play.Loop.GameMode = GameModes.Hint;
        Match(play);
        play.World.Run(2);
        Assert.Equal((null, 0), (QvMapData.Instance.GetUnderGroundAtLocation(0, 3), SewageHandle.Instance.sewageCount));
    }

    [Fact]
    public void A_still_board_draws_all_its_ground_in_one_call()
    {
        string[] grounds = [Lawn, Sewage, "107", "108"];
        var all = from c in Enumerable.Range(0, 7) from r in Enumerable.Range(0, 7) select $"{grounds[(c + r) % grounds.Length]} at={c},{r}";
        using var play = Open($"{string.Join(" | ", all)} | 200 at=3,3 | 200 at=0,2 | 196 at=3,5", "Penguin 2, sewage 1, Ice 9");
        play.World.RunUntil(() => !play.Loop.headerTargetIsShowing);
        play.World.Run(3);
        var frame = new DrawList();
        play.World.Drawing.Draw(frame);

        var lawn = PictureNames.Find("lawn")!.Texture;
        Assert.InRange(frame.Batches.ToArray().First(batch => batch.Texture == lawn).QuadCount, 7 * 7, int.MaxValue);
        Assert.InRange(frame.Batches.Length, 1, 11);
    }

    static (bool Lawn, bool Sewage) Takes(Play play, int c = Middle, int r = Middle) =>
        (!play.Level.CanLeavesSpreadAtLocation(c, r), SewageHandle.Instance.CanAddSewage(c, r));
}
