using ZintaroTools;
using static VoZurovaRevevo.Core.EventNames;
using static Zintaro.Tests.Designer;

namespace Zintaro.Tests;

public class EditorBoardTests
{
    const int GravityUp = 1402, GravityLeft = 1403, Teleporter = 1740, Soil = 280, Chain = 152, Snail = 230;

    [Fact]
    public void Every_element_is_seen_where_it_is_painted_and_stands_still()
    {
        using var designer = new Designer(new WorkFolder(1));
        var (board, blank) = (designer.Tool.gameDisplay, CommonFun.DeepClone(designer.Level, out _));
        designer.Press("Show Gravity");
        var elements = N_ItemConfigs.Instance.itemCofingDict.Values.Where(it => it is
        { isPlaceHolder: false, dataType: not (itemDataType.target or itemDataType.fixBackground or itemDataType.jumperline) });
        foreach (var element in elements)
        {
            designer.Tool.RefreshLevel(blank);
            designer.Level.ModifyCurLevelConfig(2, 2, element.id, element.size);
            designer.Wait();
            var shown = board.ObjectAt(element.dataType, 2, 2);
            Assert.Equal($"{element.dataType}root/{element.itemType} - 2 - 2", $"{shown}");
            var pose = Pose(shown!);
            Assert.True(pose.Count > 0, $"Nothing is seen of {element.name}.");
            Assert.All(shown!.GetAllBelow<View>(), view => Assert.True(view.Mask?.Enabled != false, $"{element.name} lost its mask."));
            for (var step = 0; step < 20; step++)
                designer.World.Step();
            Assert.True(pose.SequenceEqual(Pose(shown!)), $"{element.name} moves.");
        }
    }

    [Theory]
    [InlineData("249 MOLE_I=0")]
    [InlineData("286 Cat_I=1")]
    [InlineData("270")]
    public void What_was_hidden_looks_as_before(string element)
    {
        using var designer = new Designer(new WorkFolder(1));
        new ElementText(element).Put(designer.Level, 2, 2);
        designer.Tool.RefreshLevel(designer.Level);
        designer.Wait();
        var pose = Pose(Shown());
        designer.Press("Show Pieces");
        Assert.Empty(Pose(Shown()));
        designer.Press("Show Pieces");
        designer.Wait();
        Assert.Equal(pose, Pose(Shown()));

        SceneObject Shown() => designer.Tool.gameDisplay.ObjectAt(itemDataType.middileJewel, 2, 2)!;
    }

    [Theory]
    [InlineData(Boulder, GravityUp, 2.5f, 3.5f, 0)]
    [InlineData(295, GravityUp, 3, 4, 0)]
    [InlineData(135, GravityUp, 2, 2, 0)]
    [InlineData(Spawner, GravityUp, 2, 2.2f, 180)]
    [InlineData(Spawner, GravityLeft, 2.8f, 3, 270)]
    [InlineData(Teleporter, GravityLeft, 2, 3, 270)]
    public void An_element_is_drawn_once_and_by_the_gravity_of_its_cell(int id, int gravity, float x, float y, int turn)
    {
        using var designer = new Designer(new WorkFolder(1));
        var element = N_ItemConfigs.Instance.GetItemConfig(id)!;
        designer.Paint(gravity, 2, 3);
        designer.Level.ModifyCurLevelConfig(2, 3, id, element.size);
        designer.Wait();

        var root = designer.World.Scenes.Find($"{element.dataType}root")!;
        var shown = Assert.Single(designer.Tool.gameDisplay.itemGoDict[element.dataType].OfType<SceneObject>(), it => !it.Name.StartsWith("RANDOM"));
        Assert.Same(root, shown.Parent);
        Assert.Equal((x, y, turn), (MathF.Round(shown.Position.X, 2), MathF.Round(shown.Position.Y, 2), (int)MathF.Round(shown.Rotation + 360) % 360));
    }

