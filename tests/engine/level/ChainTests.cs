namespace Zintaro.Tests;

/// <summary>Each case draws a board and where its pieces flow: in at i, through |, out at o, both at x; ! is fed by nothing.</summary>
public class ChainTests
{
    [Theory]
    [InlineData("a straight column", """
        .
        .
        .
        """, """
        i
        |
        o
        """)]
    [InlineData("below a hole nothing comes in, above it pieces stop", """
        . .
        - .
        . .
        """, """
        x i
        - |
        ! o
        """)]
    [InlineData("the top of the box is where pieces come in, not the top of the grid", """
        - - -
        - . .
        . . .
        """, """
        - - -
        - i i
        ! o o
        """)]
    [InlineData("gravity to the side comes from the side", """
        . . .
        . . .

        gravity:
        > > >
        < < <
        """, """
        i | o
        o | i
        """)]
    [InlineData("a river turns the corner", """
        . . .
        . - -
        . . .

        gravity:
        < < <
        v . .
        v > >
        """, """
        | | i
        | - -
        | | o
        """)]
    [InlineData("upside down", """
        . .
        . .

        gravity:
        ^ ^
        ^ ^
        """, """
        o o
        i i
        """)]
    [InlineData("a teleporter joins two ways over a gap", """
        . -
        . -
        - .
        - .

        trans:
        . -
        a -
        - A
        - .
        """, """
        i -
        | -
        - |
        - o
        """)]
    [InlineData("two exits of one entrance: both are fed, the first leads on", """
        . . .
        - - -
        . - .

        trans:
        . a .
        . . .
        A . A
        """, """
        x i x
        - - -
        o - o
        """)]
    [InlineData("a ring that nothing enters", """
        . .
        . .

        gravity:
        ^ >
        < v
        """, """
        | |
        | |
        """)]
    public void Pieces_flow_as_drawn(string what, string board, string flow)
    {
        using var test = new LevelWorld();
        var level = Play(BoardText.Read(board));
        Assert.Equal($"{what}\n{flow.ReplaceLineEndings("\n")}", $"{what}\n{BoardText.Draw(level.col, level.row, (c, r) => Letter(level, c, r))}");
    }

    [Fact]
    public void Only_the_shown_rows_of_a_tall_board_flow()
    {
        using var test = new LevelWorld();
        var level = Play(BoardText.Read(".\n.\n.\n."));
        level.UpdateGravity(1, 2);
        Assert.Equal("-\ni\no\n-", BoardText.Draw(1, 4, (c, r) => Letter(level, c, r)));
    }

    [Fact]
    public void A_cell_can_refuse_what_comes_in_and_what_goes_out()
    {
        using var test = new LevelWorld();
        var file = BoardText.Read(". .\n. .");
        file.ModifyExValue(0, 1, itemDataType.gravity, 1, 0);
        file.ModifyExValue(1, 0, itemDataType.gravity, 2, 0);
        var level = Play(file);
        Assert.Equal("! i\no |", BoardText.Draw(2, 2, (c, r) => Letter(level, c, r)));
    }

    [Fact]
    public void Spawners_and_exits_are_not_refilled_from_outside()
    {
        using var test = new LevelWorld();
        var level = Play(BoardText.Read("""
            . . .

            drop:
            S . .

            trans:
            . A .
            """));
        Assert.Equal([new(2, 0)], level.GetGravityDropList());
        Assert.True(level.HaveSpawn(0, 0));
    }

    [Theory]
    [InlineData("an open belt is a ring from its start to its end", "> > > .", "(0,0)start (1,0)none (2,0)end")]
    [InlineData("a belt without a neighbour is none", "> . . .", "")]
    [InlineData("a closed belt begins behind the cell that was looked at first", """
        ^ > >
        ^ . v
        < < v
        """, "(0,1)loop (0,2)none (1,2)none (2,2)none (2,1)none (2,0)none (1,0)none (0,0)loop")]
    [InlineData("two belts", """
        > >
        < <
        """, "(1,0)start (0,0)end | (0,1)start (1,1)end")]
    public void Belts_run_as_drawn(string what, string belts, string expected)
    {
        using var test = new LevelWorld();
        var level = Play(BoardText.Read($"{belts.Replace('>', '.').Replace('<', '.').Replace('v', '.').Replace('^', '.')}\n\nconveyor:\n{belts}"));
        var runs = level.conveyorStartList.Select(start =>
        {
            var cells = new List<string>();
            var cell = start;
            do
            {
                cells.Add($"({cell.col},{cell.row}){cell.category}");
                Assert.Same(cell, cell.next!.pre);
                cell = cell.next;
            }
            while (cell != start);
            return string.Join(' ', cells);
        });
        Assert.Equal($"{what}: {expected}", $"{what}: {string.Join(" | ", runs)}");
    }

    [Fact]
    public void Past_its_end_a_way_goes_on_in_the_scratch_node()
    {
        using var test = new LevelWorld();
        Play(BoardText.Read(".\n."));
        var (upper, lower) = (QvMapData.Instance.GetGravityInfo(0, 1)!, QvMapData.Instance.GetGravityInfo(0, 0)!);
        var scratch = new GravityInfo();
        Assert.Same(lower, GravityInfo.GetFakeNextGravityInfo(upper, scratch));
        Assert.Same(scratch, GravityInfo.GetFakeNextGravityInfo(lower, scratch));
        Assert.Equal((0, -1), (scratch.col, scratch.row));
        Assert.Same(lower, scratch.pre);
    }

    static LevelData Play(N_LevelConfig file)
    {
        var store = QvMapData.Instance;
        store.levConfig = file;
        store.Init(file.id, file.col, file.row);
        var level = new LevelData();
        level.Init(file.id, file);
        level.InitEle();
        return level;
    }

    static char Letter(LevelData level, int c, int r)
    {
        if (QvMapData.Instance.GetGravityInfo(c, r) is not { } node)
            return '-';
        var comesIn = level.IsInGravityDropList(c, r);
        var goesOut = node.next is null && level.GetIsGravityEnd(c, r);
        return (comesIn, goesOut) switch
        {
            (true, true) => 'x',
            (true, false) => 'i',
            (false, _) when node.pre is null => '!',
            (false, true) => 'o',
            _ => '|',
        };
    }
}
