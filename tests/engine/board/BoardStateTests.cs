namespace Zintaro.Tests;

public class BoardStateTests
{
    [Theory]
    [InlineData(0, 0, false, 2)]
    [InlineData(0, 0, true, 3)]
    [InlineData(4, 4, false, 4)]
    [InlineData(4, 4, true, 8)]
    public void Neighbours_stay_on_the_board(int col, int row, bool cross, int expected)
    {
        using var test = new LevelWorld();
        var cells = Board(9, 9).GetNeighborCells(col, row, cross);
        Assert.Equal(expected, cells.Distinct().Count());
        Assert.All(cells, cell => Assert.True(cell != new QvVector2Int(col, row) && cell.x >= 0 && cell.y >= 0));
    }

    [Fact]
    public void A_bomb_reaches_a_diamond_without_its_middle()
    {
        using var test = new LevelWorld();
        var board = Board(9, 9);
        Assert.All(board.GetNeighborCellsBombDiamond(4, 4, big: false), cell => Assert.InRange(Distance(cell), 1, 2));
        Assert.Equal(24, board.GetNeighborCellsBombDiamond(4, 4, big: true).Distinct().Count(cell => Distance(cell) is >= 1 and <= 3));
        Assert.Equal([new(0, 0), new(0, 1), new(1, 0), new(1, 1)], board.GetBombSquarePos(0, 0, 3));

        static int Distance(QvVector2Int cell) => Math.Abs(cell.x - 4) + Math.Abs(cell.y - 4);
    }

    [Fact]
    public void Two_mixed_cells_always_change_places()
    {
        using var test = new LevelWorld();
        for (var i = 0; i < 20; i++)
            Assert.Equal([new(2, 2), new(1, 1)], QvMapData.ShuffleNeighbors([new(1, 1), new(2, 2)]));
    }

    [Fact]
    public void Rings_grow_from_their_seeds()
    {
        Assert.Equal(6, QvMapData.CreateCenterToSides([new(5, 5), new(5, 0), new(0, 5), new(10, 5), new(5, 10)], out var rings));
        Assert.Equal((1, 2, 6), (rings[5, 5], rings[5, 6], rings[0, 0]));
        Assert.Equal(1, QvMapData.CreateCenterToSides(-1, 0, 11, 0, out rings));
        Assert.Equal(0, rings.Cast<int>().Sum());
    }

    [Fact]
    public void Places_for_thrown_pieces_are_spread_over_the_board()
    {
        using var test = new LevelWorld();
        var board = Board(7, 1);
        QvMapDataDelegate.Instance.IsCellEmpty = (_, _) => true;
        QvMapDataDelegate.Instance.IsBeCover = (_, _) => false;
        var cells = new QvVector2Int[3];
        for (var i = 0; i < 50; i++)
        {
            Assert.True(board.GetRandomEmptyCell(3, cells));
            Assert.InRange(cells[0].x, 0, 1);
            Assert.InRange(cells[1].x, 2, 3);
            Assert.InRange(cells[2].x, 4, 6);
        }

        QvMapDataDelegate.Instance.IsCellEmpty = (c, _) => c == 5;
        cells = [new(-1, -1), new(-1, -1), new(-1, -1)];
        Assert.True(board.GetRandomEmptyCell(3, cells));
        Assert.Equal([new(5, 0), new(-1, -1), new(-1, -1)], cells);
    }

    [Theory]
    [InlineData(2, 3, 3, 3, true)]
    [InlineData(3, 3, 2, 3, true)]
    [InlineData(2, 4, 2, 3, true)]
    [InlineData(2, 3, 2, 3, false)]
    [InlineData(2, 3, 3, 4, false)]
    [InlineData(2, 3, 4, 3, false)]
    public void A_rope_stands_between_two_neighbours(int c1, int r1, int c2, int r2, bool expected)
    {
        using var test = new LevelWorld();
        var board = Board(9, 9);
        Add(board, 2, 3, horizontal: false, canBeHit: 1);
        Add(board, 2, 3, horizontal: true, canBeHit: 1);
        Add(board, 3, 3, horizontal: false, canBeHit: 0);
        Assert.Equal(expected, board.ExistRopeWhichCanBeHitted(new(c1, r1), new(c2, r2)));
        Assert.False(board.ExistRopeWhichCanBeHitted(new(3, 3), new(4, 3)));
    }

    [Fact]
    public void A_cell_is_free_when_each_lock_was_taken_off()
    {
        using var test = new LevelWorld();
        var board = Board(9, 9);
        board.AddJumperLockCell(1, 1);
        board.AddJumperLockCell(1, 1);
        board.RemoveJumperLockCell(1, 1);
        Assert.True(board.IsJumperLockCell(1, 1));
        board.RemoveJumperLockCell(1, 1);
        Assert.False(board.IsJumperLockCell(1, 1));

        board.AddJumperLockCell(1, 1);
        Assert.False(Board(9, 9).IsJumperLockCell(1, 1));
    }

    [Fact]
    public void The_last_colour_is_remembered_only_when_asked_for()
    {
        using var test = new LevelWorld();
        var board = Board(9, 9);
        board.AddColorToDropColorDict(1, 1, jewelColor.pink);
        Assert.Equal(jewelColor.NONE, board.GetLastDropColor(1, 1));
        board.enableNoContinuousDrop = true;
        board.AddColorToDropColorDict(1, 1, jewelColor.pink);
        Assert.Equal(jewelColor.pink, board.GetLastDropColor(1, 1));
    }

    static QvMapData Board(int cols, int rows)
    {
        QvMapData.Instance.Init(1, cols, rows);
        return QvMapData.Instance;
    }

    static void Add(QvMapData board, int col, int row, bool horizontal, int canBeHit)
    {
        var rope = new Zintaro.Platform.SceneObject("rope").Add<Rope>();
        rope.Init(horizontal, col, row, 0, canBeHit);
        board.ropeDict[Utils.RopeCoordinate2Int(col, row, horizontal)] = rope;
    }
}