    [Fact]
    public void After_any_edits_the_board_shows_what_a_fresh_one_would()
    {
        using var designer = new Designer(new WorkFolder(1));
        int[] brushes = [Hole, 4, 3, Crate, Boulder, Soil, Chain, Teleporter, GravityLeft, Spawner, 501, 511, 310, 295, 220, 10];
        var (board, dice) = (designer.Tool.gameDisplay, new Random(5));
        for (var stroke = 0; stroke < 150; stroke++)
        {
            designer.Paint(brushes[dice.Next(brushes.Length)], dice.Next(5), dice.Next(5));
            var edited = Look();
            board.Create(1, designer.Level);
            Assert.Equal(Look(), edited);
        }

        List<string> Look() =>
        [
            .. from grid in board.itemGoDict.Values
               from shown in grid.OfType<SceneObject>()
               select $"{shown} {shown.Active} {shown.Rotation} {shown.GetAllBelow<SpriteView>().Count}",
            .. board.soilBorderDisplayDict.Keys.Order().Select(group => $"soil {group}"),
        ];
    }

    [Theory]
    [InlineData(1, 2, "snail", -1)]
    [InlineData(3, 2, "snail", 1)]
    [InlineData(2, 3, "snail_up", 1)]
    [InlineData(2, 1, "snail_down", 1)]
    public void A_snail_turns_to_its_path_as_that_is_painted(int col, int row, string picture, float xScale)
    {
        using var designer = new Designer(new WorkFolder(1));
        designer.Paint(Snail, 2, 2);
        designer.Paint(JumpLine, 2, 2);
        designer.Click(col, row);

        var snail = designer.Tool.gameDisplay.ObjectAt(itemDataType.middileJewel, 2, 2)!;
        Assert.Contains(snail.GetAllBelow<SpriteView>(), view => view.Sprite == PictureNames.Find(picture));
        Assert.Equal(xScale, snail.LocalScale.X);
    }

    [Theory]
    [InlineData(501)]
    [InlineData(511)]
    public void A_row_of_ropes_has_knots_only_at_its_ends(int id)
    {
        using var designer = new Designer(new WorkFolder(1));
        (int Col, int Row)[] cells = id == 501 ? [(2, 3), (2, 2), (2, 1)] : [(1, 2), (2, 2), (3, 2)];
        designer.Take(id);
        designer.Drag(cells[0], cells[^1]);

        var ropes = cells.Select(cell => designer.Tool.gameDisplay.ObjectAt(designer.Tool.curEditDataType, cell.Col, cell.Row)!.Get<Rope>()!);
        Assert.Equal([(true, false), (false, false), (false, true)], ropes.Select(rope => (rope.LeftKnot!.Active, rope.RightKnot!.Active)));
    }

    [Fact]
    public void The_outline_tells_whether_the_brush_fits_and_goes_with_it()
    {
        using var designer = new Designer(new WorkFolder(1));
        var board = designer.Tool.gameDisplay;
        designer.Paint(Boulder, 0, 0);
        foreach (var (col, row, fits) in new[] { (3, 3, true), (6, 3, false), (5, 5, true), (3, 6, false), (1, 1, false) })
        {
            designer.MoveTo(col, row);
            designer.Wait();
            Assert.Equal(4, board._itemGirdList.Count(line => line.Get<LineView>()!.Color == (fits ? new Color(0, 1, 0, 1) : new Color(1, 0, 0, 1))));
            Assert.Equal(new Vector3(col + 1.5f, row + 1.5f, 0), board._itemGirdList[3].Position);
        }

        designer.Select(4, 2);
        Assert.Empty(board._itemGirdList);
        Assert.Equal((true, new Vector3(4, 2, 0)), (board._curSelGo!.Active, board._curSelGo.Position));
        designer.Press("Hole");
        Assert.False(board._curSelGo.Active);

        designer.MoveTo(3, 3);
        designer.Wait();
        Assert.NotEmpty(board._itemGirdList);
        designer.Press("Pieces##layer");
        Assert.Equal((null, 0), (designer.Tool.curSelectedItem, board._itemGirdList.Count));
    }

