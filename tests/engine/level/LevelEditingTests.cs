namespace Zintaro.Tests;

public class LevelEditingTests
{
    const int BigWindmill = 1880, Stone = 110;

    static readonly QvVector2Int One = new(1, 1);

    [Fact]
    public void A_bigger_element_fills_links_and_frees_all_its_cells()
    {
        using var test = new LevelWorld();
        var level = new N_LevelConfig(1, 4, 4);
        level.ModifyCurLevelConfig(1, 1, BigWindmill, One);
        Assert.Equal([BigWindmill, 1881, 1881, 1881], Ids(level, (1, 1), (2, 1), (1, 2), (2, 2)));
        Assert.Same(level.linkGirdsDict[20101], level.linkGirdsDict[20202]);

        level.ModifyCurLevelConfig(2, 2, Stone, One);
        Assert.Equal(1881, Ids(level, (2, 2)).Single());

        level.ResetCurLevelConfig(itemDataType.middileJewel, 2, 2);
        Assert.Equal([-1, -1, -1, -1], Ids(level, (1, 1), (2, 1), (1, 2), (2, 2)));
        Assert.Empty(level.linkGirdsDict);
    }

    [Fact]
    public void What_does_not_fit_is_not_placed()
    {
        using var test = new LevelWorld();
        var level = BoardText.Read(". . .\n. . .\n. . -");
        var before = level.GetJsonStr();
        level.ModifyCurLevelConfig(2, 1, BigWindmill, One);
        level.ModifyCurLevelConfig(2, 0, Stone, One);
        level.ModifyCurLevelConfig(0, 0, 1881, One);
        level.ModifyCurLevelConfig(0, 0, 77777, One);
        Assert.Equal(before, level.GetJsonStr());
        Assert.False(level.ResetSize(10, 9));
        Assert.Equal(3, level.col);
        Assert.Throws<ArgumentOutOfRangeException>(() => new N_LevelConfig(1, 9, 21));
    }

    [Fact]
    public void A_hole_takes_everything_with_it_and_a_reset_keeps_the_shape()
    {
        using var test = new LevelWorld();
        var level = BoardText.Read("r r\n- r");
        Assert.Equal(-1, Ids(level, (0, 0)).Single());
        level.ResetItems(resetGird: false);
        Assert.Equal("- .", BoardText.Draw(level).Split('\n')[1]);
        Assert.Null(level.GetItemConfigInGird(itemDataType.gravity, 0, 0));
    }

    [Fact]
    public void A_jump_line_is_cut_where_a_cell_leaves_it()
    {
        using var test = new LevelWorld();
        var level = new N_LevelConfig(1, 3, 1);
        for (var col = 0; col < 3; col++)
            level.ModifyCurLevelConfig(col, 0, 1102, One);
        Assert.Equal([0, 100, 200], level.jumpLineDict[2]);
        level.ResetCurLevelConfig(itemDataType.jumperline, 1, 0);
        Assert.Equal([0], new N_LevelConfig(level.GetJsonStr()).jumpLineDict[2]);
        Assert.Equal([true, false, false], Enumerable.Range(0, 3).Select(col => level.GetItemConfigInGird(itemDataType.jumperline, col, 0) is not null));
        level.ResetCurLevelConfig(itemDataType.jumperline, 0, 0);
        Assert.Empty(new N_LevelConfig(level.GetJsonStr()).jumpLineDict[2]);
    }

    [Fact]
    public void Old_teleporters_move_to_their_own_layer_and_keep_their_partners()
    {
        using var test = new LevelWorld();
        var level = new N_LevelConfig(1, 3, 1);
        level.SetItemId(0, 0, itemDataType.drop, 131);
        level.SetItemId(1, 0, itemDataType.drop, 132);
        level.ModifyExValue(0, 0, itemDataType.drop, 1, 7);
        level.ModifyExValue(1, 0, itemDataType.drop, 1, 7);
        Assert.True(level.ReplaceTelporter());
        Assert.False(level.ReplaceTelporter());

        var read = new N_LevelConfig(level.GetJsonStr());
        foreach (var (col, id) in new[] { (0, 1740), (1, 1741) })
        {
            var teleporter = read.GetItemConfigInGird(itemDataType.trans, col, 0)!;
            Assert.Equal((id, 7), (teleporter.id, ((Teleporterconf)teleporter.dynamicValue!).id));
            Assert.Null(read.GetItemConfigInGird(itemDataType.drop, col, 0));
        }
    }

    [Fact]
    public void An_old_teleporter_of_an_unknown_kind_stays_where_it_is()
    {
        using var test = new LevelWorld();
        var level = new N_LevelConfig(1, 1, 1);
        level.SetItemConfig(0, 0, itemDataType.drop, new N_ItemConfig { id = 130, dataType = itemDataType.drop, itemType = itemType.TELEPORTER });
        Assert.False(level.ReplaceTelporter());
        Assert.Equal(130, level.GetItemConfigInGird(itemDataType.drop, 0, 0)?.id);
        Assert.Contains("130", Assert.Single(test.Lines).Text);
    }

    [Fact]
    public void The_editor_hears_of_soil_and_sewage()
    {
        using var test = new LevelWorld();
        var heard = new List<string>();
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_LEVELTOOL_UPDATE_SOIL, (_, index) => heard.Add($"soil {index}"));
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_LEVELTOOL_SET_TARGETNUM, (_, list) => heard.Add($"sewage {((object[])list!)[1]}"));
        var level = new N_LevelConfig(1, 2, 1);
        level.SetItemId(0, 0, itemDataType.bottomJewel, GameDefine.SEWAGE_ID);
        var soil = new SoilItemConfig { dynamicValue = new EleSoilDynamicInfo { index = 4 } };
        level.SetItemConfig(1, 0, itemDataType.middileJewel, soil);
        level.SetItemConfig(1, 0, itemDataType.middileJewel, null);
        test.World.Step();
        Assert.Equal(["sewage 1", "soil 4", "sewage 1", "soil 4", "sewage 1"], heard);
    }

    [Fact]
    public void An_element_gets_the_name_of_its_icon_file()
    {
        using var test = new LevelWorld();
        ItemConfigsLoader.LoadDataForEditor(new Dictionary<int, FileInfoInFolder> { [110] = new("Rock", "Tool/NIcon/110.png", "Stones\r"), [111] = new("", "x.png", "") });
        var (rock, plain) = (N_ItemConfigs.Instance.GetItemConfig(110)!, N_ItemConfigs.Instance.GetItemConfig(111)!);
        Assert.Equal(("Rock", "Tool/NIcon/110.png", "Stones"), (rock.name, rock.iconForEditor, rock.secondFolderName));
        Assert.Equal("Stone, 2 lives", plain.name);
        Assert.Equal("", N_ItemConfigs.Instance.GetItemConfig(112)!.iconForEditor);
    }

    static IEnumerable<int> Ids(N_LevelConfig level, params (int Col, int Row)[] cells) =>
        cells.Select(cell => level.GetItemConfigInGird(itemDataType.middileJewel, cell.Col, cell.Row)?.id ?? -1);
}
