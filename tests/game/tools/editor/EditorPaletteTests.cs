using ZintaroTools;
using static VoZurovaRevevo.Core.EventNames;

namespace Zintaro.Tests;

public class EditorPaletteTests
{
    [Fact]
    public void Each_element_is_in_the_palette_once_with_an_icon_of_its_own()
    {
        using var designer = new Designer(new WorkFolder(1));
        var trees = designer.World.Scenes.FindAny<ItemConfigViewController>()!.Trees;
        var entries = trees.SelectMany(tree => tree.mTreeView).SelectMany(entry => entry.Data == -1 ? entry.Children : [entry]).ToList();

        Assert.Equal(N_ItemConfigs.Instance.itemCofingDict.Keys.Order(), entries.Select(entry => entry.Data).Order());
        Assert.Distinct(entries.Select(entry => Convert.ToBase64String(entry.mIcon!.Texture.Pixels!)));
        Assert.All(entries, entry => Assert.NotEmpty(entry.mLabelText));
        Assert.Equal(GameDefine.EDITOR_DEFAULT_ICON, EditorIcons.Of(new N_ItemConfig { iconForEditor = "Tool/gone.png" })!.Name);
    }

    [Fact]
    public void A_folder_opens_and_its_element_becomes_the_brush()
    {
        using var designer = new Designer(new WorkFolder(1));
        designer.Press("Tabs/Pieces");
        Assert.False(GuiHand.Sees("Crate, 2 lives"));
        designer.Press("Crates");
        Assert.Equal(-1, designer.Tool.curSelectedId);
        designer.Press("Crate, 2 lives");
        designer.Click(1, 2);
        Assert.Equal("1,2", designer.CellsOf(141));
    }

    [Fact]
    public void The_details_of_a_target_name_its_own_kind()
    {
        using var designer = new Designer(new WorkFolder(1));
        designer.Take(GameDefine.TARGET_ID_OFFSET + (int)GameEnum.TargetType.HardRock);
        Assert.True(GuiHand.Sees(nameof(GameEnum.TargetType.HardRock)));
    }

    [Fact]
    public void Icons_are_known_by_the_names_of_their_files()
    {
        var content = Directory.CreateTempSubdirectory("zintaro-icons.cs-").FullName;
        foreach (var file in new[] { "A/7.png", "A/B/C/8_big_rock.png", "A/-1_no.png", "A/+.png", "A/x9.png", "A/9.png.meta", "Z/7_twin.png" })
        {
            var path = $"{content}/Tool/NIcon/{file}";
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, "");
        }

        File.WriteAllText($"{content}/Tool/secondfolder.txt", "2\tA\tmore\n\n3\tGone\nshort\n1\tZ\n");
        using (var test = new TestWorld(contentFolder: content))
        {
            Errors.Expect("Have same icon! 7");
            Errors.Expect("Parse secondfolder config failed! length error!");
            ItemTreeConfig.LoadFilesInFolder();
            ItemTreeConfig.Load();
            Assert.Equal([new("", "Tool/NIcon/A/7.png", ""), new("big_rock", "Tool/NIcon/A/B/C/8_big_rock.png", "B")],
                ItemTreeConfig.fileInfoInFolderDict.Values.ToList());
            Assert.Equal(["A:B,C", "Gone:"], ItemTreeConfig.treeInfoList.Select(tab => $"{tab.dataName}:{string.Join(',', tab.secondFolderName)}"));
        }

        Directory.Delete(content, recursive: true);
    }

    [Theory]
    [InlineData(selectWinType.listItem, "Egg", "OK", "2,3,128")]
    [InlineData(selectWinType.ghostWallCollectItem, "Orange jewel", "OK", "4,3,15")]
    [InlineData(selectWinType.fishTank, null, "OK", "6,3,-1")]
    [InlineData(selectWinType.batteryItem, "Red jewel", "Cancel", null)]
    public void The_picker_answers_with_the_request_and_the_choice(selectWinType purpose, string? choice, string button, string? answer)
    {
        using var designer = new Designer(new WorkFolder(1));
        string? heard = null;
        EventSystem.Instance.RegisterEventHandle(SELECT_ITEM_IN_SELWIN, (_, p) => heard = string.Join(',', (List<int>)p!));
        designer.Raise(EVENT_LEVELTOOL_OPENITEMSELWIN, purpose, 3);
        Assert.False(designer.Tool.touchEnable);
        if (choice is not null)
            designer.Press(choice);
        designer.Press(button);
        Assert.Equal((answer, null, true), (heard, GuiHand.TopDialog(), designer.Tool.touchEnable));
    }

    [Fact]
    public void The_picker_offers_all_that_the_campaign_uses_and_for_spawners_only_what_falls()
    {
        using var designer = new Designer(WorkFolder.Campaign());
        var placed = (
            from level in designer.Tool.levelConfigDict.Values
            from layer in new[] { GameEnum.itemDataType.drop, GameEnum.itemDataType.cover }
            from element in level.itemConfigDict[(int)layer].OfType<N_ItemConfig>()
            select element).ToList();
        var spawned = placed.Select(it => it.spawnConfig).SelectMany(it => it.itemIdList.Concat(it.showIdList).Concat(it.eleList.Select(row => row.itemID)));
        var collected = placed.Select(it => it.dynamicValue).OfType<GhostWallItemConf>().Select(wall => wall.collectItemId);

        Assert.Equal([], spawned.Except([-1, .. ItemSelectWinCtrl.spawnItemIDArray]));
        Assert.Equal([], collected.Except(ItemSelectWinCtrl.ghostWallItemIDArray));
        Assert.All(ItemSelectWinCtrl.spawnItemIDArray, id => Assert.False(N_ItemConfigs.Instance.GetItemConfig(id)!.isBlock));
    }
}
