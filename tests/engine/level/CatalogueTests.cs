using ZintaroEngine;

namespace Zintaro.Tests;

public class CatalogueTests
{
    [Fact]
    public void Every_kind_of_element_is_in_the_catalogue()
    {
        using var test = new LevelWorld();
        var known = N_ItemConfigs.Instance.itemCofingDict.Values.Where(item => item.dataType != itemDataType.target).Select(item => item.itemType);
        Assert.Empty(Enum.GetValues<itemType>().Except(known));
    }

    [Fact]
    public void Every_jewel_and_every_element_with_a_picture_shows_it()
    {
        using var test = new LevelWorld();
        Assert.All(N_ItemConfigs.Instance.itemCofingDict.Values.Where(item => item.icon.Length > 0), item => Assert.NotNull(N_ItemConfigs.LoadSprite(item)));
    }

    [Fact]
    public void A_bigger_element_names_what_fills_its_cells()
    {
        using var test = new LevelWorld();
        var catalogue = N_ItemConfigs.Instance;

        Assert.Equal(GameDefine.BIGWINDMILL_BLOCK_COORDS.Order(ByPlace), catalogue.GetItemConfig(1880)!.GetNeedsGirds().Order(ByPlace));
        Assert.Equal(GameDefine.SNAKE3_BLOCK_COORDS, catalogue.GetItemConfig(301)!.GetNeedsGirds());
        Assert.Equal(new FootprintCell(0, 0, 310), catalogue.GetItemConfig(310)!.GetNeedsGirds()[4]);
        Assert.Equal(8, catalogue.GetItemConfig(310)!.GetNeedsGirds().Count(cell => cell.Id == 311));
    }

    [Fact]
    public void A_ghost_wall_and_a_greedy_snake_are_as_big_as_their_settings_say()
    {
        using var test = new LevelWorld();
        var wall = new N_ItemConfig();
        wall.CopyData(N_ItemConfigs.Instance.GetItemConfig(320)!);
        wall.dynamicValue = new GhostWallItemConf();
        wall.dynamicValue.SetPos(0, 0, new(3, 2));
        Assert.Equal((3, 2), (wall.size.x, wall.size.y));
        Assert.Equal(6, wall.GetNeedsGirds().Length);

        var snake = new GluttonousSnakeItemConfig { id = 2000, dynamicValue = new GluttonousSnakeItemConf { dir = eleDir.left, length = 2 } };
        Assert.Equal([new(0, 0, 2000), new(-1, 0, 2002), new(-2, 0, 2002)], snake.GetNeedsGirds());
        snake.dynamicValue = new GluttonousSnakeItemConf { length = -5 };
        Assert.Equal([new(0, 0, 2000)], snake.GetNeedsGirds());
        snake.dynamicValue = null;
        Assert.Equal([new(0, 0, 2000)], snake.GetNeedsGirds());
    }

    [Fact]
    public void A_jewel_is_found_by_colour_and_kind_and_never_a_target()
    {
        using var test = new LevelWorld();
        var catalogue = N_ItemConfigs.Instance;
        foreach (var random in catalogue.itemCofingDict.Values.Where(item => item is { itemType: itemType.RANDOM_COLOR, dataType: itemDataType.middileJewel }))
        {
            for (var color = jewelColor.red; color < jewelColor.COUNT; color++)
            {
                var jewel = catalogue.GetJewel(GameEnumFunc.colorEnumToStr(color), random.lev, random.externdValue);
                Assert.Equal(itemDataType.middileJewel, jewel?.dataType);
                Assert.Equal(color, GameEnumFunc.GetJewelColorByItemType(jewel!.itemType));
            }
        }

        Assert.Equal(itemType.BLUE_JEWEL, catalogue.GetJewel("purple", 0, 0)!.itemType);
        Assert.Null(catalogue.GetJewel("red", 99, 0));
    }

    [Fact]
    public void The_first_record_of_an_id_stays_and_odd_cells_read_as_documented()
    {
        using var test = new LevelWorld();
        Errors.Expect("id 5 has exist!");
        test.World.Files.ReplaceContent("GameData/ItemConfig.data", Sheet.Bytes<ItemConfigFlatBuf>(
            "5,2,1,0,1,0,2,0,1,0,crate,21,\"0,0,5||1,0,6\",\"0.5,1\"", "5,2,2,0,0,0,0,0,0,,,12"));
        Dictionary<int, N_ItemConfig> elements = [];
        Dictionary<int, List<N_ItemConfig>> jewels = [];
        ItemConfigsLoader.LoadItemConfigs(elements, jewels);

        var element = Assert.Single(elements).Value;
        Assert.Equal((itemType.RED_JEWEL, "", 2, 1), (element.itemType, element.icon, element.size.x, element.size.y));
        Assert.Equal((true, false, true), (element.isPlaceHolder, element.isBlock, element.haveDynamicData));
        Assert.Equal([new(0, 0, 5), default, new(1, 0, 6)], element.girdsInfo!.Value);
        Assert.Equal(new(0.5f, 1), element.displayOffset);
        Assert.Equal([itemType.RED_JEWEL, itemType.GREEN_JEWEL], jewels[0].Select(jewel => jewel.itemType));
        Assert.Contains(test.Lines, line => line.Text.Contains("id 5 has exist!"));
    }

    static readonly Comparer<FootprintCell> ByPlace = Comparer<FootprintCell>.Create((a, b) => (a.Dx, a.Dy).CompareTo((b.Dx, b.Dy)));
}