    [Fact]
    public void What_is_hidden_stays_hidden_through_edits_and_on_the_next_level()
    {
        using var designer = new Designer(new WorkFolder(1, 2));
        var board = designer.Tool.gameDisplay;
        Assert.Equal((49, 0, 16), Seen());
        designer.Press("Show Pieces");
        designer.Press("Show Gravity");
        designer.Press("Grid");
        Assert.Equal((0, 49, 0), Seen());
        designer.Paint(Soil, 1, 1);
        Assert.Equal((0, 49, 0), Seen());
        Assert.Empty(designer.World.Scenes.Find("soilboarder 1-1")!.GetAllBelow<SpriteView>());
        designer.Raise(EVENT_LEVELTOOL_NEXT);
        designer.Wait();
        Assert.Equal((0, 49, 0), Seen());
        Assert.Null(designer.World.Scenes.Find("soilboarder 1-1"));

        designer.Press("Show Pieces");
        board.UpdateByInView(2, 4);
        Assert.Equal((21, 21, 0), Seen());

        (int, int, int) Seen() => (Count(itemDataType.middileJewel), Count(itemDataType.gravity), board._lineList.Count(line => line.Active));
        int Count(itemDataType layer) => board.itemGoDict[layer].OfType<SceneObject>().Count(shown => shown.Active);
    }

    [Theory]
    [InlineData(1280, 720, 9)]
    [InlineData(1280, 720, 11)]
    [InlineData(1766, 993, 9)]
    [InlineData(1280, 1000, 3)]
    public void No_panel_covers_the_board_or_the_spawners_around_it(int width, int height, int rows)
    {
        using var designer = new Designer(new WorkFolder(1));
        designer.World.Drawing.Screen = new(width, height);
        designer.Raise(EVENT_TOOLS_RESIZE, 9, rows);

        var camera = designer.Tool.uiCamera;
        Assert.True(EditorLayout.Instance.BoardPixels.Contains(camera.ToScreen(new(-1.4f))));
        Assert.True(EditorLayout.Instance.BoardPixels.Contains(camera.ToScreen(new(9.4f, rows + 0.4f))));
    }

    [Fact]
    public void A_teleporter_shows_the_code_of_each_end()
    {
        const int bothEnds = 1742;
        using var designer = new Designer(new WorkFolder(1));
        designer.Paint(bothEnds, 2, 2);
        designer.Select(2, 2);
        designer.Do("Exit=7");

        var shown = designer.Tool.gameDisplay.ObjectAt(itemDataType.trans, 2, 2)!;
        Assert.Equal(["-1", "7"], shown.GetAllBelow<Label>().Select(label => label.Text));
    }

    [Fact]
    public void A_gem_box_shows_its_gems_as_their_number_is_typed()
    {
        const int gemBox = 250;
        using var designer = new Designer(new WorkFolder(1));
        designer.Paint(gemBox, 2, 2);
        designer.Select(2, 2);
        designer.Do("ID=3");

        var shown = designer.Tool.gameDisplay.ObjectAt(itemDataType.middileJewel, 2, 2)!;
        Assert.Equal(3, shown.Get<EleGemBox>()!.GemList.Count(gem => gem.Active));
    }

    [Fact]
    public void A_layer_is_chosen_by_its_row_or_by_one_of_its_elements()
    {
        using var designer = new Designer(new WorkFolder(1));
        Assert.Equal(itemDataType.fixBackground, Marked());
        Assert.DoesNotContain(itemDataType.target, Tool_FilterCtrl.instance!.filterDict.Keys);

        designer.Press("Hole");
        designer.Press("Pieces##layer");
        Assert.Equal((itemDataType.middileJewel, itemDataType.middileJewel, -1), (Marked(), designer.Tool.curEditDataType, designer.Tool.curSelectedId));
        designer.Press("Tabs/Covers");
        designer.Press("Chain, 1 life");
        Assert.Equal(itemDataType.topJewel, Marked());
        designer.Press("Targets");
        designer.Press("Crates");
        Assert.Equal((itemDataType.topJewel, 10001), (Marked(), designer.Tool.curSelectedId));

        static itemDataType Marked() => Assert.Single(Tool_FilterCtrl.instance!.filterDict.Values, row => !row.selBtn).dataType;
    }

    static List<(Sprite?, Matrix3x2)> Pose(SceneObject shown) =>
        [.. shown.GetAllBelow<SpriteView>().Where(view => view.Sprite is not null).Select(view => (view.Sprite, view.Object.ToWorld))];
}
