namespace Zintaro.Tests;

public sealed class OutlineTests : IDisposable
{
    readonly LevelWorld _test = new();

    public void Dispose() => _test.Dispose();

    // The pieces of the frame: straight ones on sides, straight ones on points, outer corners, inner corners.
    [Theory]
    [InlineData("x", 4, 0, 4, 0)]
    [InlineData("xxx/xxx", 10, 6, 4, 0)]
    [InlineData("x./xx", 8, 2, 5, 1)]
    [InlineData("x./.x", 8, 0, 6, 2)]
    [InlineData("xo/xx", 8, 2, 5, 1)]
    [InlineData("xxx/x.x/xxx", 16, 8, 4, 4)]
    public void A_frame_closes_around_every_shape(string board, int sides, int runs, int outer, int inner)
    {
        new LevelBackgroundDisplay().CreateBackGround(Boards.Draw(board), inEditor: true);

        var pieces = Pieces();
        Assert.Equal((sides, runs), (pieces.Count(p => p.Name == "edge" && IsSide(p)), pieces.Count(p => p.Name == "edge" && !IsSide(p))));
        Assert.Equal((outer, inner), (pieces.Count(p => p.Name == "cornerout"), pieces.Count(p => p.Name == "cornerin")));
        Assert.Equal(pieces.Count, pieces.Select(p => (p.Name, p.X, p.Y, p.Turn)).Distinct().Count());
    }

    [Fact]
    public void An_inner_corner_lies_in_the_missing_cell()
    {
        foreach (var (board, turn) in new[] { ("x./xx", 0), (".x/xx", 90), ("xx/.x", 180), ("xx/x.", 270) })
        {
            var display = new LevelBackgroundDisplay();
            display.CreateBackGround(Boards.Draw(board), inEditor: true);
            Assert.Equal((0.5f, 0.5f, turn), Assert.Single(Pieces(), p => p.Name == "cornerin") is var corner ? (corner.X, corner.Y, corner.Turn) : default);
            display.ClearAllNode();
            _test.World.Step();
        }
    }

    [Fact]
    public void Tiles_alternate_and_holes_are_filled_but_not_in_the_editor()
    {
        var display = new LevelBackgroundDisplay();
        var level = Boards.Draw("xxxx/x.ox/xxxx");
        var nodes = display.CreateBackGround(level, inEditor: false);
        Assert.Equal(["cellBackground1", "cellBackground2", "cellBackground1"], nodes.Take(3).Select(node => node!.Template!.Name));
        Assert.Null(display.GetNode(2, 1));
        Assert.Equal((1, 1), (Count("cellBackground3"), Count("cellBackground5")));

        display.ShowHide(false);
        Assert.Equal((0, 1, 1), (Count("cellBackground1"), Count("cellBackground3"), Count("cellBackground5")));

        display.CreateBackGround(level, inEditor: true);
        _test.World.Step();
        Assert.Equal((1, 0), (Count("cellBackground3"), Count("cellBackground5")));
    }

    [Fact]
    public void The_kerb_of_a_field_goes_with_it_and_leaves_its_blocks()
    {
        var border = new BorderDisplay();
        border.Create(Boards.Cells("x./xx"));
        Assert.Equal(
            ["bottom 3", "center 2", "leftBootmOutCorner 2", "leftTopInCorner 1", "leftTopOutCorner 3", "leftright 5", "top 2"],
            Pieces().CountBy(p => p.Name).Select(p => $"{p.Key} {p.Value}").Order(StringComparer.Ordinal));
        border.Reset();
        _test.World.Step();
        Assert.Empty(Pieces());
        Assert.Null(_test.World.Scenes.Find("soilboarder 0-0"));

        var block = new SceneObject("soil").Add<Soil>();
        border.Create([block]);
        Assert.Equal(8, block.Object.Children.Count);
        border.Reset();
        _test.World.Step();
        Assert.False(block.IsDestroyed);
        Assert.Equal(0, block.Object.Children.Count);
    }

    int Count(string template) => _test.World.Scenes.FindAll<CellBackgroundControl>().Count(tile => tile.Object.Template!.Name == template);

    static bool IsSide((string Name, float X, float Y, int Turn) piece) => piece.X == MathF.Floor(piece.X) || piece.Y == MathF.Floor(piece.Y);

    /// <summary>All pieces that lie around cells, with their places.</summary>
    List<(string Name, float X, float Y, int Turn)> Pieces() =>
    [
        .. from view in _test.World.Scenes.FindAll<SpriteView>()
           where view.Object.Parent is not null && view.Get<CellBackgroundControl>() is null
           select (view.Object.Template!.Name, view.Position.X, view.Position.Y, (int)view.Object.LocalRotation),
    ];

    sealed class Soil : Block
    {
        public override void OnHit(in HitArgs hit)
        {
        }
    }
}
