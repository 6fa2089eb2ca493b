using static VoZurovaRevevo.Triple.JumperLineDisplay.displayType;

namespace Zintaro.Tests;

public sealed class FloorTests : IDisposable
{
    readonly LevelWorld _test = new();

    public void Dispose() => _test.Dispose();

    [Theory]
    [InlineData(new[] { 205, 204, 203 }, new[] { startOrEnd_bottom, straightLine_vertical, startOrEnd_top })]
    [InlineData(new[] { 303, 403, 404 }, new[] { startOrEnd_right, corner_left2Top, startOrEnd_bottom })]
    [InlineData(new[] { 303 }, new[] { startOrEnd_top })]
    public void A_path_has_ends_and_bends(int[] cells, JumperLineDisplay.displayType[] shapes) =>
        Assert.Equal(shapes, JumperLineDisplay.GetDisplayInfo([.. cells]).Select(piece => piece.t));

    [Fact]
    public void The_floor_is_laid_with_the_tiles_that_it_is_given()
    {
        var floor = new LevelBackgroundDisplay();
        floor.Init();
        var own = floor.cellBackground;
        floor.cellBackground = [own[1], null, own[2], own[3]];
        var tiles = floor.CreateBackGround(Boards.Draw("xx"), inEditor: true);
        Assert.Equal(["cell_dark", null], tiles.Select(tile => tile?.Get<SpriteView>()!.Sprite!.Name));
    }

    [Fact]
    public void Paths_are_drawn_one_by_one_and_only_the_dogs_keeps_its_colours()
    {
        var display = new JumperLineDisplay();
        display.Display(new Dictionary<int, List<int>> { [1] = [1, 101], [2] = [], [5] = [3, 103, 203] });
        var root = _test.World.Scenes.Find(JumperLineDisplay.Root)!;
        Assert.Equal(5, root.Children.Count);
        var views = root.GetAllBelow<SpriteView>();
        Assert.Equal((2, 3), (views.Count(view => view.Color == Configure.instance.lineColor[0]), views.Count(view => view.Color == Color.White)));

        display.DisplayOneLine(5, [3]);
        _test.World.Step();
        Assert.Equal(3, root.Children.Count);
    }

    [Fact]
    public void A_spawner_shows_at_most_three_things()
    {
        var made = SceneObject.From(AssetLoader.LoadTemplate("game/level/element/spawner"))!;
        var spawner = made.Get<Qv_SpawnCtrl>()!;
        spawner.ShowIcon([10, 11, 12, 13]);
        Assert.Equal(["jewel_red", "jewel_green", "jewel_blue"], Icons());
        spawner.ShowIcon([9999, 14]);
        Assert.Equal(["jewel_yellow"], Icons());
        spawner.ShowIcon([]);
        Assert.Empty(Icons());

        IEnumerable<string> Icons() => made.GetAllBelow<SpriteView>().Where(view => view.Object.Name == "icon").Select(view => view.Sprite!.Name);
    }

    // Each section: what lies left and right of the way, and how much of the picture is laid up to there.
    [Theory]
    [InlineData(">>>", new[] { 0f, 1, 1, 2, 2, 3 }, new[] { 0, 1 / 3f, 1 / 3f, 2 / 3f, 2 / 3f, 1 })]
    [InlineData("<<", new[] { 0f, 1, 1, 2 }, new[] { 0, 0.5f, 0.5f, 1 })]
    public void A_belt_is_one_strip_with_two_ends(string drawn, float[] arrows, float[] ground)
    {
        var start = Assert.Single(Belts(drawn).conveyorStartList);
        var look = new BeltLook("", Inset: 0.2f, CornerSteps: 8);
        var sections = ConveyorDisplay.GetSections(start, look);
        Assert.Equal(arrows, sections.Select(section => section.Along));
        Assert.Equal(ground, ConveyorDisplay.GetSections(start, look with { IsGround = true }).Select(section => section.Along));
        Assert.All(sections, section => Assert.Equal(drawn[0] == '>' ? 0.6f : -0.6f, section.Left.Y - section.Right.Y, 0.001f));
    }

    [Theory]
    [InlineData("^>>/^.v/<<v")]
    [InlineData("<<^/v.^/v>>")]
    public void A_closed_belt_joins_itself_and_never_leaves_its_cells(string drawn)
    {
        var start = Assert.Single(Belts(drawn).conveyorStartList);
        foreach (var isGround in new[] { false, true })
        {
            var sections = ConveyorDisplay.GetSections(start, new BeltLook("", Inset: 0.1f, CornerSteps: 8) { IsGround = isGround });
            for (var i = 0; i < sections.Count; i++)
            {
                var (before, now) = (sections[(i + sections.Count - 1) % sections.Count], sections[i]);
                Assert.True(Vector2.Distance(before.Left, now.Left) < 1.01f && Vector2.Distance(before.Right, now.Right) < 1.01f);
                Assert.True(new Rect(-0.5f, -0.5f, 2.5f, 2.5f).Contains(now.Left) && new Rect(-0.5f, -0.5f, 2.5f, 2.5f).Contains(now.Right));
            }

            Assert.Equal(sections[0].Left, sections[^1].Left, (a, b) => Vector2.Distance(a, b) < 0.001f);
        }
    }

    /// <summary>A level with belts that run as drawn.</summary>
    static LevelData Belts(string drawn)
    {
        var level = Boards.Draw(new string([.. drawn.Select(mark => mark == '/' ? mark : 'x')]), drawn);
        level.InitEle();
        return level;
    }
}
